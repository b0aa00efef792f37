/*
 * Checks the text of `period`, with its non-breaking space and hyphens turned back into plain ones
 * before comparing.
 */
import { expect, it } from 'vitest'
import { period } from './order-card'

it.each([
  ['2027-03-04', '2027-07-06', '2027-03-04 ~ 2027-07-06'],
  ['2027-03-04', '2027-03-04', '2027-03-04'],
  ['2027-03-04', '', '2027-03-04'],
])('writes both days of a period in full: %s to %s', (from, to, text) => {
  expect(period(from, to)?.replace('\u00a0', ' ').replaceAll('\u2011', '-')).toBe(text)
})
