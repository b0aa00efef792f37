import { expect, it } from 'vitest'
import { applyLanguage } from '@/locales'
import { changeSystemInfo } from '@/locales/interface-settings'
import { priceOrDays } from './price-or-days'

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
