import { timeText } from './time-text'

/** Calendar days: a date at its local midnight, without a clock. Texts are year-month-day. */

export const today = () => {
  const now = new Date()
  return new Date(now.getFullYear(), now.getMonth(), now.getDate())
}

/** Counts in the calendar, so that days of 23 or 25 hours do no harm. */
export const addDays = (day: Date, count: number) => new Date(day.getFullYear(), day.getMonth(), day.getDate() + count)

/** How many days lie between two, also where a clock was changed on one of them. */
export const daysBetween = (from: Date, to: Date) => Math.round((+to - +from) / 86_400_000)

/** Padded or not, with "-" or "/". Nothing for a text that names no day. */
export const readDay = (text: unknown) => {
  const [, year, month, date] = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})(?!\d)/.exec(String(text)) ?? []
  const day = new Date(Number(year), Number(month) - 1, Number(date))
  return day.getDate() === Number(date) ? day : undefined
}

export const dayText = (day: Date) => timeText(day, 'YYYY-MM-DD')
export const unpaddedDay = (day: Date) => `${day.getFullYear()}-${day.getMonth() + 1}-${day.getDate()}`

/** The day that was chosen last, or today once it has passed. Where none was chosen it is so many days ahead. */
export const comingDay = (chosen: string, ahead = 2) => {
  if (!chosen) return addDays(today(), ahead)
  const day = readDay(chosen)
  return day && day > today() ? day : today()
}

/** Unix seconds, as the service counts. */
export const secondsOf = (day: Date) => day.getTime() / 1000
/**
 * The service writes a day as the midnight of the place that it is about. Between New Zealand's summer and Hawaii, these
 * fall from 11:00 UTC of the day before to 10:00 UTC of the day itself, so the date changes at 10:30 UTC.
 */
export const dayOf = (seconds: number | string) => {
  const time = new Date((Number(seconds) + 13.5 * 3600) * 1000)
  return new Date(time.getUTCFullYear(), time.getUTCMonth(), time.getUTCDate())
}
