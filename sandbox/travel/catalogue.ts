/*
 * Builds full holidays from short drafts by adding courses, hotels, pictures, seasons and, where
 * the draft has none, a price. This happens once, when the module loads, and the resulting lists
 * and the index by ID are then shared by all callers. Sales take a second step that adds their
 * duration and former price. The ID of a draft also selects its hotels and the ending of a
 * calculated price, so a new ID changes more than the address.
 */
import type { HolidayKind } from '@/travel/pages'
import { courses, type Course } from '../golf/courses'
import { priceOn, seasonsOf } from '../golf/prices'
import { hotelsIn, type Hotel } from '../hotels/hotels'
import { convert } from '../money'
import type { PictureName } from '../pictures/address'
import { placeOf, type Place, type Town } from '../places'
import { distanceBetween } from '../places/distance'
import type { Words } from '../words'
import * as generated from './generated'
import * as examples from './examples'
import type { HolidayDraft, SaleDraft } from './examples'
import * as skiHolidays from './ski-holidays'

export interface Holiday {
  /** Unique across all kinds. */
  id: number
  kind: HolidayKind
  name: Words
  subtitle: Words
  /** A town. */
  place: Place
  nights: number
  /** One per round, in order. */
  courses: Course[]
  /** In order; empty without nights. */
  hotels: Hotel[]
  picture: PictureName
  /** Includes `picture`. */
  pictures: PictureName[]
  /** Per person in a double room, on an ordinary day. 0 if priced on request. */
  price: number
  currency: 'CNY'
  /** Price factors by month, from January. */
  seasons: number[]
}

export interface FlashSale extends Holiday {
  priceBefore: number
  /** Duration of the sale. */
  hours: number
}

const nearestCourses = (town: Town, country: Place['country'], rounds: number) => {
  const near = courses
    .filter(course => course.country === country)
    .map(course => ({ course, metres: distanceBetween(town, course.town) }))
    .sort((one, other) => one.metres - other.metres)
  // Starts again at the nearest course when there are more rounds than courses: four rounds on
  // three courses give 0, 1, 2, 0. With at least one round, the country needs a course, or this
  // throws.
  return Array.from({ length: rounds }, (_, round) => near[round % near.length]!.course)
}

/** A new hotel every three nights. */
const hotelsFor = ({ id, town, nights }: HolidayDraft) => {
  // The ID decides where the hotels start: ID 7 with five nights and four hotels has two stays, at
  // positions 3 and 0. A draft with nights needs a town with hotels.
  const there = hotelsIn(town)
  return Array.from({ length: Math.ceil(nights / 3) }, (_, stay) => there[(id + stay) % there.length]!)
}

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)
/**
 * Months count from 0, so this is 14 April, a Tuesday. A fixed day keeps prices independent of the
 * date on which the sandbox runs.
 */
const ordinaryDay = new Date(2026, 3, 14)
const greenFee = (course: Course) => convert(priceOn(course, ordinaryDay)(1), course.country.currency, 'CNY')
const guidePerDay = 240

/** Makes prices like 1,980 or 1,999. */
const lessThanRound = [20, 12, 1]

const ordinaryPrice = ({ id, nights, rounds }: HolidayDraft, played: Course[], hotels: Hotel[]) => {
  // The nights at the average hotel price, halved because two people share the room. Without
  // hotels, the division would give NaN.
  const room = hotels.length ? (nights * sum(hotels.map(({ price }) => price))) / hotels.length / 2 : 0
  // Holidays without golf pay for a guide instead, on one day more than there are nights. Four
  // nights in hotels at 610 and 800 cost 1410, plus 1200 for the guide: 2610, which becomes 2680
  // if the ID is divisible by 3.
  const cost = room + sum(played.map(greenFee)) + (rounds ? 0 : (nights + 1) * guidePerDay)
  return Math.ceil(cost / 100) * 100 - lessThanRound[id % 3]!
}

const build = (kind: HolidayKind, draft: HolidayDraft): Holiday => {
  // An unknown town in a draft throws here, while the module loads.
  const place = placeOf(draft.town)!
  const town = place.towns[0]!
  const [played, hotels] = [nearestCourses(town, place.country, draft.rounds), hotelsFor(draft)]
  return {
    id: draft.id,
    kind,
    name: draft.name,
    subtitle: draft.subtitle,
    place,
    nights: draft.nights,
    courses: played,
    hotels,
    picture: draft.picture,
    pictures: [
      draft.picture,
      ...played.map(({ cover, town: { land } }) => `golf-${land}-${cover}` as const),
      ...hotels.flatMap(({ id }) => [`hotel-${id}`, `room-${id}`] as const),
      `food-${draft.id}`,
      `town-${draft.id}`,
    ],
    price: draft.price ?? ordinaryPrice(draft, played, hotels),
    currency: 'CNY',
    seasons: seasonsOf(town),
  }
}

/** The examples come first, since other pages show them. */
export const golfPackages = [...examples.golfPackages, ...generated.golfPackages].map(draft =>
  build('BALL_AND_HOTEL', draft),
)
export const plainPackages = [...examples.plainPackages, ...generated.plainPackages].map(draft =>
  build('TRAVEL', draft),
)
const buildSale = (draft: SaleDraft): FlashSale => {
  const sale = build('LIMIT_COMBO', draft)
  // The default is about 1.4 times the price, in whole tens: 1980 gives 2770.
  const { hours, priceBefore = Math.round(sale.price * 0.14) * 10 } = draft
  return { ...sale, hours, priceBefore }
}
export const flashSales = [...examples.sales, ...generated.sales].map(buildSale)

/**
 * These have the same kind as `plainPackages`, so the kind alone doesn't tell them apart.
 */
export const skiPackages = skiHolidays.skiPackages.map(draft => build('TRAVEL', draft))
export const skiSales = skiHolidays.skiSales.map(buildSale)

/**
 * `holidayOf` only finds what is listed here, so a new list has to be added.
 */
export const holidays: Holiday[] = [...golfPackages, ...plainPackages, ...flashSales, ...skiPackages, ...skiSales]

const byId = new Map(holidays.map(holiday => [holiday.id, holiday]))
export const holidayOf = (id: number | string) => byId.get(Number(id))

/** The product number that users see and search for. */
export const numberOf = ({ kind, id }: Holiday) => `${kind === 'TRAVEL' ? 'TR' : 'GH'}${String(id).padStart(6, '0')}`

/** Restarts when the sale is over. */
export const secondsLeft = ({ id, hours }: FlashSale) => {
  // The ID shifts the end, so that sales of equal length don't all end together. For one hour and
  // ID 5, the shift is 21,605 seconds, 5 more than six full rounds, which leaves 3595 at a full
  // hour. The result is never 0.
  const length = hours * 3600
  return length - ((Math.floor(Date.now() / 1000) + id * 4321) % length)
}
