import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { unpaddedDay } from '@/service/days'
import { endOfNextYear, monthsUntil } from './month-grid'

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] })
})
afterEach(() => {
  vi.useRealTimers()
})

it.each([
  ['December', new Date(2026, 11, 31, 23, 59), 13, '2026/12', '2027/12'],
  ['January', new Date(2027, 0, 1), 24, '2027/1', '2028/12'],
])('begins in %s and goes on to the end of the next year', (_, now, count, first, last) => {
  vi.setSystemTime(now)
  const months = monthsUntil(endOfNextYear())
  expect([months.length, months[0]!.title, months.at(-1)!.title]).toEqual([count, first, last])
})

it.each([
  ['31 days from a Saturday', 2026, 8, 6, 31, 6],
  ['31 days from a Friday', 2027, 1, 5, 31, 6],
  ['31 days from a Thursday', 2026, 10, 4, 31, 5],
  ['30 days from a Saturday', 2028, 4, 6, 30, 6],
  ['30 days from a Friday', 2029, 6, 5, 30, 5],
  ['a leap year', 2028, 2, 2, 29, 5],
  ['February from a Sunday, with one week left blank', 2026, 2, 0, 28, 5],
])('lays out %s', (_, year, month, blanks, days, rows) => {
  vi.setSystemTime(new Date(year, month - 1, 20))
  const [found] = monthsUntil(endOfNextYear())
  expect([found!.blanks, found!.days.length, found!.rows]).toEqual([blanks, days, rows])
})

it('ends with the last day, and can leave out empty weeks', () => {
  vi.setSystemTime(new Date(2026, 1, 20))
  const [february, march] = monthsUntil(new Date(2026, 2, 3), 0)
  expect([february!.rows, march!.rows, march!.days.map(unpaddedDay)]).toEqual([
    4,
    1,
    ['2026-3-1', '2026-3-2', '2026-3-3'],
  ])
})
