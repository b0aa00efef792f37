import { expect, it } from 'vitest'
import { priceFor } from './sums'

it('counts guests and pieces to the hundredth', () => {
  expect([priceFor(3, '99.99'), priceFor(2, '1000.50'), priceFor(3, 19.9), priceFor(3, '0.1')]).toEqual([
    299.97, 2001, 59.7, 0.3,
  ])
})
