/*
 * Checks the path from the calendar's query to the look of its days: `packageDays` reads the JSON
 * and `priceLook` uses the result.
 */
import { expect, it } from 'vitest'
import { priceLook } from '@/pickers/calendar/prices'
import { addDays, dayText, today } from '@/service/days'
import { packageDays } from './package-days'

it('a package can start on any day from today, priced or not', () => {
  // Counted from today, so the test doesn't depend on the date it runs.
  const [yesterday, tomorrow, later] = [-1, 1, 40].map(ahead => addDays(today(), ahead)) as [Date, Date, Date]
  const months = [
    [
      { travel_date: '', share_price: '' },
      { travel_date: dayText(tomorrow), share_price: 2980 },
    ],
    [{ travel_date: dayText(later), share_price: 3100 }],
  ]
  // Today has no entry, yet it must stay enabled with empty notes.
  const look = priceLook(packageDays(JSON.stringify(months)), undefined, true)
  expect([yesterday, today(), tomorrow, later].map(look)).toMatchObject([
    { disabled: true },
    { disabled: false, notes: ['', ''] },
    { disabled: false, notes: ['CNY', '2,980'] },
    { disabled: false, notes: ['CNY', '3,100'] },
  ])
})
