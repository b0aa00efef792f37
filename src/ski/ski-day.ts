import { comingDay, readDay, today } from '@/service/days'
import { chosenSkiDay } from './pages'

/** The day shown on the home page and in the list. */
export const skiDay = () => comingDay(chosenSkiDay.get())

/** The chosen day or, if there is none, the one from the query, unless it has passed. */
export const dayAtResort = (wanted?: string) => {
  if (chosenSkiDay.get()) return skiDay()
  const day = readDay(wanted)
  return day && day > today() ? day : today()
}
