import { $t, type TextKey } from '@/locales'
import { dayText, readDay, today } from './days'

/** Days with their weekday. Apart from `dates.ts`, as the app's start needs no more. */

const longWeekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] satisfies TextKey[]
const shortWeekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] satisfies TextKey[]

export const shortWeekday = (day: Date) => $t(shortWeekdays[day.getDay()]!)
export const longWeekday = (day: Date) => $t(longWeekdays[day.getDay()]!)

/** With the year: "2026-12-22 (Tue)". */
export const dayWithWeekday = (day: Date) => `${dayText(day)} (${shortWeekday(day)})`

/** The weekday of a date given as text; today's weekday if the text has no date. */
export const weekdayOf = (text: unknown) => longWeekday(readDay(text) ?? today())

/** The first and the last day of a stay, as the hotel pages pass them to each other. */
export const datePair = (from: Date, to: Date) =>
  [from, to].map(date => {
    const [year = '', month = '', day = ''] = dayText(date).split('-')
    return { year, month, week: longWeekday(date), day }
  })
