import { addDays, today } from '@/service/days'
import { keepSample, type Sample } from '../../booking/listed'
import { carsFor, totalOf, type Ride, type RideDay } from '../ride'
import { isDriven } from '../cars'
import { routesIn } from '../routes'
import { rideOn } from './row'

const sanya = 310

/** The first routes of the town that are driven on these days. */
export const daysFrom = (ahead: number, count: number): RideDay[] =>
  Array.from({ length: count }, (_, place) => {
    const day = addDays(today(), ahead + place)
    const driven = routesIn(sanya).filter(route => isDriven(route, day))
    return { day, route: driven[place % driven.length]! }
  })

const keepRide = (sample: Pick<Sample, 'stage' | 'in' | 'at' | 'made'>, count: number, cars: number) => {
  const days = daysFrom(sample.in, count)
  const ride: Ride = { days, cars: [{ car: carsFor(days).at(-1)!, count: cars }] }
  keepSample(
    { vertical: 'car', days: count - 1, price: totalOf(ride), ...sample },
    rideOn(ride, { address: 'Phoenix Airport, arrivals', name: 'Lin Yue', phone: '13800000001', message: '' }),
  )
}

export const makeCarSamples = () => {
  keepRide({ stage: 'unpaid', in: 12, at: 14, made: 1 }, 1, 1)
  keepRide({ stage: 'ready', in: 15, at: 9, made: 80 }, 2, 2)
}
