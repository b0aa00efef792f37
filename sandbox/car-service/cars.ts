import { addDays, daysBetween, today } from '@/service/days'
import type { PictureName } from '../pictures/address'
import { isWeekend } from '../priced-days'
import type { Words } from '../words'
import type { Route } from './routes'

/** A car model with a driver. */
export interface Car {
  id: number
  name: Words
  people: number
  luggage: number
  /** Relative to the price of the smallest car. */
  priceFactor: number
  pictures: PictureName[]
}

const [saloon, ...larger]: [Car, ...Car[]] = [
  {
    id: 1,
    name: ['Saloon', '舒适五座轿车', 'Limousine', 'セダン', '세단'],
    people: 3,
    luggage: 2,
    priceFactor: 1,
    pictures: ['car-1', 'car-32', 'car-34'],
  },
  {
    id: 2,
    name: ['Business van', '商务七座车', 'Siebensitzer', 'ビジネスバン', '비즈니스 밴'],
    people: 6,
    luggage: 5,
    priceFactor: 1.35,
    pictures: ['car-15', 'car-21'],
  },
  {
    id: 3,
    name: [
      'Off-roader with roof rack',
      '越野车（带车顶行李架）',
      'Geländewagen mit Dachträger',
      'SUV（ルーフラック付き）',
      '루프랙 장착 SUV',
    ],
    people: 4,
    luggage: 4,
    priceFactor: 1.2,
    pictures: ['car-5', 'car-12', 'car-16'],
  },
  {
    id: 4,
    name: ['Executive saloon', '豪华轿车', 'Oberklasse-Limousine', '高級セダン', '고급 세단'],
    people: 3,
    luggage: 3,
    priceFactor: 1.9,
    pictures: ['car-19', 'car-35'],
  },
  {
    id: 5,
    name: ['Minibus', '十二座中巴车', 'Kleinbus', 'マイクロバス', '미니버스'],
    people: 12,
    luggage: 12,
    priceFactor: 2.1,
    pictures: ['car-18', 'car-29'],
  },
]

/** Prices are known this many days ahead. */
const daysPriced = 365
const dayNumber = (day: Date) => daysBetween(new Date(2024, 0, 1), day)

/** Some days are fully booked. */
export const isAvailable = ({ id }: Route, day: Date) => {
  const ahead = daysBetween(today(), day)
  return ahead >= 0 && ahead < daysPriced && (dayNumber(day) + id) % 17 !== 0
}

/** The smallest car is always available, the others only on some routes and days. */
export const carsOn = (route: Route, day: Date) =>
  isAvailable(route, day)
    ? [saloon, ...larger.filter(({ id }) => (route.id + id) % 4 && (dayNumber(day) + route.id + id * 3) % 13)]
    : []

/** For one car on one day, in CNY. */
export const priceOf = ({ price }: Route, { priceFactor }: Car, day: Date) =>
  (Math.round(price * priceFactor * (isWeekend(day) ? 1.1 : 1)) * 10 - 1) / 10

/** The price of the smallest car. Undefined if the route is not available. */
export const lowestPrice = (route: Route, day: Date) =>
  isAvailable(route, day) ? priceOf(route, saloon, day) : undefined

/** Today, or tomorrow if the route is fully booked. */
export const nextAvailableDay = (route: Route) =>
  [0, 1].map(ahead => addDays(today(), ahead)).find(day => isAvailable(route, day))!
