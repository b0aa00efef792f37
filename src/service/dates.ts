import { $t, type TextKey } from '@/locales'
import { htmlLanguage, languageCode } from '@/locales/languages'
import { dayText, readDay, today } from './days'
import { timeText } from './time-text'

const longWeekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] satisfies TextKey[]
const shortWeekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] satisfies TextKey[]
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

export const shortWeekday = (day: Date) => $t(shortWeekdays[day.getDay()]!)
export const longWeekday = (day: Date) => $t(longWeekdays[day.getDay()]!)

/** A day of any year: 2026-12-22 (Tue). */
export const dayWithWeekday = (day: Date) => `${dayText(day)} (${shortWeekday(day)})`

interface DayForm {
  /** M is the month, D the day. */
  day: string
  mark?: string
  /** W is the weekday, D the month and day. */
  withWeekday: string
  to?: string
}
const chinese: DayForm = { day: 'M月D', mark: '日', withWeekday: 'D W', to: '–' }
const dayFirst: DayForm = { day: 'D\u00a0M', withWeekday: 'W D' }
const withComma: DayForm = { ...dayFirst, withWeekday: 'W, D' }
const dayForms: Partial<Record<string, DayForm>> = {
  'zh-Hans': chinese,
  'zh-Hant': chinese,
  ja: { ...chinese, withWeekday: 'D(W)', to: '～' },
  ko: { day: 'M\u00a0D', mark: '일', withWeekday: 'D (W)', to: '~' },
  en: { day: 'M\u00a0D', withWeekday: 'W, D' },
  de: { ...withComma, mark: '.' },
  es: withComma,
  vi: withComma,
  ms: withComma,
  id: withComma,
}
const dayForm = () => dayForms[htmlLanguage()] ?? dayFirst

const monthName = (day: Date) =>
  new Intl.DateTimeFormat(htmlLanguage(), { day: 'numeric', month: 'short' })
    .formatToParts(day)
    .find(({ type }) => type === 'month')!.value

const inMonth = (month: Date, ...days: Date[]) => {
  const { day: form, mark = '', to = '–' } = dayForm()
  const figures = days.map(day => day.getDate() + mark).join(to)
  return form.replace(/[MD]/g, part => (part === 'M' ? monthName(month) : figures))
}

/** A day of the coming months: "Mar 4", "4. März", "3月4日". */
export const monthAndDay = (day: Date) => inMonth(day, day)

/** "Thu", "Do", "周四". */
export const briefWeekday = (day: Date) => (htmlLanguage().startsWith('zh') ? longWeekday(day) : shortWeekday(day))

/** "Thu, Mar 4", "Do, 4. März", "3月4日 周四". */
export const weekdayAndDay = (day: Date) =>
  dayForm().withWeekday.replace(/[WD]/g, part => (part === 'W' ? briefWeekday(day) : monthAndDay(day)))

/** "Mar 4–6", or "Mar 30 – Apr 2". */
export const daySpan = (from: Date, until: Date) => {
  if (+from === +until) return monthAndDay(from)
  if (from.getMonth() === until.getMonth()) return inMonth(from, from, until)
  return [from, until].map(monthAndDay).join(dayForm().to ?? '\u00a0– ')
}

/** A day that the service writes as text, with or without its year. What names no day stays as it is. */
export const shownDay = (text: string, write = monthAndDay) => {
  const day = readDay(/^\d\d?-\d\d?$/.test(text) ? `2000-${text}` : text)
  return day ? write(day) : text
}

/** The weekday of a play or travel date that is held as text; today's where the text names no day. */
export const weekdayOf = (text: unknown) => longWeekday(readDay(text) ?? today())

export const moment = (seconds: number | string) => new Date(Math.trunc(Number(seconds) * 1000))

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

/** Unix seconds as text. No time gives 0, which callers show and send as it is. */
export const $formatTime = (seconds: number | string, style: DateStyle = '1') => {
  if (seconds === '' || seconds === 0) return 0
  const time = moment(seconds)
  const text = timeText(time, styles[style])
  return style === '6' ? `${text}(${shortWeekday(time)})` : text
}

/** English has names for months; every other language shows the number as it came. */
export const formatMonth = (month: number | string) =>
  Number(languageCode()) === 4 ? months[Number(month) - 1] : month

/** The two ends of a stay as the hotel pages hand them on: numbers in every language, only the weekday is a word. */
export const datePair = (from: Date, to: Date) =>
  [from, to].map(date => {
    const [year = '', month = '', day = ''] = dayText(date).split('-')
    return { year, month, week: longWeekday(date), day }
  })
