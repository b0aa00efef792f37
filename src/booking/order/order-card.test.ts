import { expect, it } from 'vitest'
import { period } from './order-card'

it.each([
  ['2027-03-04', '2027-03-06', '2027-03-04 ~ 03-06'],
  ['2026-12-30', '2027-01-02', '2026-12-30 ~ 2027-01-02'],
  ['2027年3月4日', '2027年3月6日', '2027年3月4日 ~ 3月6日'],
  ['Mar 14', 'Mar 15', 'Mar 14 ~ Mar 15'],
  ['03-04', '03-04', '03-04'],
])('shortens the period from %s to %s only by its year', (from, to, text) => {
  expect(period(from, to)).toBe(text)
})
