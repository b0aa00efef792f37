import type { TextKey } from '@/locales'
import { hundredths, type Amount } from '@/service/money'
import type { CustomisedPackage, OptionalService, PackageHotel, PackageOffer } from './service'

/** What somebody makes of a package: each list has a place for each hotel, course or service. */
export interface Choices {
  rooms: number[]
  /** The empty text where a course has none to choose from. */
  teeTimes: (string | undefined)[]
  products: boolean[]
  /** Services in the towns on the way, counted over all of them. They are used on one day. */
  extras: { taken: boolean; day: string }[]
}

const extrasOf = ({ service_city }: Pick<PackageOffer, 'service_city'>) =>
  service_city.flatMap(({ service_list }) => service_list)

const isSelected = ({ selected }: OptionalService) => Number(selected) > 0
export const fewestRooms = ({ room_num_min }: PackageHotel) => Math.trunc(Number(room_num_min))

const pricesOf = ({ room_num_price }: PackageHotel) => (room_num_price ?? {}) as Record<string, Amount | undefined>

/** As far as the service tells what they cost. */
export const maxRooms = (hotel: PackageHotel) => {
  let count = fewestRooms(hotel)
  while (count < Number(hotel.room_num_max) && (pricesOf(hotel)[count + 1] ?? '') !== '') count++
  return count
}

export const choicesAtFirst = (offer: PackageOffer): Choices => ({
  rooms: offer.hotel_list.hotel.map(fewestRooms),
  teeTimes: offer.course_list.map(({ tee_time }) => (tee_time.length ? undefined : '')),
  products: offer.service_arr.product.map(isSelected),
  extras: extrasOf(offer).map(service => ({ taken: isSelected(service), day: '' })),
})

const roomsCost = (hotel: PackageHotel, count: number) => hundredths(pricesOf(hotel)[count])
/** In hundredths. */
export const worthOf = ({ total_unit, unit_price }: OptionalService) => Number(total_unit) * hundredths(unit_price)
const changeBy = (service: OptionalService, taken = false) =>
  (Number(taken) - Number(isSelected(service))) * worthOf(service)

/** The price that came, with what was added since, and without what was dropped. */
export const sumOf = (offer: PackageOffer, { rooms, products, extras }: Choices) => {
  const changes = [
    ...offer.hotel_list.hotel.map(
      (hotel, place) => roomsCost(hotel, rooms[place]!) - roomsCost(hotel, fewestRooms(hotel)),
    ),
    ...offer.service_arr.product.map((service, place) => changeBy(service, products[place])),
    ...extrasOf(offer).map((service, place) => changeBy(service, extras[place]?.taken)),
  ]
  return (
    Math.max(
      0,
      changes.reduce((sum, change) => sum + change, hundredths(offer.total_price)),
    ) / 100
  )
}

/** What keeps it from being booked; `lacks` tells the same of one place. */
export const lacks = {
  teeTime: ({ teeTimes }: Choices, place: number) => teeTimes[place] === undefined,
  day: ({ extras }: Choices, place: number) => !!extras[place]?.taken && !extras[place].day,
}
export const faultIn = (choices: Choices): TextKey | undefined => {
  if (choices.teeTimes.some((_, place) => lacks.teeTime(choices, place))) return 'pleaseImproveThePlayingTime'
  if (choices.extras.some((_, place) => lacks.day(choices, place))) return 'pleasePerfectTheUseTime'
}

/** A hotel without rooms has an empty place, and none at the end. */
const hotelFields = ({ hotel }: PackageOffer['hotel_list'], rooms: number[]) => {
  const last = rooms.findLastIndex(count => count > 0)
  const booked = hotel
    .slice(0, Math.max(last, 0) + 1)
    .map((row, place) =>
      rooms[place]
        ? { id: row.travel_hotel_id, count: rooms[place], price: roomsCost(row, rooms[place]) / 100 }
        : { id: '', count: '', price: 0 },
    )
  const sent = booked.length ? booked : [{ id: '', count: '', price: 0 }]
  return {
    hotel: sent.map(({ id }) => id),
    hotel_num: sent.map(({ count }) => count),
    hotel_price: sent.map(({ price }) => price),
  }
}

/** What was neither taken nor proposed is left out, and the others keep their places. */
const touched = <Service extends OptionalService>(services: Service[], taken: boolean[]) =>
  services.flatMap((service, place) => (taken[place] || isSelected(service) ? [{ service, place }] : []))

const byPlace = <Row extends { place: number }, Value>(rows: Row[], valueOf: (row: Row) => Value) =>
  rows.length ? Object.fromEntries(rows.map(row => [row.place, valueOf(row)])) : ('' as const)

const countOf = ({ total_unit }: OptionalService, taken = false) => (taken ? total_unit : 0)

export const customised = (tourism_id: string, offer: PackageOffer, choices: Choices): CustomisedPackage => {
  const taken = choices.extras.map(extra => extra.taken)
  const products = touched(offer.service_arr.product, choices.products)
  const outings = touched(extrasOf(offer), taken)
  return {
    tourism_id,
    total_price: sumOf(offer, choices),
    uuid: '1',
    ...hotelFields(offer.hotel_list, choices.rooms),
    course: offer.course_list.length ? offer.course_list.map(({ travel_course_id }) => travel_course_id) : [''],
    course_time: offer.course_list.length ? choices.teeTimes.map(time => time ?? '') : [''],
    product: byPlace(products, ({ service }) => service.travel_service_id),
    product_num: byPlace(products, ({ service, place }) => countOf(service, choices.products[place])),
    product_price: byPlace(products, ({ service }) => service.total_price),
    product_date: byPlace(products, ({ service }) => service.add_time),
    city: byPlace(outings, ({ service }) => service.city_id),
    city_num: byPlace(outings, ({ service, place }) => countOf(service, taken[place])),
    city_price: byPlace(outings, ({ service }) => (Number(service.unit_count) * hundredths(service.unit_price)) / 100),
    city_date: byPlace(
      outings.filter(({ place }) => taken[place]),
      ({ place }) => choices.extras[place]!.day,
    ),
  }
}
