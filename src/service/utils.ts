import { getLocale } from '@/locales/languages'
import { rectOnPage, scrollPageTo } from '@/phone/layout'
import { alivePages, setTitle, stackDepth } from '@/phone/pages'
import { formatMonth } from './dates'
import { mainlandMobile } from './phone-rules'
import { renderTeeTime } from './tee-times'
import { formatTime, twoDigits } from './time-text'

const removeArr = <T>(list: T[], value: T) => {
  const at = list.indexOf(value)
  if (at >= 0) list.splice(at, 1)
  return list
}

export const $utils = {
  checkPhone: (value: unknown) => mainlandMobile.test(String(value)),
  hideTelephone: (number: string) => `${number.slice(0, 3)}****${number.slice(7)}`,
  mergeObj: <Target extends object, Source extends object>(target: Target, source: Source) =>
    Object.assign(target, source),
  removeArr,
  /** Loose comparison, as the service sends the same number as a number or as a string. */
  inArray: (value: unknown, list: unknown[]) => list.some(element => element == value),
  getRect: rectOnPage,
  formatMonth,
}

/** Maps service names to icons, both separated by "/". Without icons, each name maps to itself. */
const formateServiceIcon = (names = '', icons = ''): Record<string, string | undefined> => {
  const pictures = icons && icons.split('/')
  return names
    ? Object.fromEntries(names.split('/').map((name, position) => [name, pictures ? pictures[position] : name]))
    : {}
}

/** Splits a number that begins with its dialling code. */
const slicePhoneNumber = (number: number | string) => {
  const [, code = '', phone = String(number)] =
    /^(86|852|60|62|63|65|66|81|82|84|853|886)(.*)$/.exec(String(number)) ?? []
  return { code, phone }
}

const oneDay = 86_400_000

export const $ut = {
  formatTime,
  formatNumber: twoDigits,
  setPageScrllTop: (top: number, duration = 0) => scrollPageTo(top, duration),
  getPrevPage: () => (stackDepth() > 1 ? alivePages.value.at(-2) : undefined),
  getNextDate: () => formatTime(new Date(Date.now() + oneDay)),
  renderTeeTime,
  formateServiceIcon,
  slicePhoneNumber,
  getLocale,
  setNavTitle: (title: string) => setTitle(title),
}
