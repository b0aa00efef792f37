/*
 * Finds up to 24 rental places by keyword, matching texts built once at load from the names of
 * place, town and country plus the lowercased code.
 */
import { matcher, searchText } from '../search-text'
import { rentalPlaces } from './places'

const maxResults = 24
const texts = rentalPlaces.map(place => ({
  place,
  text: searchText([place.name, place.town.name, place.town.country.name]) + `\n${place.code.toLowerCase()}`,
}))

/** Airports first, in the order of `rentalPlaces`. */
export const findRentalPlaces = (keyword: string) => {
  const matches = matcher(keyword)
  return texts
    .filter(({ text }) => matches(text))
    .slice(0, maxResults)
    .map(({ place }) => place)
}
