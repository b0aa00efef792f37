import { $t, type TextKey } from '@/locales'
import { languageCode } from '@/locales/languages'
import { dayText, readDay, today, unpaddedDay } from './days'

const longWeekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] satisfies TextKey[]
const shortWeekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] satisfies TextKey[]
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']
const oneDay = 86_400_000

export const shortWeekday = (day: Date) => $t(shortWeekdays[day.getDay()]!)
export const longWeekday = (day: Date) => $t(longWeekdays[day.getDay()]!)

/** The weekday of a play or travel date that is held as text; today's where the text names no day. */
export const weekdayOf = (text: unknown) => longWeekday(readDay(text) ?? today())

const two = (value: number) => String(value).padStart(2, '0')
const moment = (seconds: number | string) => new Date(Math.trunc(Number(seconds) * 1000))

export type DateStyle = '1' | '2' | '3' | '4' | '5' | '6' | '7'

const styles: Record<DateStyle, (time: Date) => string> = {
  1: time => `${dayText(time)} ${styles[7](time)}`,
  2: time => `${styles[1](time)}:${two(time.getSeconds())}`,
  3: time => `${two(time.getMonth() + 1)}-${two(time.getDate())}`,
  4: dayText,
  5: time => `${two(time.getMonth() + 1)}月${two(time.getDate())}日`,
  6: time => `${styles[3](time)}(${shortWeekday(time)})`,
  7: time => `${two(time.getHours())}:${two(time.getMinutes())}`,
}

/** Unix seconds as text. No time gives 0, which callers show and send as it is. */
export const $formatTime = (seconds: number | string, style: DateStyle = '1') =>
  seconds === '' || seconds === 0 ? 0 : styles[style]?.(moment(seconds))

const after = (days: number, from = Date.now()) => new Date(from + days * oneDay)

export const $date = {
  getWeek: (seconds: number | string = '') => longWeekday(Number(seconds) ? moment(seconds) : new Date()),
  getNextWeek: () => shortWeekday(after(1)),
  getCurrentAfterDate: (days: number) => {
    const time = after(days)
    return { date: unpaddedDay(time), otherDate: `${time.getMonth() + 1}-${time.getDate()}`, week: shortWeekday(time) }
  },
  getCurrentDate: () => unpaddedDay(new Date()),
  getCurrentNextDate: () => unpaddedDay(after(1)),
  /** The bounds of a date wheel. */
  getWhereDate: (kind?: string) => {
    const now = new Date()
    if (kind === 'current') return unpaddedDay(now)
    const years = kind === 'start' ? -60 : kind === 'end' ? 2 : 0
    return `${now.getFullYear() + years}-${styles[3](now)}`
  },
  getDate: (time = 0) => (time ? new Date(time) : new Date()).getDate(),
  getNextDate: (time = 0) => after(1, time || undefined).getDate(),
  getAfterTwoDate: (time = 0) => {
    const later = after(2, time || undefined)
    return time ? later.getDate() : { date: later.getDate(), time: later.getTime() }
  },
  getMonth: () => two(new Date().getMonth() + 1),
  getYear: () => new Date().getFullYear(),
  getNextYear: () => after(1).getFullYear(),
}

/** English has names for months; every other language shows the number as it came. */
export const formatMonth = (month: number | string) =>
  Number(languageCode()) === 4 ? months[Number(month) - 1] : month

/** The two ends of a stay as the hotel pages hand them on. */
export const datePair = (from: Date, to: Date) => [from, to].map(day => {
  const [year = '', month = '', date = ''] = dayText(day).split('-')
  return { year, month: String(formatMonth(month)), week: longWeekday(day), day: date }
})

