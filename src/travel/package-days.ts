import { readAmount } from '@/locales/amounts'
import type { PricedDay } from '@/pickers/calendar/prices'
import { readDay } from '@/service/days'

interface PackageDate {
  travel_date: string
  share_price: string | number
}

/**
 * Reads the priced days in the query of the calendar: a list per month, padded with empty entries. A price of 0 is on
 * request, and not shown.
 */
export const packageDays = (list = '[]'): PricedDay[] =>
  (JSON.parse(list) as PackageDate[][]).flat(Infinity as 1).map(({ travel_date, share_price }) => ({
    day: readDay(travel_date),
    code: 'CNY',
    price: readAmount(share_price) || '',
  }))

export const byMonth = <Row extends PackageDate>(dates: Row[]): Row[][] =>
  [...new Set(dates.map(({ travel_date }) => travel_date.slice(0, 7)))].map(month =>
    dates.filter(({ travel_date }) => travel_date.startsWith(month)),
  )
