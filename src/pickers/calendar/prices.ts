import { readAmount } from '@/locales/amounts'
import { readRows } from '@/phone/faults'
import { readDay, today } from '@/service/days'
import { isSameDay, type DayLook } from './month-grid'

/** What a thing costs on a day. */
export interface PricedDay {
  day: Date | undefined
  code: string
  price: string | number
}

/** Prices as the service sends them for some things: by date, with two digits for month and day. */
export type PriceTable = Record<string, { currency_code: string; price: string }>

export const pricesIn = (table: PriceTable | undefined): PricedDay[] =>
  readRows(Object.entries(table ?? {}), ([date, { currency_code, price }]) => ({
    day: readDay(date),
    code: currency_code,
    price,
  }))

/** Some days can be booked although the service does not say at what price. */
const hasPrice = ({ price }: PricedDay) => !Number.isNaN(readAmount(price))

const monthOf = (day: Date) => day.getFullYear() * 12 + day.getMonth()

/**
 * What each day shows. The latest of two prices counts, and the lowest of a month stands out. When `open`, days without a
 * price can be chosen too.
 */
export const priceLook = (priced: PricedDay[], chosen?: Date, open = false) => {
  const now = today()
  const byDay = new Map<number, PricedDay>()
  const lowest = new Map<number, number>()
  for (const entry of priced) {
    if (!entry.day) continue
    byDay.set(+entry.day, entry)
    if (hasPrice(entry))
      lowest.set(monthOf(entry.day), Math.min(readAmount(entry.price), lowest.get(monthOf(entry.day)) ?? Infinity))
  }
  return (day: Date): DayLook => {
    const found = byDay.get(+day)
    return {
      off: open ? day < now : !found,
      chosen: isSameDay(day, chosen),
      notes: found && hasPrice(found) ? [found.code, String(found.price).split('.')[0]!] : ['', ''],
      best: readAmount(found?.price) === lowest.get(monthOf(day)),
    }
  }
}
