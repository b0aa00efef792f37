import { expect, it } from 'vitest'
import { digitsOf } from './verification-code'

it.each([
  ['12 34', '123', '1234'],
  ['1234567', '123456', '123456'],
  ['123456654321', '123456', '654321'],
  ['12654321', '12', '654321'],
  ['Your code is 123456, good for 10 minutes', '', '123456'],
])('%s after %s is %s', (typed, before, digits) => {
  expect(digitsOf(typed, before)).toBe(digits)
})
