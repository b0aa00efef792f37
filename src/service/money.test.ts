import { expect, it } from 'vitest'
import { priceFor } from './money'

it.each([
  [3, 1100.1, 3300.3],
  [3, '1100.1', 3300.3],
  [1, '368,000.00', 368000],
  [3, '99.99', 299.97],
  [3, 19.9, 59.7],
  [3, '0.1', 0.3],
])('%d at %s are %d', (count, each, cost) => {
  expect(priceFor(count, each)).toBe(cost)
})
