/*
 * Checks when a plain package order can be cancelled or paid.
 */
import { expect, it } from 'vitest'
import type { TripOrder } from '../service'
import { can } from './ordered-trip'

// '0.00' is a non-empty text, so the amount must be read as a number to rule out paying.
it.each([
  ['1', 800, 'cancel pay'],
  ['2', 0, 'cancel'],
  ['3', '2360.00', 'cancel pay'],
  ['3', '0.00', 'cancel'],
  ['5', 0, 'cancel'],
  ['7', 0, ''],
  ['8', 800, ''],
  ['a new one', 800, 'cancel'],
])('in state %s, with %s due, the user can: %s', (order_status, due_amount, actions) => {
  // The cast suffices because `can` reads just these two fields.
  const order = { order_status, due_amount } as TripOrder
  expect((['cancel', 'pay'] as const).filter(action => can(order, action)).join(' ')).toBe(actions)
})
