import { htmlLanguage } from '@/locales/languages'
import { readDay } from './days'
import { longWeekday, shortWeekday } from './weekdays'

/** Formats days without their year in the current language. In a file of its own, as the app's start doesn't need it. */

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

const formats = new Map<string, Intl.DateTimeFormat>()
/** Creating a format takes long, and a calendar writes hundreds of days. */
const formatIn = (language: string) => {
  const format = formats.get(language) ?? new Intl.DateTimeFormat(language, { day: 'numeric', month: 'short' })
  formats.set(language, format)
  return format
}
const monthName = (day: Date) =>
  formatIn(htmlLanguage())
    .formatToParts(day)
    .find(({ type }) => type === 'month')!.value

const inMonth = (month: Date, ...days: Date[]) => {
  const { day: form, mark = '', to = '–' } = dayForm()
  const figures = days.map(day => day.getDate() + mark).join(to)
  return form.replace(/[MD]/g, part => (part === 'M' ? monthName(month) : figures))
}

/** "Mar 4", "4. März", "3月4日". */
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

export const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

/** Reads a day that the service sends without its year: "03-04", "3月4日" or "Mar 4". */
export const dayIn = (year: number, text: string) => {
  const [, month = '', day] = /^(\d\d?(?=[-月])|[A-Z][a-z]{2}(?= ))[-月 ](\d\d?)日?$/.exec(text) ?? []
  return readDay([year, months.indexOf(month) + 1 || month, day].join('-'))
}

/** Formats a day from the service, sent with or without its year. Other texts are returned unchanged. */
export const shownDay = (text: string, write = monthAndDay) => {
  const day = readDay(text) ?? dayIn(2000, text)
  return day ? write(day) : text
}
