import { expect, it } from 'vitest'
import { textScale } from './text-size'

it('scales text from the default to twice its size', () => {
  expect([14, 17, 23, 53].map(size => textScale(size).toFixed(2))).toEqual(['1.00', '1.00', '1.35', '2.00'])
})
