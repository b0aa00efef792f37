import { afterEach, expect, it, vi } from 'vitest'
import { firstPickUpTime } from './pick-up-time'

afterEach(() => {
  vi.useRealTimers()
})

it('offers no times that have passed, and none at all for a day that is over', () => {
  vi.useFakeTimers({ now: new Date(2027, 0, 2, 23, 57) })
  expect(['2027-01-01', '2027-01-02', '2027-01-03'].map(day => firstPickUpTime(day))).toEqual([
    '24:00',
    '23:57',
    '00:00',
  ])
})
