import { expect, it } from 'vitest'
import { chosenPeriod } from '../period/chosen-period'
import { quotePeriod } from './quote-period'
import type { QuoteDetails } from './service'

it.each([
  ['2027/1/14', '10:00:00', '2027-01-17', '10:10', 4],
  ['Jan 14', '10:00', 'Jan 17', '10:00', 5],
  [null, null, null, null, 5],
])('a car from %s %s until %s %s', (pickup_date, pickup_time, dropoff_date, dropoff_time, days) => {
  chosenPeriod.set({ startDate: '', startTime: '', endDate: '', endTime: '', selday: 5, startDay: '', endDay: '' })
  expect(quotePeriod({ pickup_date, pickup_time, dropoff_date, dropoff_time } as QuoteDetails).days).toBe(days)
})
