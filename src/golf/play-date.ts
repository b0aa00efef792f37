import { shortWeekday } from '@/service/dates'
import { addDays, dayText, readDay, today } from '@/service/days'
import { chosenPlayDate } from './pages'

/** The day to play on: the chosen one, or today once it has passed. Where none was chosen it is so many days ahead. */
export const playDay = (ahead = 2) => {
  const chosen = chosenPlayDate.get()
  if (!chosen) return addDays(today(), ahead)
  const day = readDay(chosen)
  return day && day > today() ? day : today()
}

/** As it is shown: 2026-12-22(Tue). */
export const playDayText = (day: Date) => `${dayText(day)}(${shortWeekday(day)})`
