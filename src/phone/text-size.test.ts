import { expect, it } from 'vitest'
import { limitScale } from './text-size'

it('scales text from the default to twice its size', () => {
  expect([0.85, 1, 1.35, 3].map(limitScale)).toEqual([1, 1, 1.35, 2])
})
