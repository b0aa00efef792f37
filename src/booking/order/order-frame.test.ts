import { expect, it } from 'vitest'
import { orderButtons } from './order-frame'

it.each([
  ['a sum', '12.50', 2],
  ['an unknown sum', undefined, 2],
  ['0', '0.00', 1],
])('offers to pay %s, but not 0', (_, due, count) => {
  expect(orderButtons({ pay: () => {}, cancel: () => {} }, () => true, { due })).toHaveLength(count)
})
