import type { TextKey } from '@/locales'
import { hundredths, isZero, type Amount } from '@/service/money'
import type { CustomisedPackage, OptionalService, PackageHotel, PackageOffer } from './service'

/** The customised parts of a package. Each list has one entry per hotel, course or service. */
export interface Choices {
  rooms: number[]
  /** Undefined until chosen; empty if the course offers none. */
  teeTimes: (string | undefined)[]
  products: boolean[]
  /** Optional services of all towns in one list. */
  extras: { taken: boolean; day: string }[]
}

const extrasOf = ({ service_city }: Pick<PackageOffer, 'service_city'>) =>
  service_city.flatMap(({ service_list }) => service_list)

const isSelected = ({ selected }: OptionalService) => Number(selected) > 0
export const minRooms = ({ room_num_min }: PackageHotel) => Math.trunc(Number(room_num_min) || 0)

const pricesOf = ({ room_num_price }: PackageHotel) => (room_num_price ?? {}) as Record<string, Amount | undefined>

/** Up to the first number of rooms without a price. */
export const maxRooms = (hotel: PackageHotel) => {
  let count = minRooms(hotel)
  while (count < Number(hotel.room_num_max) && (pricesOf(hotel)[count + 1] ?? '') !== '') count++
  return count
}

export const initialChoices = (offer: PackageOffer): Choices => ({
  rooms: offer.hotel_list.hotel.map(minRooms),
  teeTimes: offer.course_list.map(({ tee_time }) => (tee_time.length ? undefined : '')),
  products: offer.service_arr.product.map(isSelected),
  extras: extrasOf(offer).map(service => ({ taken: isSelected(service), day: '' })),
})

const roomsCost = (hotel: PackageHotel, count: number) => hundredths(pricesOf(hotel)[count])
/** In hundredths of a yuan. */
export const costOf = ({ total_unit, unit_price }: OptionalService) => Number(total_unit) * hundredths(unit_price)
const costChange = (service: OptionalService, taken = false) =>
  (Number(taken) - Number(isSelected(service))) * costOf(service)

/** The offer's price, adjusted for everything that was added or removed; 0 if the price is on request. */
export const sumOf = (offer: PackageOffer, { rooms, products, extras }: Choices) => {
  if (isZero(offer.total_price)) return 0
  const changes = [
    ...offer.hotel_list.hotel.map(
      (hotel, index) => roomsCost(hotel, rooms[index]!) - roomsCost(hotel, minRooms(hotel)),
    ),
    ...offer.service_arr.product.map((service, index) => costChange(service, products[index])),
    ...extrasOf(offer).map((service, index) => costChange(service, extras[index]?.taken)),
  ]
  return (
    Math.max(
      0,
      changes.reduce((sum, change) => sum + change, hundredths(offer.total_price)),
    ) / 100
  )
}

export const isMissing = {
  teeTime: ({ teeTimes }: Choices, index: number) => teeTimes[index] === undefined,
  day: ({ extras }: Choices, index: number) => !!extras[index]?.taken && !extras[index].day,
}
export const faultIn = (choices: Choices): TextKey | undefined => {
  if (choices.teeTimes.some((_, index) => isMissing.teeTime(choices, index))) return 'pleaseImproveThePlayingTime'
  if (choices.extras.some((_, index) => isMissing.day(choices, index))) return 'pleasePerfectTheUseTime'
}

/** Hotels without rooms are sent as empty entries, except at the end of the list. */
const hotelFields = ({ hotel }: PackageOffer['hotel_list'], rooms: number[]) => {
  const last = rooms.findLastIndex(count => count > 0)
  const booked = hotel
    .slice(0, Math.max(last, 0) + 1)
    .map((row, index) =>
      rooms[index]
        ? { id: row.travel_hotel_id, count: rooms[index], price: roomsCost(row, rooms[index]) / 100 }
        : { id: '', count: '', price: 0 },
    )
  const sent = booked.length ? booked : [{ id: '', count: '', price: 0 }]
  return {
    hotel: sent.map(({ id }) => id),
    hotel_num: sent.map(({ count }) => count),
    hotel_price: sent.map(({ price }) => price),
  }
}

/** Services that are or were selected, with their index in the full list. */
const touched = <Service extends OptionalService>(services: Service[], taken: boolean[]) =>
  services.flatMap((service, index) => (taken[index] || isSelected(service) ? [{ service, index }] : []))

const byIndex = <Row extends { index: number }, Value>(rows: Row[], valueOf: (row: Row) => Value) =>
  rows.length ? Object.fromEntries(rows.map(row => [row.index, valueOf(row)])) : ('' as const)

const countOf = ({ total_unit }: OptionalService, taken = false) => (taken ? total_unit : 0)

export const customisedPackage = (tourism_id: string, offer: PackageOffer, choices: Choices): CustomisedPackage => {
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
    product: byIndex(products, ({ service }) => service.travel_service_id),
    product_num: byIndex(products, ({ service, index }) => countOf(service, choices.products[index])),
    product_price: byIndex(products, ({ service }) => service.total_price),
    product_date: byIndex(products, ({ service }) => service.add_time),
    city: byIndex(outings, ({ service }) => service.city_id),
    city_num: byIndex(outings, ({ service, index }) => countOf(service, taken[index])),
    city_price: byIndex(outings, ({ service }) => (Number(service.unit_count) * hundredths(service.unit_price)) / 100),
    city_date: byIndex(
      outings.filter(({ index }) => taken[index]),
      ({ index }) => choices.extras[index]!.day,
    ),
  }
}
