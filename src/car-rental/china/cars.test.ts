/*
 * Checks that `dailyPrice` splits numbers, texts and a missing price into currency and amount.
 */
import { expect, it } from 'vitest'
import { dailyPrice } from './cars'

it.each([
  [151, 'CNY', '151'],
  ['¥1,151.50', 'CNY', '1,151.50'],
  ['USD 21', 'USD', '21'],
  [undefined, 'CNY', ''],
])('reads the daily price %s', (sent, code, amount) => {
  expect(dailyPrice(sent)).toEqual({ code, amount })
})
