import type { HolidayKind } from '@/travel/pages'
import { courses, type Course } from '../golf/courses'
import { priceOn, seasonsOf } from '../golf/prices'
import { hotelsIn, type Hotel } from '../hotels/hotels'
import { convert } from '../money'
import type { PictureName } from '../pictures/address'
import { placeOf, type Place, type Town } from '../places'
import { distanceBetween } from '../places/distance'
import type { Words } from '../words'
import * as byRule from './by-rule'
import * as examples from './examples'
import type { Told, ToldSale } from './examples'
import * as inTheSnow from './in-the-snow'

export interface Holiday {
  /** No two have the same, of whatever kind. */
  id: number
  kind: HolidayKind
  name: Words
  subtitle: Words
  /** A town; it knows its region and its country. */
  place: Place
  nights: number
  /** One for each round, in the order in which they are played. */
  courses: Course[]
  /** In the order in which they are stayed at; none where there are no nights. */
  hotels: Hotel[]
  picture: PictureName
  /** With the one that lists show. */
  pictures: PictureName[]
  /** For one of two people who share a room, on an ordinary day. 0 for what has a price on request only. */
  price: number
  currency: 'CNY'
  /** By month from January, as a share of the ordinary price. */
  seasons: number[]
}

export interface FlashSale extends Holiday {
  priceBefore: number
  /** How long each sale lasts. */
  hours: number
}

const nearestCourses = (town: Town, country: Place['country'], rounds: number) => {
  const near = courses
    .filter(course => course.country === country)
    .map(course => ({ course, metres: distanceBetween(town, course.town) }))
    .sort((one, other) => one.metres - other.metres)
  return Array.from({ length: rounds }, (_, round) => near[round % near.length]!.course)
}

/** Somewhere else after every third night. */
const hotelsFor = ({ id, town, nights }: Told) => {
  const there = hotelsIn(town)
  return Array.from({ length: Math.ceil(nights / 3) }, (_, stay) => there[(id + stay) % there.length]!)
}

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)
const ordinaryDay = new Date(2026, 3, 14)
const greenFee = (course: Course) => convert(priceOn(course, ordinaryDay)(1), course.country.currency, 'CNY')
const guideADay = 240

/** What prices that want to look small stay below the round number by. */
const lessThanRound = [20, 12, 1]

const ordinaryPrice = ({ id, nights, rounds }: Told, played: Course[], hotels: Hotel[]) => {
  const room = hotels.length ? (nights * sum(hotels.map(({ price }) => price))) / hotels.length / 2 : 0
  const cost = room + sum(played.map(greenFee)) + (rounds ? 0 : (nights + 1) * guideADay)
  return Math.ceil(cost / 100) * 100 - lessThanRound[id % 3]!
}

const build = (kind: HolidayKind, told: Told): Holiday => {
  const place = placeOf(told.town)!
  const town = place.towns[0]!
  const [played, hotels] = [nearestCourses(town, place.country, told.rounds), hotelsFor(told)]
  return {
    id: told.id,
    kind,
    name: told.name,
    subtitle: told.subtitle,
    place,
    nights: told.nights,
    courses: played,
    hotels,
    picture: told.picture,
    pictures: [
      told.picture,
      ...played.map(({ cover, town: { land } }) => `golf-${land}-${cover}` as const),
      ...hotels.flatMap(({ id }) => [`hotel-${id}`, `room-${id}`] as const),
      `food-${told.id}`,
      `town-${told.id}`,
    ],
    price: told.price ?? ordinaryPrice(told, played, hotels),
    currency: 'CNY',
    seasons: seasonsOf(town),
  }
}

/** Those that other pages show come first. */
export const golfPackages = [...examples.golfPackages, ...byRule.golfPackages].map(told =>
  build('BALL_AND_HOTEL', told),
)
export const plainPackages = [...examples.plainPackages, ...byRule.plainPackages].map(told => build('TRAVEL', told))
const buildSale = (told: ToldSale): FlashSale => {
  const sale = build('LIMIT_COMBO', told)
  const { hours, priceBefore = Math.round(sale.price * 0.14) * 10 } = told
  return { ...sale, hours, priceBefore }
}
export const flashSales = [...examples.sales, ...byRule.sales].map(buildSale)

export const skiPackages = inTheSnow.skiPackages.map(told => build('TRAVEL', told))
export const skiSales = inTheSnow.skiSales.map(buildSale)

export const holidays: Holiday[] = [...golfPackages, ...plainPackages, ...flashSales, ...skiPackages, ...skiSales]

const byId = new Map(holidays.map(holiday => [holiday.id, holiday]))
export const holidayOf = (id: number | string) => byId.get(Number(id))

/** What people read from a brochure, and search for. */
export const numberOf = ({ kind, id }: Holiday) => `${kind === 'TRAVEL' ? 'TR' : 'GH'}${String(id).padStart(6, '0')}`

/** Counts down by the clock, and begins anew when the sale is over. */
export const secondsLeft = ({ id, hours }: FlashSale) => {
  const length = hours * 3600
  return length - ((Math.floor(Date.now() / 1000) + id * 4321) % length)
}
