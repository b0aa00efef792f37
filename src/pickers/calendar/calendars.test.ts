import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { addDays, readDay, today } from '@/service/days'
import { dayLook } from './day-look'
import { priceLook, pricesIn } from './prices'

// No texts are loaded, so $t returns the keys.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 11, 31, 23), toFake: ['Date'] })
})
afterEach(() => {
  vi.useRealTimers()
})

const shown = (look: (day: Date) => object, days: string[]) =>
  Object.fromEntries(days.map(day => [day, look(readDay(day)!)]))

it('labels today and the next two days, also across New Year, and disables past days', () => {
  expect(
    shown(dayLook(readDay('2027-01-02')!, true), ['2026-12-30', '2026-12-31', '2027-1-1', '2027-1-2', '2027-1-3']),
  ).toMatchObject({
    '2026-12-30': { disabled: true, notes: undefined },
    '2026-12-31': { disabled: false, notes: ['today'], chosen: false },
    '2027-1-1': { notes: ['tomorrow'] },
    '2027-1-2': { notes: ['afterTomorrow'], chosen: true },
    '2027-1-3': { disabled: false, notes: undefined },
  })
  expect(dayLook(today(), false)(today()).notes).toBeUndefined()
})

it('enables only days with a price, even past ones, and shows the last of two prices', () => {
  const entry = (ahead: number, price: string) => ({ day: addDays(today(), ahead), code: 'CNY', price })
  const look = priceLook([entry(-1, '700.00'), entry(5, '900.00'), entry(5, '1,980.50')])
  expect(shown(look, ['2026-12-30', '2027-1-4', '2027-1-5'])).toMatchObject({
    '2026-12-30': { disabled: false, notes: ['CNY', '700'], cheapest: true },
    '2027-1-4': { disabled: true, notes: ['', ''] },
    '2027-1-5': { disabled: false, notes: ['CNY', '1,980'], cheapest: false },
  })
  expect(priceLook([])(today()).disabled).toBe(true)
})

it('reads dates with or without leading zeros', () => {
  const look = priceLook(
    pricesIn({
      '2027-01-05': { currency_code: 'JPY', price: '380.50' },
      '2027-01-6': { currency_code: 'JPY', price: '400' },
    }),
  )
  expect(['2027-1-5', '2027-1-6'].map(day => look(readDay(day)!).notes)).toEqual([
    ['JPY', '380'],
    ['JPY', '400'],
  ])
})

it('enables days with an unknown price, and still highlights the lowest one', () => {
  const entry = (ahead: number, price: string | null) => ({ day: addDays(today(), ahead), code: 'CNY', price: price! })
  const look = priceLook([entry(1, '900.00'), entry(2, null)])
  expect(shown(look, ['2027-1-1', '2027-1-2'])).toMatchObject({
    '2027-1-1': { notes: ['CNY', '900'], cheapest: true },
    '2027-1-2': { disabled: false, notes: ['', ''], cheapest: false },
  })
})
