import { expect, it } from 'vitest'
import { phoneDigits } from './phone-digits'

it.each([
  ['138 1234 5678', '86', '13812345678'],
  ['+86 138-1234-5678', '86', '13812345678'],
  ['+49 151 2345678', '86', '491512345678'],
  ['8613812345', '86', '8613812345'],
  ['+86 138', '', '86138'],
])('takes "%s" under code "%s" as %s', (typed, phoneCode, digits) => {
  expect(phoneDigits(typed, phoneCode)).toBe(digits)
})
