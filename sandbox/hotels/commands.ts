import type { HotelCommands, HotelPlace } from '@/hotels/service'
import type { Answers } from '../commands'
import { continents, placeLine, placeOf, type Place } from '../places'
import { landmarksNamed, placesNamed } from '../places/search'
import { matcher } from '../search-text'
import { sayIn, type Say, type Words } from '../words'
import { hotelTexts } from './hotels'

const most = 20

const placeRow = (type: HotelPlace['place_type'], id: number, name: Words, within: Words[], say: Say): HotelPlace => ({
  place_id: String(id),
  place_name: say(name),
  place_type: type,
  location: placeLine(within, say),
})

const withTown = ({ name, within }: Place) => [name, ...within]

/** Regions, then hotels, then landmarks. */
const found = (keyword: string, say: Say): HotelPlace[] => {
  const matches = matcher(keyword)
  return [
    ...placesNamed(keyword)
      .slice(0, most / 2)
      .map(({ id, name, within }) => placeRow('region', id, name, within, say)),
    ...hotelTexts
      .filter(({ text }) => matches(text))
      .slice(0, most)
      .map(({ hotel }) => ({
        ...placeRow('hotel', hotel.id, hotel.name, withTown(hotel.town), say),
        min_price: hotel.price,
      })),
    ...landmarksNamed(keyword).map(({ id, name, town }) =>
      placeRow('landmark', id, name, withTown(placeOf(town)!), say),
    ),
  ]
}

export const hotels: Answers<HotelCommands> = {
  HOTEL_SEARCH_KEYWORD: ({ keyword, lan_type }, { language }) => ({
    code: 1,
    data: { place: found(keyword, sayIn(lan_type || language)) },
  }),
  REGION_SEARCH: ({ lan_type }) => {
    const say = sayIn(lan_type)
    return {
      code: 1,
      data: {
        grid_list: continents
          .flatMap(({ countries }) => countries)
          .map(({ name, regions }) => ({
            name: say(name),
            city_list: regions
              .flatMap(({ towns }) => towns.slice(0, 2))
              .slice(0, 12)
              .map(town => ({ region_id: String(town.id), name: say(town.name) })),
          })),
      },
    }
  },
}
