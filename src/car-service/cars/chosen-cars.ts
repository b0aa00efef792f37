import { hundredths, type Amount } from '@/service/money'
import type { Flag } from '@/service/flags'
import { sameId } from '@/service/id'
import type { ChosenCar } from '../route'

/** The selected cars and their prices. */

/** Keeps the order of selection. A count of 0 removes the car. */
export const withCount = (chosen: ChosenCar[], route_car_id: Flag, route_car_num: number): ChosenCar[] => {
  const isOther = (car: ChosenCar) => !sameId(car.route_car_id, route_car_id)
  if (route_car_num < 1) return chosen.filter(isOther)
  const entry = { route_car_id, route_car_num }
  return chosen.every(isOther) ? [...chosen, entry] : chosen.map(car => (isOther(car) ? car : entry))
}

export const countOf = (chosen: ChosenCar[], id: Flag) =>
  chosen.find(({ route_car_id }) => sameId(route_car_id, id))?.route_car_num ?? 0

/** "Saloon × 2", or only the name for a single car. */
export const carText = (name: string, count: Amount = 1) => (Number(count) > 1 ? `${name} × ${count}` : name)

interface Offered {
  route_car_id: Flag
  car_title: string
  /** For each day. */
  prices: Amount[]
  /** For all days together. Used if the service sends no daily prices. */
  price_sum: Amount
}

const offerOf = (offered: Offered[], { route_car_id }: ChosenCar) =>
  offered.find(other => sameId(other.route_car_id, route_car_id))

/** A day of a trip, with the price of one car of each model. */
export interface DayCost {
  title: string
  cars: { name: string; count: number; price: Amount }[]
}

export const costsOf = (days: string[], offered: Offered[], chosen: ChosenCar[]): DayCost[] =>
  days.map((title, day) => ({
    title,
    cars: chosen.flatMap(wanted => {
      const car = offerOf(offered, wanted)
      return car ? [{ name: car.car_title, count: wanted.route_car_num, price: car.prices[day] ?? '' }] : []
    }),
  }))

/** For one car and all days, in hundredths. */
const priceOf = ({ prices, price_sum }: Offered, days: number) =>
  prices.length < days
    ? hundredths(price_sum)
    : prices.slice(0, days).reduce<number>((sum, price) => sum + hundredths(price), 0)

export const totalOf = (days: number, offered: Offered[], chosen: ChosenCar[]) =>
  chosen.reduce((sum, wanted) => {
    const car = offerOf(offered, wanted)
    return sum + (car ? priceOf(car, days) * wanted.route_car_num : 0)
  }, 0) / 100
