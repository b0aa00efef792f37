import { addDays, dayText, readDay, today } from '@/service/days'
import { hundredths } from '@/service/money'
import type { Course } from '../../golf/courses'
import type { Hotel } from '../../hotels/hotels'
import { seededRandom } from '../../random.mjs'
import { placeOf, type Place } from '../../places'
import { isWeekend } from '../../priced-days'
import { holidayOf, type Holiday } from '../catalogue'
import { outingsOn, products, type Extra } from './extras'

/** A package for a first day and a number of guests. All amounts are in hundredths of a yuan. */

export interface Stay {
  id: string
  hotel: Hotel
  from: Date
  to: Date
  /** The price of a room for all nights. */
  room: number
}
export interface Round {
  id: string
  course: Course
  day: Date
  times: string[]
}
/** Booked for all guests or none. */
export interface Optional extends Extra {
  id: string
  taken: boolean
}
export interface Party {
  holiday: Holiday
  day: Date
  people: number
  minRooms: number
  stays: Stay[]
  rounds: Round[]
  products: Optional[]
  towns: { place: Place; outings: Optional[] }[]
  /** With the minimum number of rooms and the services selected by default. */
  price: number
}

export const packageOf = (id: string) => {
  const holiday = holidayOf(id)
  return holiday?.kind === 'BALL_AND_HOTEL' ? holiday : undefined
}

/** A price factor, of which only ratios between days matter. */
const demand = ({ seasons }: Holiday, day: Date) => (1 + seasons[day.getMonth()]!) * (isWeekend(day) ? 1.1 : 1)

/** Two in five of the coming days; none for packages priced on request. */
const startingDays = ({ id, price }: Holiday) =>
  price
    ? Array.from({ length: 60 }, (_, ahead) => addDays(today(), ahead + 4)).filter(
        day => (day.getDate() * 3 + id) % 5 < 2,
      )
    : []

/** Per person in a double room. On the cheapest of the coming days, it equals `holiday.price`. */
const shareOn = (holiday: Holiday, day: Date) => {
  const lowest = Math.min(...startingDays(holiday).map(other => demand(holiday, other)))
  return Math.max(holiday.price, Math.round((holiday.price * demand(holiday, day)) / lowest / 10) * 10)
}
export const departures = (holiday: Holiday) =>
  startingDays(holiday).map(day => ({ day, price: shareOn(holiday, day) }))

/** A new hotel every three nights. */
const staysOf = ({ id, hotels, nights }: Holiday, day: Date): Stay[] =>
  hotels.map((hotel, index) => {
    const [first, last] = [index * 3, Math.min(nights, index * 3 + 3)]
    return {
      id: `${id}${index + 1}`,
      hotel,
      from: addDays(day, first),
      to: addDays(day, last),
      room: hundredths(hotel.price) * (last - first),
    }
  })

const teeTimes = (seed: string) => {
  const { whole } = seededRandom(seed)
  const first = whole(42, 46)
  return Array.from({ length: 6 }, (_, index) => {
    const minutes = (first + index * 2) * 10
    return `${String(Math.trunc(minutes / 60)).padStart(2, '0')}:${String(minutes % 60).padStart(2, '0')}`
  })
}

const roundsOf = ({ id, courses, nights }: Holiday, day: Date): Round[] =>
  courses.map((course, index) => {
    const played = addDays(day, Math.min(index + 1, nights))
    return { id: `${id}${index + 1}`, course, day: played, times: teeTimes(`${id} ${index} ${dayText(played)}`) }
  })

const townsOf = ({ id, place, courses }: Holiday) =>
  [...new Set([place.id, ...courses.map(({ town }) => town.id)])].slice(0, 3).map((town, position) => {
    const there = placeOf(town)!
    return {
      place: there,
      outings: outingsOn(there.towns[0]!.land).map((extra, row) => ({
        ...extra,
        id: `${id}${position}${row}`,
        taken: false,
      })),
    }
  })

export const partyOf = (holiday: Holiday, day: Date, people: number): Party => {
  const minRooms = Math.ceil(people / 2)
  const stays = staysOf(holiday, day)
  const offered = products.map((extra, index) => ({ ...extra, id: `${holiday.id}${index + 1}`, taken: !index }))
  const singleGuests = minRooms * 2 - people
  const price =
    hundredths(shareOn(holiday, day)) * people +
    singleGuests * stays.reduce((sum, { room }) => sum + Math.round(room / 2), 0) +
    offered.filter(({ taken }) => taken).reduce((sum, extra) => sum + hundredths(extra.price) * people, 0)
  return {
    holiday,
    day,
    people,
    minRooms,
    stays,
    rounds: roundsOf(holiday, day),
    products: offered,
    towns: townsOf(holiday),
    price,
  }
}

/** Undefined for a day or number of guests that can't be booked. */
export const requestedParty = (holiday: Holiday, date: string, num: string) => {
  const [day, people] = [readDay(date), Number(num)]
  if (!day || day < today() || day > addDays(today(), 720) || !holiday.price) return
  return Number.isInteger(people) && people >= 1 && people <= 99 ? partyOf(holiday, day, people) : undefined
}
