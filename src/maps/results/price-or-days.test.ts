import { expect, it } from 'vitest'
import { applyLanguage } from '@/locales'
import { changeSystemInfo } from '@/locales/interface-settings'
import type { MarkedResort } from '../service'
import { priceOrDays } from './price-or-days'
import { resortPrice } from './resort-results'

it.each([
  ['1,280.50', 3, 'CNY 1,280'],
  ['0.00', '3', 'Days available: 3'],
  [undefined, 0, ''],
])('shows a price of %s and %s bookable days as "%s"', async (price, days, text) => {
  changeSystemInfo({ language: '4' })
  await applyLanguage()
  const { currency, whole, instead } = priceOrDays('CNY', price, days)
  expect(instead ?? `${currency} ${whole}`).toBe(text)
})

it('shows the price of a ski resort, or on how many days it can be booked', () => {
  const resort = { currency_code: 'EUR', low_price: 80, days_of_setting_price: 3 } as MarkedResort
  expect(resortPrice(resort)).toMatchObject({ currency: 'EUR', whole: '80' })
  expect(resortPrice({ ...resort, low_price: 0 })).toEqual({ instead: 'Days available: 3' })
})
