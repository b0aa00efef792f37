import { isLongEnough, rentalDays, type Moment } from '@/car-rental/period/rental-days'
import { readDay, dayText } from '@/service/days'
import { rentalPlaceOf, type RentalPlace } from './places'
import type { Words } from '../words'
import { rentalReasons } from './words'

/**
 * A search for cars. Its code contains all fields and the time of the request, so every quote keeps its own period,
 * driver and currency, whatever is searched for later.
 */
export interface CarSearch {
  code: string
  from: RentalPlace
  to: RentalPlace
  begin: Moment
  end: Moment
  days: number
  /** "30~60", or a number of years. */
  age: string
  nationality: string
  currency: string
  searchedAt: number
}

export interface Wanted {
  from: string
  to: string
  begin: Moment
  end: Moment
  age?: string
  nationality?: string
  currency: string
}

export const defaultAge = '30~60'
/** Milliseconds. */
export const minute = 60_000
const lifetime = 90 * minute

const digits = ({ date, time }: Moment) => `${dayText(readDay(date)!)}${time}`.replace(/\D/g, '')
const momentOf = (text: string): Moment => ({
  date: [text.slice(0, 4), text.slice(4, 6), text.slice(6, 8)].join('-'),
  time: [text.slice(8, 10), text.slice(10)].join(':'),
})

/** The approximate local time at a place, as if it were UTC. */
const clockAt = ({ longitude }: RentalPlace) => Date.now() + longitude * 4 * minute
const hasPassed = ({ date, time }: Moment, place: RentalPlace) => Date.parse(`${date}T${time}Z`) < clockAt(place)

/** The search's code, or why the search is refused. */
export const beginSearch = (wanted: Wanted): { code: string } | { refused: Words } => {
  const { from, to, begin, end, age = defaultAge, nationality = 'CN', currency } = wanted
  const place = rentalPlaceOf(from)
  if (!place || !rentalPlaceOf(to)) return { refused: rentalReasons.noPlace }
  if (!readDay(begin.date) || !isLongEnough(begin, end)) return { refused: rentalReasons.tooShort }
  if (hasPassed(momentOf(digits(begin)), place)) return { refused: rentalReasons.passed }
  const searchedAt = Math.floor(Date.now() / minute).toString(36)
  return { code: [from, to, digits(begin), digits(end), age, nationality, currency, searchedAt].join('.') }
}

/** Undefined for an invalid code. */
export const searchOf = (code = ''): CarSearch | undefined => {
  const [from, to, begins = '', ends = '', age = '', nationality = '', currency = '', searchedAt = ''] = code.split('.')
  const [first, last] = [rentalPlaceOf(from), rentalPlaceOf(to)]
  if (!first || !last || !searchedAt) return
  const [begin, end] = [momentOf(begins), momentOf(ends)]
  const days = rentalDays(begin, end)
  const driver = { age, nationality, currency }
  return { code, from: first, to: last, begin, end, days, ...driver, searchedAt: parseInt(searchedAt, 36) * minute }
}

export const isExpired = ({ searchedAt }: CarSearch) => Date.now() > searchedAt + lifetime
