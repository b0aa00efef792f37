import { expect, it } from 'vitest'
import { textScale } from './text-size'

it('follows large text up to twice the usual size, and nothing smaller', () => {
  expect([14, 17, 23, 53].map(size => textScale(size).toFixed(2))).toEqual(['1.00', '1.00', '1.35', '2.00'])
})
