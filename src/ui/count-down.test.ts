import { expect, it } from 'vitest'
import { minutesLeft, timeLeft } from './count-down'

it.each([
  ['a day, an hour, a minute and a second', 90_061, '01', '01:01:01'],
  ['a second less', 90_060.4, '01', '01:01:00'],
  ['more than a hundred days', 101 * 86_400 + 86_399, '101', '23:59:59'],
  ['nothing', 0, '00', '00:00:00'],
  ['the time after', -5, '00', '00:00:00'],
])('counts %s', (_, seconds, days, clock) => expect(timeLeft(seconds * 1000)).toEqual({ days, clock }))

it('counts more than an hour in minutes in the short form', () =>
  expect([6_000_000, 330_000, 0].map(minutesLeft)).toEqual(['100:00', '05:30', '00:00']))
