/*
 * Tests the sandbox's sample hotels, ski resorts and car routes, and the app's three place
 * searches that run against them. `reachSandbox` runs before each test, and stubbed globals are
 * removed after it. The first test reads the sample lists directly, while the second goes through
 * the search functions and compares the names of the rows with a given icon.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { findRoutes } from '@/car-service/search/found-places'
import { findHotelPlaces } from '@/hotels/search/found-places'
import { findSkiPlaces } from '@/ski/search/found-places'
import { routes } from '../car-service/routes'
import { reachSandbox } from '../for-tests'
import { hotels } from '../hotels/hotels'
import { resorts, skiTowns } from '../ski/resorts'

beforeEach(() => reachSandbox())
afterEach(() => {
  vi.unstubAllGlobals()
})

it('has enough hotels, resorts and routes, all with different names', () => {
  // For each list: its length, the number of different ids, and the number of different names in
  // language 1.
  const counts = [hotels, resorts, routes].map(items => [
    items.length,
    new Set(items.map(({ id }) => id)).size,
    new Set(items.map(({ name }) => name[1])).size,
  ])
  for (const [minimum, [count, ...different]] of [
    [400, counts[0]!],
    [60, counts[1]!],
    [80, counts[2]!],
  ] as const) {
    expect(count).toBeGreaterThanOrEqual(minimum)
    // Both set sizes must equal the length, so two hotels with one id among 400 would give 399 and
    // fail.
    expect(different).toEqual([count, count])
  }
  expect(new Set(skiTowns.map(({ country }) => country.code)).size).toBeGreaterThanOrEqual(10)
})

/**
 * A refused search gives an empty list, just as a search without matches does.
 */
const names = (found: { rows: { name: string; icon?: string }[] } | { refused: string }, icon: string) =>
  'rows' in found ? found.rows.filter(row => row.icon === icon).map(({ name }) => name) : []

it('finds places and offers by their names in any language, and shows them in the user’s', async () => {
  expect(names(await findHotelPlaces('三亚'), 'hotel')).toContain('Coral Terrace Resort Sanya')
  expect(names(await findHotelPlaces('Yalong', '1'), 'flag')).toEqual(['亚龙湾'])
  expect(names(await findSkiPlaces('niseko'), 'pin')).toEqual(['Niseko'])
  expect(names(await findSkiPlaces('银岭'), 'ski')).toEqual(['Silver Ridge Ski Resort'])
  expect(names(await findRoutes('Patong'), 'transfer')).toEqual(['Phuket to Patong Beach'])
  expect(names(await findSkiPlaces('Phuket'), 'pin')).toEqual([])
})
