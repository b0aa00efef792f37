import { languageCode } from '@/locales/languages'
import { dayText, readDay, today } from './days'
import { timeText } from './time-text'
import { longWeekday, shortWeekday } from './weekdays'
import { months } from './written-days'

export { longWeekday, shortWeekday } from './weekdays'
export { briefWeekday, daySpan, dayIn, monthAndDay, shownDay, weekdayAndDay } from './written-days'

/** With the year: "2026-12-22 (Tue)". */
export const dayWithWeekday = (day: Date) => `${dayText(day)} (${shortWeekday(day)})`

/** The weekday of a date given as text; today's weekday if the text has no date. */
export const weekdayOf = (text: unknown) => longWeekday(readDay(text) ?? today())

export const fromUnixSeconds = (seconds: number | string) => new Date(Math.trunc(Number(seconds) * 1000))

const styles = {
  1: 'YYYY-MM-DD HH:mm',
  2: 'YYYY-MM-DD HH:mm:ss',
  3: 'MM-DD',
  4: 'YYYY-MM-DD',
  5: 'MM月DD日',
  /** With the weekday in parentheses. */
  6: 'MM-DD',
  7: 'HH:mm',
}
export type DateStyle = `${keyof typeof styles}`

/** Formats Unix seconds. An empty time gives 0, which callers show and send as it is. */
export const $formatTime = (seconds: number | string, style: DateStyle = '1') => {
  if (seconds === '' || seconds === 0) return 0
  const time = fromUnixSeconds(seconds)
  const text = timeText(time, styles[style])
  return style === '6' ? `${text}(${shortWeekday(time)})` : text
}

/** "Mar" in English; other languages show the number unchanged. */
export const formatMonth = (month: number | string) =>
  Number(languageCode()) === 4 ? months[Number(month) - 1] : month

/** The first and the last day of a stay, as the hotel pages pass them to each other. */
export const datePair = (from: Date, to: Date) =>
  [from, to].map(date => {
    const [year = '', month = '', day = ''] = dayText(date).split('-')
    return { year, month, week: longWeekday(date), day }
  })
