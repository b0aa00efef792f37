/*
 * Checks when an order's buttons include payment, and how the seconds left become a deadline.
 */
import { expect, it } from 'vitest'
import { orderButtons, payUntilOf } from './order-frame'

it.each([
  ['a sum', '12.50', 2],
  ['an unknown sum', undefined, 2],
  ['0', '0.00', 1],
])('offers to pay %s, but not 0', (_, due, count) => {
  expect(orderButtons({ pay: () => {}, cancel: () => {} }, () => true, { due })).toHaveLength(count)
})

it('counts the time to pay from the answer; once it is over, the deadline is long past', () => {
  const answered = 1_800_000_000_000
  // 90 seconds become 91, as one is added for the rounding; 0 and -5 both end a minute before the
  // answer.
  const left = ['90', 0, '-5', undefined].map(remaining_time => payUntilOf({ answered, remaining_time }))
  expect(left.map(end => end && (end - answered) / 1000)).toEqual([91, -60, -60, undefined])
})
