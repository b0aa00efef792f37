import { comingDay, readDay, today } from '@/service/days'
import { chosenSkiDay } from './pages'

/** The day that the home and the list are about. */
export const skiDay = () => comingDay(chosenSkiDay.get())

/** Where none was chosen, a resort shows the day that it was opened with, as long as that is still to come. */
export const dayAtResort = (wanted?: string) => {
  if (chosenSkiDay.get()) return skiDay()
  const day = readDay(wanted)
  return day && day > today() ? day : today()
}
