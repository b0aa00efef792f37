import { stored } from '@/phone/storage'
import type { RentalPeriod } from '../period/chosen-period'
import type { RentalPlace } from '../places/rental-place'

export interface RentalSearch {
  pickUp?: RentalPlace
  dropOff?: RentalPlace
  period: RentalPeriod
  /** A number of years, or the default range. */
  age: number | string
  /** Country code. */
  nationality: string
}
export type CompleteSearch = Required<RentalSearch>

export const isComplete = (search: RentalSearch): search is CompleteSearch =>
  !!search.pickUp && !!search.dropOff && !!search.nationality

/** The driver's country in the last search. */
export const driverCountry = stored<string>('citizen_country_code', 'personal', '')

export const defaultAge = '30~60'
const from = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, at) => first + at)
export const driverAges = [...from(18, 29), defaultAge, ...from(61, 80)]
