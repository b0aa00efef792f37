/*
 * Answers the hotel commands: detail, rooms, photos, search, filters, districts and landmarks.
 * Handlers look up the hotel or place, work out the caller's language or customer, and leave the
 * building of larger replies to the neighbouring modules. Success is code 1 with data, while
 * refusals go through one helper that gives code 0 and a translated reason. Rooms are asked for
 * separately per supplier, each with its own delay.
 */
import { setTimeout as wait } from 'node:timers/promises'
import type { HotelCommands, HotelPlace } from '@/hotels/service'
import type { Answers, Caller } from '../commands'
import { customerOf } from '../customer'
import { inVaryingFormat } from '../varying-format'
import { noteViewed } from '../members'
import { convert } from '../money'
import { pictureAddress } from '../pictures/address'
import { continents, placeLine, placeOf, type Place } from '../places'
import { landmarksNamed, placesNamed } from '../places/search'
import { matcher } from '../search-text'
import { sayIn, type Say, type Words } from '../words'
import { albumOf } from './album'
import { districtsOf, landmarksOf, landmarkTypes } from './around'
import { optionGroups } from './facts'
import { hotelRecord } from './hotel-record'
import { chains, hotelOf, hotels as allHotels, hotelTexts } from './hotels'
import { roomRecords } from './room-records'
import { hotHotels, searchHotels } from './search'
import { readStay } from './stay-cost'
import { suppliersOf } from './suppliers'

/**
 * Caps the hotels in a keyword search; regions get half of it, 10, so that they can't crowd out
 * the hotels.
 */
const maxResults = 20

const placeRow = (type: HotelPlace['place_type'], id: number, name: Words, within: Words[], say: Say): HotelPlace => ({
  place_id: String(id),
  place_name: say(name),
  place_type: type,
  location: placeLine(within, say),
})

/**
 * For something inside a town the town itself comes first, then the places around it. Regions pass
 * just their surroundings, as their own name is already the row's name.
 */
const withTown = ({ name, within }: Place) => [name, ...within]

/** Regions, then hotels, then landmarks. */
const findPlaces = (keyword: string, say: Say): HotelPlace[] => {
  // Built once per search and then run over hotelTexts, whose texts are prepared when the module
  // loads.
  const matches = matcher(keyword)
  return [
    ...placesNamed(keyword)
      .slice(0, maxResults / 2)
      .map(({ id, name, within }) => placeRow('region', id, name, within, say)),
    ...hotelTexts
      .filter(({ text }) => matches(text))
      .slice(0, maxResults)
      .map(({ hotel }) => ({
        ...placeRow('hotel', hotel.id, hotel.name, withTown(hotel.town), say),
        min_price: hotel.price,
      })),
    ...landmarksNamed(keyword).map(({ id, name, town }) =>
      placeRow('landmark', id, name, withTown(placeOf(town)!), say),
    ),
  ]
}

/**
 * Each id must be known to placeOf, since the hot list reads its name without a check.
 */
const hotAreas = [310, 1204, 558, 8107, 556, 8402, 6201, 521, 8114, 97101]
/**
 * In CNY, and computed once because the hotels don't change after loading.
 */
const highestPrice = Math.max(...allHotels.map(({ price }) => price))

const unknown: Words = [
  'This hotel is no longer listed.',
  '该酒店已下架。',
  'Dieses Hotel ist nicht mehr gelistet.',
  'このホテルは掲載を終了しました。',
  '더 이상 등록되지 않은 호텔입니다.',
]
const wrongDays: Words = [
  'Please choose other dates.',
  '请选择其他日期。',
  'Bitte wählen Sie andere Tage.',
  '別の日程を選んでください。',
  '다른 날짜를 선택해 주세요.',
]
/**
 * The empty data is cast to never so that this one reply fits the result type of every command.
 */
const refuse = (why: Words, { language }: Caller) => ({ code: 0, msg: sayIn(language)(why), data: [] as never })

export const hotels: Answers<HotelCommands> = {
  HOTEL_DETAIL: (_, caller) => {
    // The hotel id comes from the request path here, not from the parameters as in the other hotel
    // commands.
    const [hotel, customer] = [hotelOf(caller.path), customerOf(caller)]
    if (!hotel) return refuse(unknown, caller)
    // Runs after the check above, so unknown hotels don't enter the history. The text must keep
    // this form, as the home tab compares it with type and id.
    if (customer.member) noteViewed(customer.member, `HOTEL ${hotel.id}`)
    return { code: 1, data: inVaryingFormat(hotel.id, hotelRecord(hotel, customer)) }
  },
  HOTEL_ROOM_BY_SUPPLIER: async (asked, caller) => {
    const hotel = hotelOf(asked.hotel_id)
    // An unknown hotel leaves supplier undefined too, so the check below covers both cases.
    const supplier = hotel && suppliersOf(hotel).find(({ id }) => String(id) === asked.supplier_id)
    const stay = readStay(asked)
    // Bad dates are reported first: if both the dates and the hotel are wrong, the caller is told
    // to choose other dates.
    if (!supplier || !stay) return refuse(stay ? unknown : wrongDays, caller)
    // Waiting comes after the checks, so refusals are immediate and just valid requests feel the
    // supplier's delay.
    await wait(supplier.responseTime)
    // If a supplier doesn't answer, neither does the service.
    if (supplier.fault === 'silent') return null as never
    return { code: 1, data: { room_type_list: roomRecords(hotel, asked.supplier_id, stay, customerOf(caller)) } }
  },
  HOTEL_IMAGES: ({ key_id }, caller) => {
    const hotel = hotelOf(key_id)
    return hotel ? { code: 1, data: albumOf(hotel, sayIn(caller.language)) } : refuse(unknown, caller)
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
  // The highest price is converted to the caller's currency and rounded up to a full hundred, so
  // the dearest hotel stays within the range: 1234 becomes 1300, while 1300 stays as it is.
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
        max_price: Math.ceil(convert(highestPrice, 'CNY', currency) / 100) * 100,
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
  // A lan_type in the request wins over the caller's language; an empty one falls back to it.
  HOTEL_SEARCH_KEYWORD: ({ keyword, lan_type }, { language }) => ({
    code: 1,
    data: { place: findPlaces(keyword, sayIn(lan_type || language)) },
  }),
  // Groups towns by country, taking at most two from each region and twelve in all, so one large
  // region can't fill a country's list.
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
