import type { HotelCommands, HotelPlace } from '@/hotels/service'
import type { Answers } from '../commands'
import { customerOf } from '../customer'
import { convert } from '../money'
import { pictureAddress } from '../pictures/address'
import { continents, placeLine, placeOf, type Place } from '../places'
import { landmarksNamed, placesNamed } from '../places/search'
import { matcher } from '../search-text'
import { sayIn, type Say, type Words } from '../words'
import { districtsOf, landmarksOf, landmarkTypes } from './around'
import { optionGroups } from './facts'
import { chains, hotelOf, hotels as allHotels, hotelTexts } from './hotels'
import { hotHotels, searchHotels } from './search'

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

const hotAreas = [310, 1204, 558, 8107, 556, 8402, 6201, 521, 8114, 97101]
const highest = Math.max(...allHotels.map(({ price }) => price))

const unknown: Words = ['This hotel is no longer listed.', '该酒店已下架。', 'Dieses Hotel ist nicht mehr gelistet.']

export const hotels: Answers<HotelCommands> = {
  HOTEL_DETAIL: (_, { path, language }) => {
    const [hotel, say] = [hotelOf(path), sayIn(language)]
    return hotel
      ? {
          code: 1,
          data: {
            hotel_name: say(hotel.name),
            hotel_name_en: hotel.name[0],
            address: placeLine(withTown(hotel.town), say),
            longitude: String(hotel.longitude),
            latitude: String(hotel.latitude),
          },
        }
      : { code: 0, msg: say(unknown), data: [] as never }
  },
  HOTEL_INDEX_HOTLIST: ({ region_id, show_hotel }, caller) => {
    const customer = customerOf(caller)
    return {
      code: 1,
      data: {
        hot_area: hotAreas.map(id => ({
          region_id: String(id),
          name: customer.say(placeOf(id)!.name),
          img: pictureAddress(`town-${id}`),
        })),
        hot_hotel: show_hotel === '1' ? hotHotels(region_id, customer) : [],
      },
    }
  },
  HOTEL_SEARCH: (asked, caller) => ({ code: 1, data: searchHotels(asked, customerOf(caller)) }),
  HOTEL_OPTIONS_V2: (_, caller) => {
    const { say, currency } = customerOf(caller)
    return {
      code: 1,
      data: {
        options: optionGroups.map(({ code, name, items }) => ({
          code,
          name: say(name),
          items: items.map(item => ({ code: item.code, name: say(item.name) })),
        })),
        brand: chains.map(({ id, name }) => ({ id, name: say(name) })),
        max_price: Math.ceil(convert(highest, 'CNY', currency) / 100) * 100,
        currency_code: currency,
      },
    }
  },
  GETCITYCHILD: ({ region_id }, { language }) => ({ code: 1, data: districtsOf(region_id, sayIn(language)) }),
  GETALLLANDMARKTYPE: ({ city_id }, { language }) => ({ code: 1, data: landmarkTypes(city_id, sayIn(language)) }),
  GETLANDMARKBYTYPE: ({ type_id, city_id }, { language }) => ({
    code: 1,
    data: landmarksOf(type_id, city_id, sayIn(language)),
  }),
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
