/*
 * Tests how two histories of places treat a repeated name.
 */
import { expect, it } from 'vitest'
import { pastRegions, rememberRegion } from '@/hotels/search/past-regions'
import { pastSkiPlaces, type SkiPlace } from '@/ski/pages'
import { rememberPlace } from './past-places'

it('keeps the first of two choices with the same name', () => {
  const niseko: SkiPlace = { id: '1', name: 'Niseko', type: 'region' }
  // The third place differs from the first only in type; names alone are compared, so it is not
  // added.
  const places: SkiPlace[] = [niseko, { id: '2', name: 'Hakuba', type: 'region' }, { ...niseko, type: 'skiing' }]
  places.forEach(place => rememberPlace(pastSkiPlaces, place))
  expect(pastSkiPlaces.get()).toEqual(places.slice(0, 2))
})

it('hotels keep the last three different names, newest first', () => {
  // The second Kyoto moves ahead of Dali, then Oslo pushes out Sanya.
  for (const name of ['Sanya', 'Kyoto', 'Dali', 'Kyoto', 'Oslo']) rememberRegion(name)
  expect(pastRegions.get()).toEqual([{ region_name: 'Oslo' }, { region_name: 'Kyoto' }, { region_name: 'Dali' }])
})
