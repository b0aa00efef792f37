import { chosenPeriod, type RentalPeriod } from '../period/chosen-period'
import type { PackageBase } from './service'

/** The periods of searches by their identifiers: packages do not always tell theirs. After a restart the latest one serves. */
const periods = new Map<string, RentalPeriod>()

export const notePeriod = (clid: string, period: RentalPeriod) => {
  periods.set(clid, period)
}

/** When the car of a package is taken, and when it is left. */
export const momentsOf = ({ pickup, dropoff }: PackageBase['travel'], clid: string) => {
  const { startDate, startTime, endDate, endTime } = periods.get(clid) ?? (chosenPeriod.get() || {})
  const join = (date = '', time = '') => [date, time].filter(Boolean).join(' ')
  return {
    pickUp: pickup?.dateTime || join(startDate, startTime),
    dropOff: dropoff?.dateTime || join(endDate, endTime),
  }
}
