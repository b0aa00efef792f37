import { readDay } from '@/service/days'
import { minutesOf } from '@/service/time-of-day'

/** Local date and time at the store. Changes to and from daylight saving time are ignored. */
export interface Moment {
  date: string
  time: string
}

const minutesPerDay = 24 * 60
const minMinutes = 4 * 60

const minuteOf = ({ date, time }: Moment) => {
  const day = readDay(date)
  return day ? Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / 60_000 + minutesOf(time) : NaN
}

/** Every 24 hours that have begun count as a day. */
export const rentalDays = (from: Moment, to: Moment) =>
  Math.max(1, Math.ceil((minuteOf(to) - minuteOf(from)) / minutesPerDay))

export const isLongEnough = (from: Moment, to: Moment) => minuteOf(to) - minuteOf(from) >= minMinutes
