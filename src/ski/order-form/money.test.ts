import { expect, it } from 'vitest'
import { pointSteps, ticketMoney } from './money'

it.each([
  [259.9, { count: 1, coupon: '', points: 0 }, 259.9],
  [259.9, { count: 3, coupon: 50, points: 2000 }, 709.7],
  ['259.9', { count: 4, coupon: '50', points: 2000 }, 969.6],
  [199.9, { count: 3, coupon: 50, points: 2000 }, 529.7],
  [100, { count: 1, coupon: 300, points: 0 }, 0],
  [100, { count: 1, coupon: 95, points: 1000 }, 0],
])('%s each, with %j, comes to %s', (price, reductions, due) => {
  const money = ticketMoney(price, reductions)
  expect(money.due).toBe(due)
  expect(Math.round((money.total - money.coupon - money.points) * 100) / 100).toBe(due)
})

it('offers points in steps, up to what the member has and what the order costs', () => {
  expect(pointSteps(2500, 500)).toEqual([1000, 2000])
  expect(pointSteps('13450', 15)).toEqual([1000, 2000])
  expect([pointSteps(999, 500), pointSteps(5000, 0), pointSteps(undefined, 500)]).toEqual([[], [], []])
})
