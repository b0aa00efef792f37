import { matcher, searchText } from '../search-text'
import { rentalPlaces } from './places'

const most = 24
const texts = rentalPlaces.map(place => ({
  place,
  text: searchText([place.name, place.town.name, place.town.country.name]) + `\n${place.code.toLowerCase()}`,
}))

/** Airports first, as they stand in the table. */
export const findRentalPlaces = (keyword: string) => {
  const matches = matcher(keyword)
  return texts
    .filter(({ text }) => matches(text))
    .slice(0, most)
    .map(({ place }) => place)
}
