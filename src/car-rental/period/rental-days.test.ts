import { afterEach, expect, it, vi } from 'vitest'
import { isLongEnough, rentalDays } from './rental-days'

const moment = (text: string) => {
  const [date = '', time = ''] = text.split(' ')
  return { date, time }
}

afterEach(() => {
  vi.unstubAllEnvs()
})

it.each([
  ['2027-3-1 10:00', '2027-03-03 09:00', 2],
  ['2027-3-1 10:00', '2027-3-3 10:00', 2],
  ['2027-3-1 10:00', '2027-3-3 10:10', 3],
  ['2027-3-1 22:00', '2027-3-2 01:50', false],
  ['2027-3-1 22:00', '2027-3-2 02:00', 1],
  ['2027-3-1 10:00', '', false],
  // Daylight saving time ends and begins.
  ['2027-10-30 10:00', '2027-11-1 10:00', 2],
  ['2027-3-27 23:00', '2027-3-28 02:50', false],
  ['2027-3-27 10:00', '2027-3-28 10:10', 2],
])('from %s to %s', (from, to, days) => {
  vi.stubEnv('TZ', 'Europe/Berlin')
  const [begin, end] = [moment(from), moment(to)]
  expect(isLongEnough(begin, end) && rentalDays(begin, end)).toBe(days)
})
