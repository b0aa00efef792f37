/*
 * Tests how day ranges are read, tapped and shown, with the date frozen at 10 March 2027.
 * `readRange` and `initialRange` turn input into ranges, `useRange` changes them tap by tap, and
 * `rangeLook` describes single days of the result. Ranges are compared as text.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { addDays, daysBetween, readDay, unpaddedDay } from '@/service/days'
import { initialRange, readRange, type DayRange } from './day-range'
import { rangeLook, useRange } from './range'

// Mid-afternoon, so a day equal to today must still count as not passed.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2027, 2, 10, 15), toFake: ['Date'] })
})
afterEach(() => {
  vi.useRealTimers()
})

const day = (text: string) => readDay(text)!
const text = (range?: { from: Date; to?: Date }) =>
  range && [unpaddedDay(range.from), ...(range.to ? [unpaddedDay(range.to)] : [])].join(' ')

it('drops ranges that begin before today, and completes those without a valid end', () => {
  const read = (from: unknown, to: unknown, least = 1) => text(readRange(from, to, least))
  expect([
    read('2027-03-09', '2027-3-20'),
    read('2027-3-10', '2027-03-12'),
    read('2027-3-11', '2027-3-11'),
    read('2027-3-11', '2027-3-11', 0),
    read('', '2027-3-11'),
    read('2027-3-31', undefined),
  ]).toEqual([
    undefined,
    '2027-3-10 2027-3-12',
    '2027-3-11 2027-3-12',
    '2027-3-11 2027-3-11',
    undefined,
    '2027-3-31 2027-4-1',
  ])
  // A start in the past discards the given end too: with `least` 0, both ends become today.
  expect([text(initialRange({}, 1)), text(initialRange({ startDate: '2020-1-1', endDate: '2028-1-1' }, 0))]).toEqual([
    '2027-3-10 2027-3-11',
    '2027-3-10 2027-3-10',
  ])
})

// With `least` 1, 15 restarts the complete range, the second 15 is 0 days on and 12 is -3, so each
// becomes the first day; 14 is 2 days on and completes it. With `least` 0, the second 12 already
// completes 12 to 12.
it.each([
  [1, ['15', '15', '12', '14', '20'], ['15', '15', '12', '12 14', '20']],
  [0, ['15', '12', '12', '20', '22'], ['15', '12', '12 12', '20', '20 22']],
])('with at least %s days between its ends, taps make a range', (least, taps, ranges) => {
  const begin = { from: day('2027-3-10'), to: day('2027-3-11') }
  const range = useRange(begin, { least, end: day('2028-3-10') })
  const seen = taps.map(date => {
    range.tap(day(`2027-3-${date}`))
    return text(range.chosen)!.replaceAll('2027-3-', '')
  })
  expect(seen).toEqual(ranges)
})

it('is incomplete while its last day is beyond the calendar', () => {
  const begin = { from: day('2028-3-1'), to: day('2028-4-1') }
  const range = useRange(begin, { least: 1, end: day('2028-3-10') })
  // `complete` is withheld, but the look is built from `chosen`, whose end on 1 April still puts
  // 10 March in between.
  expect([range.complete, rangeLook(range.chosen, '')(day('2028-3-10')).part]).toEqual([undefined, 'between'])
  // The unreachable end is dropped and the first day kept, so this tap completes the range instead
  // of restarting it.
  range.tap(day('2028-3-5'))
  expect(text(range.complete)).toBe('2028-3-1 2028-3-5')
})

it('counts days correctly when the clocks change', () => {
  vi.stubEnv('TZ', 'Europe/Berlin')
  const [saturday, monday] = [new Date(2027, 2, 27), new Date(2027, 2, 29)]
  // Summer time begins on 28 March, so two days last 47 hours; rounding down whole 24-hour spans
  // would give 1. The October pair lasts 49 hours.
  expect([(+monday - +saturday) / 3_600_000, daysBetween(saturday, monday)]).toEqual([47, 2])
  expect(daysBetween(new Date(2027, 9, 30), addDays(new Date(2027, 9, 30), 2))).toBe(2)
  vi.unstubAllEnvs()
})

it('shows its ends, the days between, and its length above the last day', () => {
  const shown = (range: DayRange, ...dates: string[]) =>
    dates.map(date => {
      const { chosen, part, notes, label } = rangeLook(range, '2 nights', ['in', 'out'])(day(date))
      return [chosen, part, notes![0], label]
    })
  const range = { from: day('2027-3-12'), to: day('2027-3-14') }
  expect(shown(range, '2027-3-11', '2027-3-12', '2027-3-13', '2027-3-14')).toEqual([
    [false, undefined, '', undefined],
    [true, 'from', 'in', undefined],
    [false, 'between', '', undefined],
    [true, 'to', 'out', '2 nights'],
  ])
})
