/*
 * Parses the requested days and cars into a `Ride` and prices it. `readDays` comes first, as
 * `readCars` needs its days. Both return undefined for the whole request when one entry fails, so
 * no partial ride gets through. Totals are summed in hundredths and divided by 100 at the end, to
 * keep fractions from drifting.
 */
import type { ChosenCar, DayChoice, Trip } from '@/car-service/route'
import { addDays, dayText, readDay, today } from '@/service/days'
import { hundredths } from '@/service/money'
import { carsOn, isAvailable, priceOf, type Car } from './cars'
import { routeOf, type Route } from './routes'

export interface RideDay {
  day: Date
  route: Route
}
export interface Ride {
  days: RideDay[]
  cars: { car: Car; count: number }[]
}

const readChoice = ({ booking_date, route_id }: Partial<DayChoice>, day: Date): RideDay[] => {
  const route = routeOf(route_id ?? '')
  return route && dayText(readDay(booking_date) ?? today()) === dayText(day) && isAvailable(route, day)
    ? [{ day, route }]
    : []
}

/** Undefined if a day is missing, duplicate or without an available route. */
export const readDays = ({ start_date, end_date, date_list }: Trip): RideDay[] | undefined => {
  const first = readDay(start_date)
  if (!first || !Array.isArray(date_list) || !date_list.length) return
  // The position fixes the day: entry 0 must be `start_date`, entry 1 the day after. A gap or a
  // repeated date drops the entry, and the shorter list then fails the length check.
  const days = date_list.flatMap((choice, index) => readChoice(choice ?? {}, addDays(first, index)))
  // Without a readable `end_date` the first day stands in, so only a one-day trip passes.
  const isComplete =
    days.length === date_list.length && dayText(days.at(-1)!.day) === dayText(readDay(end_date) ?? first)
  return isComplete ? days : undefined
}

/** Cars that are available on all days. */
export const carsFor = (days: RideDay[]) =>
  days.map(({ route, day }) => carsOn(route, day)).reduce((common, cars) => common.filter(car => cars.includes(car)))

export const readCars = (days: RideDay[], chosen: ChosenCar[]): Ride['cars'] | undefined => {
  // `carsFor` compares cars by identity, so it relies on `carsOn` returning the same objects for
  // each day.
  const free = carsFor(days)
  const list = Array.isArray(chosen) ? chosen : []
  const cars = list.flatMap(({ route_car_id, route_car_num }) => {
    const [car, count] = [free.find(({ id }) => id === Number(route_car_id)), Number(route_car_num)]
    // Counts are whole numbers from 1 to 100. An entry with 0, 0.5 or 101 is dropped, which fails
    // the request.
    return car && Number.isInteger(count) && count > 0 && count <= 100 ? [{ car, count }] : []
  })
  // A car listed twice gives two entries but a set of size 1, so the request fails.
  const isComplete = cars.length === list.length && new Set(cars.map(({ car }) => car)).size === cars.length
  return isComplete && cars.length ? cars : undefined
}

/** In CNY. */
export const totalOf = ({ days, cars }: Ride) =>
  days
    .flatMap(({ route, day }) => cars.map(({ car, count }) => hundredths(priceOf(route, car, day)) * count))
    .reduce((sum, price) => sum + price, 0) / 100
