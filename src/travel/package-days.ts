import type { PricedDay } from '@/pickers/calendar/prices'
import { readDay } from '@/service/days'

interface PackageDate {
  travel_date: string
  share_price: string | number
}

/** The dates of a package with their prices, as its page hands them on: month by month, filled up with empty ones. */
export const packageDays = (list = '[]'): PricedDay[] =>
  (JSON.parse(list) as PackageDate[][])
    .flat(Infinity as 1)
    .map(({ travel_date, share_price }) => ({ day: readDay(travel_date), code: 'CNY', price: share_price }))
