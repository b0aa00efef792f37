import { expect, it } from 'vitest'
import type { ChosenCar } from '../route'
import { costsOf, totalOf, withCount } from './chosen-cars'

const offered = [
  { route_car_id: '1', car_title: 'Saloon', prices: [299.9, '319.90', 299.9], price_sum: '919.70' },
  { route_car_id: '2', car_title: 'Van', prices: [400, 400, 400], price_sum: 1200 },
]
const days = ['Bay', 'Old town', 'Airport']
const choose = (...steps: [id: string, count: number][]) =>
  steps.reduce<ChosenCar[]>((chosen, [id, count]) => withCount(chosen, id, count), [])

it('adds up the price of each day to the cent', () => {
  const costs = costsOf(days, offered, choose(['1', 2]))
  expect(costs.map(({ cars }) => cars[0])).toMatchObject([{ price: 299.9 }, { price: '319.90' }, { price: 299.9 }])
  expect(totalOf(3, offered, choose(['1', 2]))).toBe(1839.4)
  const withoutDailyPrices = offered.map(car => ({ ...car, prices: [] }))
  expect(totalOf(3, withoutDailyPrices, choose(['1', 2]))).toBe(1839.4)
})

it('keeps the order in which cars were selected, and removes those with a count of 0', () => {
  expect(choose(['2', 1], ['1', 1], ['2', 3])).toEqual([
    { route_car_id: '2', route_car_num: 3 },
    { route_car_id: '1', route_car_num: 1 },
  ])
  const left = choose(['2', 1], ['1', 2], ['2', 0])
  expect([left, totalOf(1, offered, left)]).toEqual([[{ route_car_id: '1', route_car_num: 2 }], 599.8])
})
