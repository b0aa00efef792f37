/*
 * Tests what calendar days show, with the date frozen on the last evening of 2026. `dayLook` is
 * called directly; price calendars are picked by page address, load their entries from a faked
 * service or the query, and pass them to `priceLook`. Both return a function from a day to its
 * look, which `shown` applies to a list of days.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { addDays, readDay, secondsOf, today } from '@/service/days'
import { dayLook } from './day-calendars'
import { pickersPages } from './pages'
import { priceCalendars, priceLook } from './price-calendars'

/**
 * `vi.mock` is moved above the imports, so the object its factory uses must be hoisted as well.
 * Tests replace `data` on this one shared object.
 */
const { answer } = vi.hoisted(() => ({ answer: { data: {} as unknown } }))
vi.mock('./service', () => ({ askPicker: async () => answer }))

// No texts are loaded here: they show as their keys.
beforeEach(() => {
  // At 23:00, comparing with the time instead of the day would switch today off.
  vi.useFakeTimers({ now: new Date(2026, 11, 31, 23), toFake: ['Date'] })
})
afterEach(() => {
  vi.useRealTimers()
})

const shown = (look: (day: Date) => object, days: string[]) =>
  Object.fromEntries(days.map(day => [day, look(readDay(day)!)]))

it('the next three days have words, across the turn of the year; days that have passed are off', () => {
  expect(
    shown(dayLook(readDay('2027-01-02')!, true), ['2026-12-30', '2026-12-31', '2027-1-1', '2027-1-2', '2027-1-3']),
  ).toMatchObject({
    '2026-12-30': { off: true, notes: undefined },
    '2026-12-31': { off: false, notes: ['today'], chosen: false },
    '2027-1-1': { notes: ['tomorrow'] },
    '2027-1-2': { notes: ['afterTomorrow'], chosen: true },
    '2027-1-3': { off: false, notes: undefined },
  })
  expect(dayLook(today(), false)(today()).notes).toBeUndefined()
})

const look = async (page: { address: string }, data: unknown, query = {}) => {
  // Must be set before `prices` runs, since that is when the faked service is asked.
  answer.data = data
  const { prices, open } = priceCalendars[page.address]!
  return priceLook(await prices(query), undefined, open)
}

it('a golf day can be chosen that has a price, even if it has passed; the latest of two counts', async () => {
  // `bdate` is text in seconds, which the calendar converts to a number and multiplies by 1000.
  const entry = (ahead: number, result: string) => ({
    bdate: String(secondsOf(addDays(today(), ahead))),
    result,
    currency_code: 'CNY',
  })
  const course = await look(pickersPages.golfPriceDay, {
    combo_list: [entry(-1, '700.00'), entry(5, '900.00'), entry(5, '980.50')],
  })
  // For 5 January the later entry, 980.50, replaces 900.00 and is shown without its decimals. The
  // month's lowest price still includes the replaced 900, so 980.50 is not the best. 30 December
  // is alone in its month and therefore is.
  expect(shown(course, ['2026-12-30', '2027-1-4', '2027-1-5'])).toMatchObject({
    '2026-12-30': { off: false, notes: ['CNY', '700'], best: true },
    '2027-1-4': { off: true, notes: ['', ''] },
    '2027-1-5': { off: false, notes: ['CNY', '980'], best: false },
  })
  expect((await look(pickersPages.golfPriceDay, []))(today()).off).toBe(true)
})

// Prices may be text or numbers: 380.50 is cut to 380, and the number 400 is turned into text
// first.
it('ski and car prices are found by their dates, with or without leading zeros', async () => {
  for (const page of [pickersPages.skiPriceDay, pickersPages.carPriceDay]) {
    const priced = await look(page, {
      '2027-01-05': { currency_code: 'JPY', price: '380.50' },
      '2027-01-6': { currency_code: 'JPY', price: 400 },
    })
    expect(['2027-1-5', '2027-1-6'].map(day => priced(readDay(day)!).notes)).toEqual([
      ['JPY', '380'],
      ['JPY', '400'],
    ])
  }
})

it('a package can start on any day from today, priced or not', async () => {
  // Package prices come from the query, not the service: one list per month, flattened before
  // reading. The entry without a date only fills space and must be skipped.
  const data_list = JSON.stringify([
    [
      { travel_date: '', share_price: '' },
      { travel_date: '2027-01-02', share_price: 2980 },
    ],
    [{ travel_date: '2027-02-01', share_price: 3100 }],
  ])
  const days = await look(pickersPages.travelPriceDay, undefined, { data_list })
  expect(shown(days, ['2026-12-30', '2026-12-31', '2027-1-2'])).toMatchObject({
    '2026-12-30': { off: true },
    '2026-12-31': { off: false, notes: ['', ''] },
    '2027-1-2': { off: false, notes: ['CNY', '2980'] },
  })
})
