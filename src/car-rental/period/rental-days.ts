import { minutesOf } from '@/ui/form/wheels'
import { readDay } from '@/service/days'

/** A day and a time by the clock on the wall, where the car is. Changes of that clock do not count. */
export interface Moment {
  date: string
  time: string
}

const aDay = 24 * 60
const shortest = 4 * 60

const minuteOf = ({ date, time }: Moment) => {
  const day = readDay(date)
  return day ? Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / 60_000 + minutesOf(time) : NaN
}

/** Each begun day counts whole, from the minute of the pick-up. */
export const rentalDays = (from: Moment, to: Moment) => Math.max(1, Math.ceil((minuteOf(to) - minuteOf(from)) / aDay))

export const isLongEnough = (from: Moment, to: Moment) => minuteOf(to) - minuteOf(from) >= shortest
