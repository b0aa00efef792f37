import { stored } from '@/phone/storage'
import type { RentalPeriod } from '../period/chosen-period'
import type { RentalPlace } from '../places/rental-place'

export interface RentalSearch {
  pickUp?: RentalPlace
  dropOff?: RentalPlace
  period: RentalPeriod
  /** A number, or the text for most people. */
  age: number | string
  /** A country's code. */
  nationality: string
}
export type WholeSearch = Required<RentalSearch>

export const isWhole = (search: RentalSearch): search is WholeSearch =>
  !!search.pickUp && !!search.dropOff && !!search.nationality

/** Where the driver of the latest search comes from. */
export const driverCountry = stored<string>('citizen_country_code', 'personal', '')

export const usualAge = '30~60'
const from = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, at) => first + at)
export const driverAges = [...from(18, 29), usualAge, ...from(61, 80)]
