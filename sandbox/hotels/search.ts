/*
 * Searches the hotels for a request and picks the most appealing ones of a region. A search turns
 * the request into a list of tests, keeps the hotels that pass them all, measures their distance
 * if there is a point to search around, drops those beyond the radius and sorts the rest. Only the
 * hotels on the requested page become cards, with texts in the customer's language and prices in
 * the customer's currency. The price filters and the cards both use `lowestFor` with the same
 * dates, so a card shows the price that was tested.
 */
import type { HotelSearchRequest, FoundHotel, HotHotel } from '@/hotels/service'
import type { Arrived } from '../commands'
import type { Customer } from '../customer'
import { inVaryingFormat } from '../varying-format'
import { convert } from '../money'
import { pageOf } from '../paging'
import { pictureAddress } from '../pictures/address'
import { placeOf } from '../places'
import { distanceBetween, type Point } from '../places/distance'
import { landmarks } from '../places/landmarks'
import { isInDistrict } from './around'
import { addressOf, breakfast, codesOf, facilitiesOf, optionsOf, taxOf } from './facts'
import { hotels, type Hotel } from './hotels'
import { lowestFor } from './stay-cost'

type Asked = Arrived<HotelSearchRequest>

interface Found {
  hotel: Hotel
  /**
   * Undefined if the search has no centre.
   */
  metres?: number
}

/** Default radius in metres. */
const defaultRadius = 30_000

/** The point to search around, with a radius. */
const centreOf = ({ location, place_id }: Asked): (Point & { metres: number }) | undefined => {
  const landmark = landmarks.find(({ id }) => String(id) === place_id)
  // The radius is an optional third number: '18.2,109.5,5000' searches within 5 km, '18.2,109.5'
  // within the default radius.
  const [latitude, longitude, metres] = location?.split(',').map(Number) ?? []
  // Coordinates win over a landmark. Missing or unreadable ones are undefined or NaN and fall
  // through to it.
  if (latitude && longitude) return { latitude, longitude, metres: metres || defaultRadius }
  return landmark && { ...landmark, metres: defaultRadius }
}

/**
 * Splitting an empty text gives one empty code, which `filter(Boolean)` removes. The length is
 * then 0, which switches the filter off.
 */
const listOf = (codes = '') => codes.split(',').filter(Boolean)

const filtersOf = (asked: Asked, currency: string) => {
  const codes = listOf(asked.filter_options)
  // Star codes are alternatives, as a hotel can't have several ratings at once; of the other codes
  // a hotel must have every one.
  const stars = codes.filter(code => code.startsWith('star'))
  const others = codes.filter(code => !stars.includes(code))
  const brands = listOf(asked.brand_id)
  // An unknown region gives an empty set, so the search finds nothing instead of ignoring the
  // region.
  const towns = new Set(placeOf(asked.region_id ?? '')?.towns.map(({ id }) => id))
  const lowest = lowestFor(asked.date_from, asked.date_to)
  const price = (hotel: Hotel) => convert(lowest(hotel), 'CNY', currency)
  // Each test is paired with the value that asks for it. An empty text, 0 or NaN drops the test,
  // so a missing price limit doesn't count, and the test for the district runs only when
  // `district_id` is set.
  const filters: [requested: unknown, matches: (hotel: Hotel) => boolean][] = [
    [asked.region_id, ({ town }) => towns.has(town.id)],
    [asked.district_id, hotel => isInDistrict(hotel, asked.district_id!)],
    [stars.length, hotel => stars.some(code => codesOf(hotel).has(code))],
    [others.length, hotel => others.every(code => codesOf(hotel).has(code))],
    [brands.length, ({ chain }) => brands.includes(String(chain.id))],
    [Number(asked.price_from), hotel => price(hotel) >= Number(asked.price_from)],
    [Number(asked.price_to), hotel => price(hotel) <= Number(asked.price_to)],
  ]
  return filters.filter(([requested]) => requested).map(([, matches]) => matches)
}

/**
 * A score of 4.5 with 5 stars gives 14, so one point of score weighs as much as two stars.
 */
const appeal = ({ score, stars }: Hotel) => score * 2 + stars

const sorts: Record<string, (one: Found, other: Found) => number> = {
  1: ({ hotel: one }, { hotel: other }) => appeal(other) - appeal(one),
  // The ordinary price is enough here: `lowestFor` multiplies every hotel's price by the same
  // average, which can't reverse the order.
  2: ({ hotel: one }, { hotel: other }) => one.price - other.price,
  3: ({ hotel: one }, { hotel: other }) => other.price - one.price,
  // Without a centre all distances count as 0 and the appeal alone decides.
  4: (one, other) => (one.metres ?? 0) - (other.metres ?? 0) || appeal(other.hotel) - appeal(one.hotel),
  5: ({ hotel: one }, { hotel: other }) => other.score - one.score,
}

/**
 * A missing or unknown `sort_by` falls back to order 4.
 */
const findHotels = (asked: Asked, currency: string): Found[] => {
  const filters = filtersOf(asked, currency)
  const centre = centreOf(asked)
  // `filter` returns a new array, so sorting doesn't reorder the shared `hotels`.
  return hotels
    .filter(hotel => filters.every(matches => matches(hotel)))
    .map(hotel => ({ hotel, metres: centre && distanceBetween(centre, hotel) }))
    .filter(({ metres }) => metres === undefined || metres <= centre!.metres)
    .sort(sorts[asked.sort_by ?? 4] ?? sorts[4])
}

/**
 * `lowest` is in CNY and converted here. The distance is empty without a centre, otherwise 1234
 * metres become '1.2 km'.
 */
const card = ({ hotel, metres }: Found, lowest: number, { say, currency }: Customer): FoundHotel => ({
  hotel_id: hotel.id,
  hotel_name: say(hotel.name),
  hotel_name_en: hotel.name[0],
  img_url: pictureAddress(`hotel-${hotel.id}`),
  extra_img: [pictureAddress(`room-${hotel.id}`), hotel.id % 9 ? pictureAddress(`food-${hotel.id}`) : ''],
  score: hotel.score,
  star_rating: hotel.stars,
  distance: metres === undefined ? '' : `${(metres / 1000).toFixed(1)} km`,
  address: say(addressOf(hotel)),
  facilities: facilitiesOf(hotel).map(({ name }) => say(name)),
  min_price: { price: convert(lowest, 'CNY', currency), currency_code: currency },
  tax_fee: convert(taxOf(hotel), 'CNY', currency),
  meal_str: optionsOf(hotel).includes(breakfast) ? say(breakfast.name) : '',
  latitude: hotel.latitude,
  longitude: hotel.longitude,
})

export const searchHotels = (asked: Asked, customer: Customer) => {
  const found = findHotels(asked, customer.currency)
  // Made once for all cards, since it reads the dates and averages the nights before it sees a
  // hotel.
  const lowest = lowestFor(asked.date_from, asked.date_to)
  return {
    total: found.length,
    hotel: pageOf(found, asked.page || '1', asked.page_size || '20').map(one =>
      inVaryingFormat(one.hotel.id, card(one, lowest(one.hotel), customer)),
    ),
  }
}

/** These fill both columns of the app evenly. */
const heights = [150, 190, 190, 150]

export const hotHotels = (region: string, { say }: Customer): HotHotel[] => {
  // An unknown region falls back to place 1, which must therefore exist.
  const towns = new Set((placeOf(region) ?? placeOf(1)!).towns.map(({ id }) => id))
  return hotels
    .filter(({ town }) => towns.has(town.id))
    .sort((one, other) => appeal(other) - appeal(one))
    .slice(0, 8)
    .map((hotel, index) =>
      inVaryingFormat(hotel.id, {
        hotel_id: hotel.id,
        hotel_name: say(hotel.name),
        hotel_en_name: hotel.name[0],
        address: say(addressOf(hotel)),
        main_img: pictureAddress(`hotel-${hotel.id}`),
        img_height: heights[index % heights.length]!,
        star_rating: hotel.stars,
        price: hotel.price,
      }),
    )
}
