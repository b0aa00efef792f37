import { hundredths, type Amount } from '@/service/money'
import type { Flag } from '@/service/flags'
import type { ChosenCar } from '../route'

/** How many cars of which kind, and what they come to. */

/** In the order in which they were first chosen. None of a kind takes it out. */
export const withCount = (chosen: ChosenCar[], route_car_id: Flag, route_car_num: number): ChosenCar[] => {
  const isOther = (car: ChosenCar) => car.route_car_id !== route_car_id
  if (route_car_num < 1) return chosen.filter(isOther)
  const entry = { route_car_id, route_car_num }
  return chosen.every(isOther) ? [...chosen, entry] : chosen.map(car => (isOther(car) ? car : entry))
}

export const countOf = (chosen: ChosenCar[], id: Flag) =>
  chosen.find(({ route_car_id }) => route_car_id === id)?.route_car_num ?? 0

/** "Saloon × 2", and a single one by its name alone. */
export const carText = (name: string, count: Amount = 1) => (Number(count) > 1 ? `${name} × ${count}` : name)

interface Offered {
  route_car_id: Flag
  car_title: string
  /** For each day. */
  prices: Amount[]
}

/** A day of a trip, and what its cars cost: one of each. */
export interface DayCost {
  title: string
  cars: { name: string; count: number; price: Amount }[]
}

export const costsOf = (days: string[], offered: Offered[], chosen: ChosenCar[]): DayCost[] =>
  days.map((title, day) => ({
    title,
    cars: chosen.flatMap(({ route_car_id, route_car_num: count }) => {
      const car = offered.find(other => other.route_car_id === route_car_id)
      return car ? [{ name: car.car_title, count, price: car.prices[day] ?? 0 }] : []
    }),
  }))

export const totalOf = (costs: DayCost[]) =>
  costs.flatMap(({ cars }) => cars).reduce((sum, { count, price }) => sum + hundredths(price) * count, 0) / 100
