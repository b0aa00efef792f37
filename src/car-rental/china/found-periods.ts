import type { RentalPeriod } from '../period/chosen-period'
import type { PackageBase } from './service'

/** From when until when each search looked, by its identifier: what it finds does not always say so itself. */
const periods = new Map<string, RentalPeriod>()

export const notePeriod = (clid: string, period: RentalPeriod) => {
  periods.set(clid, period)
}

/** When the car of a package is taken, and when it is left. */
export const momentsOf = ({ pickup, dropoff }: PackageBase['travel'], clid: string) => {
  const { startDate, startTime, endDate, endTime } = periods.get(clid) ?? {}
  const join = (date = '', time = '') => [date, time].filter(Boolean).join(' ')
  return {
    pickUp: pickup?.dateTime || join(startDate, startTime),
    dropOff: dropoff?.dateTime || join(endDate, endTime),
  }
}
