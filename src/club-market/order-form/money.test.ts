import { expect, it } from 'vitest'
import { costOf } from './money'

it.each([
  [1100.1, 3, 3300.3],
  ['1100.1', 3, 3300.3],
  [1500, 3, 4500],
  ['368000.00', 1, 368000],
])('%s each, %d of them: %d', (price, quantity, cost) => {
  expect(costOf(price, quantity)).toBe(cost)
})
