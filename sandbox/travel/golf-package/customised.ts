/*
 * Checks what a guest chose against the stored offer and prices it again. `customise` reads the
 * lists sent by the client, compares ids, counts, times and dates with the `Party`, and returns
 * either a `Customised` or the name of the first fault it finds. The price is calculated from the
 * offer; the one sent is only compared with it.
 */
import { addDays, readDay } from '@/service/days'
import { hundredths } from '@/service/money'
import type { CustomisedPackage } from '@/travel/golf-package/service'
import type { Arrived } from '../../commands'
import type { Optional, Party } from './party'

/** A customised package. */
export interface Customised {
  party: Party
  /** In the order of `party.stays`. */
  rooms: number[]
  /** In the order of `party.rounds`. */
  times: string[]
  /**
   * `day` is set for outings and missing for products, which aren't tied to a date.
   */
  extras: { extra: Optional; day?: Date }[]
  price: number
}

/** The package with the default choices. */
export const asOffered = (party: Party): Customised => ({
  party,
  rooms: party.stays.map(() => party.minRooms),
  times: party.rounds.map(({ times }) => times[0]!),
  extras: party.products.filter(({ taken }) => taken).map(extra => ({ extra })),
  price: party.price,
})

const listOf = (values: unknown): string[] => (Array.isArray(values) ? values.map(String) : [])
/** Only contains services that are or were selected. */
const byIndex = (values: unknown) => (values || {}) as Record<string, string | undefined>

export const costOfRooms = ({ minRooms }: Party, room: number, count: number) => (count - minRooms) * room
const costOf = ({ people }: Party, { price }: Optional) => hundredths(price) * people

/**
 * `party.price` already contains the minimum rooms and the default services. So only rooms beyond
 * the minimum are added, and the defaults are taken off again next to the chosen extras: keeping
 * the insurance changes nothing, dropping it for 2 guests saves 2975 × 2 = 5950.
 */
const priceOf = (party: Party, { rooms, extras }: Pick<Customised, 'rooms' | 'extras'>) =>
  party.price +
  party.stays.reduce((sum, { room }, index) => sum + costOfRooms(party, room, rooms[index]!), 0) +
  extras.reduce((sum, { extra }) => sum + costOf(party, extra), 0) -
  party.products.filter(({ taken }) => taken).reduce((sum, extra) => sum + costOf(party, extra), 0)

const isOffered = (ids: Record<string, string | undefined>, offered: { id: string }[]) =>
  Object.entries(ids).every(([index, id]) => offered[Number(index)]?.id === id)
const isSame = (ids: string[], offered: { id: string }[]) =>
  ids.length === offered.length && offered.every(({ id }, index) => id === ids[index])

type Fault = 'price' | 'rooms' | 'teeTimes' | 'services' | 'days'

/** Checks the choices and the price against the offer. */
export const customise = (party: Party, sent: Arrived<CustomisedPackage>): Customised | Fault => {
  // Numbered across towns: with two outings each, the second town's first outing has index 2.
  const outings = party.towns.flatMap(town => town.outings)
  const rooms = listOf(sent.hotel_num).map(Number)
  const times = listOf(sent.course_time)
  const numbers = [
    ...party.products.map((_, index) => Number(byIndex(sent.product_num)[index] ?? 0)),
    ...outings.map((_, index) => Number(byIndex(sent.city_num)[index] ?? 0)),
  ]
  const days = outings.map((_, index) => readDay(byIndex(sent.city_date)[index]))

  // Length and order have to match too, because the room counts are read by position from here on.
  if (!isSame(listOf(sent.hotel), party.stays)) return 'rooms'
  if (!rooms.every(count => Number.isInteger(count) && count >= party.minRooms && count <= party.people)) return 'rooms'
  if (!isSame(listOf(sent.course), party.rounds)) return 'teeTimes'
  if (!party.rounds.every((round, index) => round.times.includes(times[index]!))) return 'teeTimes'
  if (!isOffered(byIndex(sent.product), party.products) || !isOffered(byIndex(sent.city), outings)) return 'services'
  if (!numbers.every(number => number === 0 || number === party.people)) return 'services'

  const last = addDays(party.day, party.holiday.nights)
  // `numbers` lists products first, so outings start at `party.products.length`. For products the
  // index into `days` is negative and gives no day.
  const taken = [...party.products, ...outings].flatMap((extra, index) =>
    numbers[index] ? [{ extra, day: days[index - party.products.length] }] : [],
  )
  // Outings may fall on any day from the first to the day of departure, both included.
  const isDated = ({ extra, day }: (typeof taken)[number]) =>
    party.products.includes(extra) || (day && day >= party.day && day <= last)
  if (!taken.every(isDated)) return 'days'
  const price = priceOf(party, { rooms, extras: taken })
  return hundredths(sent.total_price) === price ? { party, rooms, times, extras: taken, price } : 'price'
}
