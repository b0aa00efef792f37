import { addDays, readDay } from '@/service/days'
import { hundredths } from '@/service/money'
import type { CustomisedPackage } from '@/travel/golf-package/service'
import type { Arrived } from '../../commands'
import type { Optional, Party } from './party'

/** What somebody made of a package. */
export interface Customised {
  party: Party
  /** By the place of their hotel. */
  rooms: number[]
  /** By the place of their round. */
  times: string[]
  extras: { extra: Optional; day?: Date }[]
  price: number
}

/** As it is offered. */
export const asOffered = (party: Party): Customised => ({
  party,
  rooms: party.stays.map(() => party.minRooms),
  times: party.rounds.map(({ times }) => times[0]!),
  extras: party.products.filter(({ taken }) => taken).map(extra => ({ extra })),
  price: party.price,
})

const listOf = (places: unknown): string[] => (Array.isArray(places) ? places.map(String) : [])
/** A service that was left alone has no place. */
const byPlace = (places: unknown) => (places || {}) as Record<string, string | undefined>

export const costOfRooms = ({ minRooms }: Party, room: number, count: number) => (count - minRooms) * room
const worth = ({ people }: Party, { price }: Optional) => hundredths(price) * people

const priceOf = (party: Party, { rooms, extras }: Pick<Customised, 'rooms' | 'extras'>) =>
  party.price +
  party.stays.reduce((sum, { room }, place) => sum + costOfRooms(party, room, rooms[place]!), 0) +
  extras.reduce((sum, { extra }) => sum + worth(party, extra), 0) -
  party.products.filter(({ taken }) => taken).reduce((sum, extra) => sum + worth(party, extra), 0)

const isOffered = (ids: Record<string, string | undefined>, offered: { id: string }[]) =>
  Object.entries(ids).every(([place, id]) => offered[Number(place)]?.id === id)
const isSame = (ids: string[], offered: { id: string }[]) =>
  ids.length === offered.length && offered.every(({ id }, place) => id === ids[place])

type Fault = 'price' | 'rooms' | 'teeTimes' | 'services' | 'days'

/** Takes only what is on offer, and what it costs by the package's own prices. */
export const customise = (party: Party, sent: Arrived<CustomisedPackage>): Customised | Fault => {
  const outings = party.towns.flatMap(town => town.outings)
  const rooms = listOf(sent.hotel_num).map(Number)
  const times = listOf(sent.course_time)
  const numbers = [
    ...party.products.map((_, place) => Number(byPlace(sent.product_num)[place] ?? 0)),
    ...outings.map((_, place) => Number(byPlace(sent.city_num)[place] ?? 0)),
  ]
  const days = outings.map((_, place) => readDay(byPlace(sent.city_date)[place]))

  if (!isSame(listOf(sent.hotel), party.stays)) return 'rooms'
  if (!rooms.every(count => Number.isInteger(count) && count >= party.minRooms && count <= party.people)) return 'rooms'
  if (!isSame(listOf(sent.course), party.rounds)) return 'teeTimes'
  if (!party.rounds.every((round, place) => round.times.includes(times[place]!))) return 'teeTimes'
  if (!isOffered(byPlace(sent.product), party.products) || !isOffered(byPlace(sent.city), outings)) return 'services'
  if (!numbers.every(number => number === 0 || number === party.people)) return 'services'

  const last = addDays(party.day, party.holiday.nights)
  const taken = [...party.products, ...outings].flatMap((extra, place) =>
    numbers[place] ? [{ extra, day: days[place - party.products.length] }] : [],
  )
  const isDated = ({ extra, day }: (typeof taken)[number]) =>
    party.products.includes(extra) || (day && day >= party.day && day <= last)
  if (!taken.every(isDated)) return 'days'
  const price = priceOf(party, { rooms, extras: taken })
  return hundredths(sent.total_price) === price ? { party, rooms, times, extras: taken, price } : 'price'
}
