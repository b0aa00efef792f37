import { expect, it } from 'vitest'
import { compareVersions } from './versions'

it.each([
  ['6.10.0', '6.4.2', 1],
  ['6.4.2', '6.4.2', 0],
  ['6.4', '6.4.0', 0],
  ['5.9.9', '6.0.0', -1],
  ['', '6.4.2', -1],
])('compares %s with %s by their numbers', (one, other, order) => {
  expect(Math.sign(compareVersions(one, other))).toBe(order)
})
