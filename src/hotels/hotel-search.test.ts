/*
 * Checks that stays, parties and places survive the trip through storage and page queries. The
 * clock stands at noon on 30 December 2026, so stays cross the year's end and "today" is known.
 * Stored choices are shared by the tests, which is why each test is followed by clearing them.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { chosenDestination, chosenLandmark, chosenRegion } from './destination'
import { hotelQuery, listQuery, readSearch } from './hotel-search'
import { partyOf, withChildren } from './party'
import { chosenStay, stayOrDefault, toChosenStay } from './stay'

beforeEach(() => {
  // Only `Date` is faked; timers keep running as usual.
  vi.useFakeTimers({ now: new Date(2026, 11, 30, 12), toFake: ['Date'] })
})
afterEach(() => {
  chosenStay.remove()
  chosenDestination.clear()
  vi.useRealTimers()
})

/**
 * Months count from 1: 12 falls in 2026, all others in 2027.
 */
const day = (month: number, date: number) => new Date(month === 12 ? 2026 : 2027, month - 1, date)
const store = (from: Date, to: Date) => chosenStay.set(toChosenStay({ from, to }))

it('uses the given stay, else the stored one, else one night from the day after tomorrow', () => {
  expect(stayOrDefault()).toEqual({ from: day(1, 1), to: day(1, 2) })
  store(day(12, 30), day(1, 3))
  expect(stayOrDefault()).toEqual({ from: day(12, 30), to: day(1, 3) })
  // The given stay begins yesterday, so it gives way to the stored one.
  expect(stayOrDefault('2026-12-29', '2027-1-2')).toEqual({ from: day(12, 30), to: day(1, 3) })
  expect(stayOrDefault('2027-2-1', '2027-02-04')).toEqual({ from: day(2, 1), to: day(2, 4) })
  // A stored stay that has begun before today is dropped too, which brings back the default.
  store(day(12, 29), day(1, 3))
  expect(stayOrDefault()).toEqual({ from: day(1, 1), to: day(1, 2) })
})

it('a search is read back unchanged from its query', () => {
  const search = readSearch({ region_id: '310', region_name: 'A & B', date_from: '2027-4-2', date_to: '2027-4-5' })
  search.party = { rooms: 2, adults: 3, ages: ['<1', '5'] }
  const query = listQuery(search)
  expect(query).toMatchObject({ date_from: '2027-04-02', dayCount: 3, children: '<1,5', children_num: 2 })
  // A page receives its query as text, so numbers such as `dayCount` are turned into text before
  // reading.
  const texts = Object.fromEntries(Object.entries(query).map(([name, value]) => [name, String(value)]))
  expect(readSearch(texts)).toEqual(search)
  expect(hotelQuery(search)).toMatchObject({ start_date: '2027-04-02', end_date: '2027-04-05', room_count: 2 })
})

it('keeps an age for each child, and removes the last child first', () => {
  // The list of ages decides, not `children_num`: 9 is ignored, and the number 7 becomes text.
  const party = partyOf({ addedChildrens: '["<1",7]', children_num: '9' }, 2)
  expect(party).toEqual({ rooms: 1, adults: 2, ages: ['<1', '7'] })
  // An added child starts with age "0".
  expect(withChildren(party, 3).ages).toEqual(['<1', '7', '0'])
  expect(withChildren(party, 1).ages).toEqual(['<1'])
  expect(partyOf({ addedChildrens: 'nonsense' }).ages).toEqual([])
  expect(partyOf({ children: '<1,7' }).ages).toEqual(['<1', '7'])
})

it('a stored landmark wins over a stored region', () => {
  expect(chosenDestination.get()).toBeUndefined()
  chosenRegion.set({ region_name: 'Sanya', region_id: '310' })
  expect(chosenDestination.get()).toMatchObject({ region_id: '310', place_id: '' })
  // The region is still stored here, yet its ID comes back empty.
  chosenLandmark.set({ region_name: 'Yalong Bay', place_id: '9' })
  expect(chosenDestination.get()).toMatchObject({ region_name: 'Yalong Bay', region_id: '', place_id: '9' })
})
