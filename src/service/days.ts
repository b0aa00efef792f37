import { timeText } from './time-text'

/** A calendar day is a Date at local midnight; as text it is "2027-03-04". */

export const today = () => {
  const now = new Date()
  return new Date(now.getFullYear(), now.getMonth(), now.getDate())
}

/** Correct across clock changes, when a day has 23 or 25 hours. */
export const addDays = (day: Date, count: number) => new Date(day.getFullYear(), day.getMonth(), day.getDate() + count)

/** Rounded, as a clock change makes a day an hour shorter or longer. */
export const daysBetween = (from: Date, to: Date) => Math.round((+to - +from) / 86_400_000)

/** Accepts "2027-03-04", "2027-3-4" and "2027/3/4", also with a time behind it. */
export const readDay = (text: unknown) => {
  const [, year, month, date] = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})(?!\d)/.exec(String(text)) ?? []
  const day = new Date(Number(year), Number(month) - 1, Number(date))
  return day.getDate() === Number(date) ? day : undefined
}

export const dayText = (day: Date) => timeText(day, 'YYYY-MM-DD')
export const unpaddedDay = (day: Date) => `${day.getFullYear()}-${day.getMonth() + 1}-${day.getDate()}`

/** The chosen day, or today if it has passed. Without a choice, the day `ahead` days from today. */
export const comingDay = (chosen: string, ahead = 2) => {
  if (!chosen) return addDays(today(), ahead)
  const day = readDay(chosen)
  return day && day > today() ? day : today()
}

/**
 * The service sends a day as midnight in the time zone of the course or hotel. From New Zealand to Hawaii, that is between
 * 11:00 UTC of the day before and 10:00 UTC of the day itself, so the date changes at 10:30 UTC.
 */
export const dayOf = (seconds: number | string) => {
  const time = new Date((Number(seconds) + 13.5 * 3600) * 1000)
  return new Date(time.getUTCFullYear(), time.getUTCMonth(), time.getUTCDate())
}
