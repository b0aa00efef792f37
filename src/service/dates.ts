import { languageCode } from '@/locales/languages'
import { timeText } from './time-text'
import { shortWeekday } from './weekdays'
import { months } from './written-days'

export { datePair, dayWithWeekday, longWeekday, shortWeekday, weekdayOf } from './weekdays'
export { briefWeekday, daySpan, dayIn, monthAndDay, shownDay, weekdayAndDay } from './written-days'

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
