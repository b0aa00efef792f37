import { chosenPeriod } from '../period/chosen-period'
import { rentalDays } from '../period/rental-days'
import type { QuoteDetails } from './service'

/** Pick-up, return and days of a quote. If its dates can't be read, the days are those of the search. */
export const quotePeriod = ({ pickup_date, pickup_time, dropoff_date, dropoff_time }: QuoteDetails) => {
  const from = { date: pickup_date ?? '', time: pickup_time ?? '' }
  const to = { date: dropoff_date ?? '', time: dropoff_time ?? '' }
  return { from, to, days: rentalDays(from, to) || Number((chosenPeriod.get() || undefined)?.selday) || 0 }
}
