import { readDay, today } from '@/service/days'
import { timeText } from '@/service/time-text'

/** The first time of the day that hasn't passed: "24:00" if the day is over. */
export const firstPickUpTime = (day: string) => {
  const chosen = readDay(day)
  if (!chosen || chosen > today()) return '00:00'
  return chosen < today() ? '24:00' : timeText(new Date(), 'HH:mm')
}
