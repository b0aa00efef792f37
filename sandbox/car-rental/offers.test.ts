import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { askChina } from '@/car-rental/china/service'
import { askInternational } from '@/car-rental/international/service'
import { reachSandbox } from '../for-tests'
import { costOf } from './cost'
import { findCars, keysOf } from './for-tests'
import { models } from './models'
import { allStores } from './stores'
import { suppliers } from './suppliers'

beforeEach(() => reachSandbox())
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

it('offers a wide choice of cars at most places', () => {
  expect([models.length, suppliers.length]).toEqual([40, 12])
  expect(allStores().length).toBeGreaterThan(150)
  expect(new Set(findCars().offers.map(({ model }) => model.id)).size).toBeGreaterThan(20)
})

it('prices each offer by its own search, and the same in every answer', async () => {
  const day = { date: '2040-03-01', time: '10:00' }
  const { offers } = findCars({ begin: day, end: { date: '2040-3-3', time: '10:10' }, age: '22', currency: 'EUR' })
  findCars()
  const offer = offers[0]!
  const { dailyPrice, total, lines } = costOf(offer)
  expect(offer.search).toMatchObject({ begin: day, days: 3, age: '22', currency: 'EUR' })
  expect([lines.length, Math.round(lines.reduce((sum, line) => sum + line.sum, 0) * 100) / 100]).toEqual([2, total])

  const keys = keysOf(offer)
  const quote = await askInternational('QUOTEDETAIL', { ...keys.quote, currency: 'EUR' })
  const { price_info, dropoff_date, dropoff_time } = quote.data.details
  expect([Number(price_info.total_price), price_info.total_currency]).toEqual([total, 'EUR'])
  expect([dropoff_date, dropoff_time]).toEqual(['2040-03-03', '10:10'])
  const { data } = await askChina('ZUCHEVALUATION', keys.package)
  expect([data.unitPrice, data.days, data.amountPay].map(Number)).toEqual([dailyPrice, 3, total])
})

it('raises some prices after a while, and expires all of them later', async () => {
  const { offers } = findCars()
  const prices = () => offers.map(offer => costOf(offer).total)
  const first = prices()
  vi.useFakeTimers({ now: Date.now() + 20 * 60_000, toFake: ['Date'] })
  const risen = prices().filter((price, index) => price > first[index]!)
  expect(risen.length).toBeGreaterThan(0)
  expect(risen.length).toBeLessThan(first.length / 3)
  vi.setSystemTime(Date.now() + 80 * 60_000)
  const { quote } = keysOf(offers[0]!)
  expect(await askInternational('QUOTEDETAIL', { ...quote, currency: 'USD' })).toMatchObject({ succeed: 0 })
})

it('refuses impossible searches, and finds nothing outside opening hours', () => {
  const evening = { date: '2040-03-01', time: '22:00' }
  const refused = (wanted: Parameters<typeof findCars>[0]) => findCars(wanted).refused ?? ''
  expect(refused({ from: 'XXX' })).toMatch(/place/)
  expect(refused({ begin: evening, end: { date: '2040-03-02', time: '01:50' } })).toMatch(/4 hours/)
  expect(refused({ begin: { date: '2020-03-01', time: '10:00' } })).toMatch(/passed/)
  const inTown = { from: '3301', to: '3301', end: { date: '2040-03-04', time: '12:00' } }
  expect(findCars({ ...inTown, begin: evening }).offers).toEqual([])
  const old = findCars({ age: '78' }).offers
  expect(old.every(({ supplier }) => supplier.ages[1] >= 78)).toBe(true)
})
