/*
 * Creates two sample car orders and supplies the days that test forms use. The days are picked
 * first, because they decide which cars are free; the resulting ride then gives both the price and
 * the order's answers.
 */
import { addDays, today } from '@/service/days'
import { keepSample, type Sample } from '../../booking/listed'
import { carsFor, totalOf, type Ride, type RideDay } from '../ride'
import { isAvailable } from '../cars'
import { routesIn } from '../routes'
import { rideAnswers } from './row'

const sanya = 310

/** An available route in Sanya for each day. */
export const daysFrom = (ahead: number, count: number): RideDay[] =>
  Array.from({ length: count }, (_, index) => {
    const day = addDays(today(), ahead + index)
    const available = routesIn(sanya).filter(route => isAvailable(route, day))
    // Rotates through the routes of that day: with the same three available, days 0 to 3 get
    // routes 0, 1, 2, 0. At least one has to be available.
    return { day, route: available[index % available.length]! }
  })

/**
 * `days` is the span from the first to the last day, so a one-day ride passes 0.
 */
const keepRide = (sample: Pick<Sample, 'stage' | 'in' | 'at' | 'made'>, count: number, cars: number) => {
  const days = daysFrom(sample.in, count)
  const ride: Ride = { days, cars: [{ car: carsFor(days).at(-1)!, count: cars }] }
  keepSample(
    { vertical: 'car', days: count - 1, price: totalOf(ride), ...sample },
    rideAnswers(ride, { address: 'Phoenix Airport, arrivals', name: 'Lin Yue', phone: '13800000001', message: '' }),
  )
}

export const makeCarSamples = () => {
  keepRide({ stage: 'unpaid', in: 12, at: 14, made: 1 }, 1, 1)
  keepRide({ stage: 'ready', in: 15, at: 9, made: 80 }, 2, 2)
}
