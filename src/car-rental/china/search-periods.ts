import { chosenPeriod, type RentalPeriod } from '../period/chosen-period'
import type { PackageBase } from './service'

/** Periods by search identifier, since packages don't always include theirs. After a restart, the last chosen period is used. */
const periods = new Map<string, RentalPeriod>()

export const notePeriod = (clid: string, period: RentalPeriod) => {
  periods.set(clid, period)
}

/** Pick-up and return time of a package's car. */
export const momentTexts = ({ pickup, dropoff }: PackageBase['travel'], clid: string) => {
  const { startDate, startTime, endDate, endTime } = periods.get(clid) ?? (chosenPeriod.get() || {})
  const join = (date = '', time = '') => [date, time].filter(Boolean).join(' ')
  return {
    pickUp: pickup?.dateTime || join(startDate, startTime),
    dropOff: dropoff?.dateTime || join(endDate, endTime),
  }
}
