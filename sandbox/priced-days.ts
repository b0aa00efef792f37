import type { PriceTable } from '@/pickers/calendar/prices'
import { addDays, dayText, today } from '@/service/days'
import type { Caller } from './commands'
import { customerOf } from './customer'
import { convert } from './money'

/** The prices of the next days in the customer's currency. `priceOn` gives them in CNY, or 0 if nothing is sold. */
export const pricedDays = (caller: Caller, days: number, priceOn: (day: Date) => number): PriceTable => {
  const { currency } = customerOf(caller)
  const priced = Array.from({ length: days }, (_, ahead) => addDays(today(), ahead)).flatMap(day => {
    const price = priceOn(day)
    return price
      ? [[dayText(day), { currency_code: currency, price: convert(price, 'CNY', currency).toFixed(2) }] as const]
      : []
  })
  return Object.fromEntries(priced)
}

export const isWeekend = (day: Date) => day.getDay() % 6 === 0
