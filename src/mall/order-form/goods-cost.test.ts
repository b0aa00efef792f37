import { expect, it } from 'vitest'
import { goodsCost } from './goods-cost'

it.each([
  ['500', '99.90', '10.00', 3, { points: 1500, money: 299.7, shipping: 10, due: 309.7 }],
  [0, 0.1, '0.00', 3, { points: 0, money: 0.3, shipping: 0, due: 0.3 }],
  [1600, '0.00', '0.00', 2, { points: 3200, money: 0, shipping: 0, due: 0 }],
  [1600, '0.00', 8, 2, { points: 3200, money: 0, shipping: 8, due: 8 }],
])('%s points and CNY %s, with CNY %s to send them: %s pieces', (goods_points, goods_price, postage, count, cost) => {
  expect(goodsCost({ goods_points, goods_price, postage }, count)).toEqual(cost)
})
