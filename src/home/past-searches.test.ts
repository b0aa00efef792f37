/*
 * Checks which days a repeated search asks for, with the clock set to a fixed evening. Each case
 * gives a stored search and the whole query expected of `resultsOf`, so a field too many fails as
 * well as a wrong day.
 */
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import type { PastSearch } from '@/service/search-history'
import { resultsOf } from './past-searches'

// No texts are loaded here, so weekdays appear as their keys. Those of the short ones are in lower case.
beforeAll(() => {
  // Half an hour before midnight and two days before the new year: two days ahead is already
  // 2027-01-01, and a day derived from UTC could differ from the local one. Only `Date` is faked;
  // timers keep running.
  vi.useFakeTimers({ now: new Date(2026, 11, 30, 23, 30), toFake: ['Date'] })
})
afterAll(() => {
  vi.useRealTimers()
})

/**
 * Stays carry their nights as JSON text in `date`. It is reduced to the days of the month, so that
 * the cases needn't repeat the whole text.
 */
const again = (search: Omit<PastSearch, 'name'>) => {
  const { date, ...query } = resultsOf({ name: 'Sanya', ...search }).query
  return date ? { ...query, nights: (JSON.parse(date) as { day: string }[]).map(({ day }) => day) } : query
}

it.each<[string, Omit<PastSearch, 'name'>, object]>([
  [
    'golf today keeps its day',
    { icon: 'golf', url: '/a?region=3', time: '2026-12-30', week: 'Wed' },
    { region: '3', playDate: '2026-12-30', week: 'Wed' },
  ],
  [
    'golf yesterday moves on',
    { icon: 'golf', url: '/a', time: '2026-12-29', week: 'Tue' },
    { playDate: '2027-01-01', week: 'friday' },
  ],
  [
    'skiing without a readable day moves on',
    { icon: 'skiing', url: '/a', time: 'soon' },
    { booking_date: '2027-01-01', week: 'friday' },
  ],
  [
    'a stay ahead',
    { icon: 'hotel', url: '/a', time: '2027-1-5', dayCount: '2' },
    { date_from: '2027-01-05', date_to: '2027-01-07', dayCount: 2, nights: ['05', '07'] },
  ],
  [
    'a stay that has passed',
    { icon: 'hotel', url: '/a', time: '2026-12-1', dayCount: 2 },
    { date_from: '2027-01-02', date_to: '2027-01-04', dayCount: 2, nights: ['02', '04'] },
  ],
  [
    'a day with a car',
    { icon: 'car', url: '/a', time: '2026-12-1', dayCount: '1' },
    { start_date: '2027-1-1', end_date: '2027-1-1' },
  ],
  [
    'days with a car',
    { icon: 'car', url: '/a', time: '2026-12-31', dayCount: '3' },
    { start_date: '2026-12-31', end_date: '2027-1-2' },
  ],
  ['travel keeps its query', { icon: 'travel', url: '/a?keyword=R%26B%3D1' }, { keyword: 'R&B=1' }],
])('%s', (_, search, query) => {
  expect(again(search)).toEqual(query)
})
