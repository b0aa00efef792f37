import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { comingPeriod } from './rental-period'

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2027, 2, 10, 15), toFake: ['Date'] })
})
afterEach(() => {
  vi.useRealTimers()
})

const period = (startDate: string, endDate: string) => ({ startDate, startTime: '10:30', endDate, endTime: '12:00' })

it.each([
  ['2027-3-10', '2027-3-12', '2027-3-10 2027-3-12 3'],
  ['2027-3-9', '2027-3-20', '2027-03-17 2027-03-19 2'],
  ['', '', '2027-03-17 2027-03-19 2'],
  ['2027-3-10', '2027-3-10', '2027-03-17 2027-03-19 2'],
])('keeps "%s" to "%s" unless the first day has passed', (from, until, shown) => {
  const { startDate, endDate, selday } = comingPeriod(period(from, until))
  expect([startDate, endDate, selday].join(' ')).toBe(shown)
})
