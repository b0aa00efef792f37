/*
 * Gives today, nearby days and the limits of a date wheel as texts or numbers, all from the
 * phone's own clock. Most members build on after, which adds spans of 24 hours to a moment.
 */
import { longWeekday, fromUnixSeconds, shortWeekday } from './dates'
import { unpaddedDay } from './days'
import { timeText, twoDigits } from './time-text'

const oneDay = 86_400_000
const after = (days: number, from = Date.now()) => new Date(from + days * oneDay)

export const $date = {
  // An empty, zero or non-numeric value means today.
  getWeek: (seconds: number | string = '') => longWeekday(Number(seconds) ? fromUnixSeconds(seconds) : new Date()),
  getNextWeek: () => shortWeekday(after(1)),
  getCurrentAfterDate: (days: number) => {
    const time = after(days)
    return { date: unpaddedDay(time), otherDate: `${time.getMonth() + 1}-${time.getDate()}`, week: shortWeekday(time) }
  },
  getCurrentDate: () => unpaddedDay(new Date()),
  getCurrentNextDate: () => unpaddedDay(after(1)),
  /** The first and the last day of a date wheel. */
  getWhereDate: (kind?: string) => {
    const now = new Date()
    if (kind === 'current') return unpaddedDay(now)
    // Only the year moves: in 2024 the wheel runs from 1964 to 2026.
    const years = kind === 'start' ? -60 : kind === 'end' ? 2 : 0
    return `${now.getFullYear() + years}-${timeText(now, 'MM-DD')}`
  },
  getDate: (time = 0) => (time ? new Date(time) : new Date()).getDate(),
  // Turns 0 into undefined, so that the default of after, the current time, applies.
  getNextDate: (time = 0) => after(1, time || undefined).getDate(),
  // Returns a bare day number for a given time, but an object without one.
  getAfterTwoDate: (time = 0) => {
    const later = after(2, time || undefined)
    return time ? later.getDate() : { date: later.getDate(), time: later.getTime() }
  },
  getMonth: () => twoDigits(new Date().getMonth() + 1),
  getYear: () => new Date().getFullYear(),
  getNextYear: () => after(1).getFullYear(),
}
