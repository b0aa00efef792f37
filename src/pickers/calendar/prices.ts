import { readAmount, wholeAmount } from '@/locales/amounts'
import { readRows } from '@/phone/faults'
import { readDay, today } from '@/service/days'
import { isSameDay, type DayLook } from './month-grid'

export interface PricedDay {
  day: Date | undefined
  code: string
  price: string | number
}

/** Prices by date, as some commands return them. */
export type PriceTable = Record<string, { currency_code: string; price: string }>

export const pricesIn = (table: PriceTable | undefined): PricedDay[] =>
  readRows(Object.entries(table ?? {}), ([date, { currency_code, price }]) => ({
    day: readDay(date),
    code: currency_code,
    price,
  }))

/** Some days can be booked although their price is unknown. */
const hasPrice = ({ price }: PricedDay) => !Number.isNaN(readAmount(price))

const monthOf = (day: Date) => day.getFullYear() * 12 + day.getMonth()

/**
 * Shows the price of each day. The last of several prices counts, and the lowest of a month is highlighted. With
 * `allowUnpriced`, days without a price can be chosen too.
 */
export const priceLook = (priced: PricedDay[], chosen?: Date, allowUnpriced = false) => {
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
      disabled: allowUnpriced ? day < now : !found,
      chosen: isSameDay(day, chosen),
      notes: found && hasPrice(found) ? [found.code, wholeAmount(found.price)] : ['', ''],
      cheapest: readAmount(found?.price) === lowest.get(monthOf(day)),
    }
  }
}
