import { expect, it } from 'vitest'
import { chinesePlaces } from '../china/places'
import { internationalPlaces } from '../international/places'
import { choosePlace, chosenPlaces, type RentalPlace } from './rental-place'

const airport = (id: string): RentalPlace => {
  const record = { id, location_in: 'airport', iata: id, latitude: 1, longitude: 2, airport_name: `${id} Airport` }
  return { id, name: record.airport_name, code: id, latitude: 1, longitude: 2, record }
}
const town: RentalPlace = { id: '7', name: 'Phuket', code: '7', record: { landmark: 7, nameCn: 'Phuket' } }
const names = (places = internationalPlaces) =>
  Object.values(chosenPlaces(places)).map(place => (place as RentalPlace | undefined)?.name)
const past = (end: 'pickUp' | 'dropOff') => (internationalPlaces[end].past.get() || []).map(({ id }) => id).join('')

it('returns the car to the pick-up place until another is chosen, and remembers five places for each end', () => {
  for (const id of 'ABCDEBF') choosePlace(internationalPlaces, 'pickUp', airport(id))
  expect([past('pickUp'), past('dropOff'), names()]).toEqual(['BCDEF', '', ['F Airport', 'F Airport']])
  choosePlace(internationalPlaces, 'dropOff', airport('A'))
  expect([past('dropOff'), names()]).toEqual(['A', ['F Airport', 'A Airport']])
  choosePlace(internationalPlaces, 'pickUp', airport('B'))
  expect([past('pickUp'), names()]).toEqual(['BCDEF', ['B Airport', 'B Airport']])
  expect(names(chinesePlaces)).toEqual([undefined, undefined])
  choosePlace(chinesePlaces, 'pickUp', town)
  expect(chosenPlaces(chinesePlaces).dropOff).toEqual({ ...town, latitude: undefined, longitude: undefined })
  choosePlace(chinesePlaces, 'pickUp', { ...town, record: { landmark: null, nameCn: 'Phuket' } })
  expect(chosenPlaces(chinesePlaces).pickUp?.code).toBe('')
})
