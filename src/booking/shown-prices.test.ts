import { expect, it } from 'vitest'
import { applyLanguage } from '@/locales'
import { changeSystemInfo } from '@/locales/interface-settings'
import { priceChange, shownPrices } from './shown-prices'

it('points out a changed price if the currency is the same', async () => {
  changeSystemInfo({ language: '4' })
  await applyLanguage()
  const car = { id: 7, clid: 'a' }
  shownPrices.note(car, { code: 'CNY', amount: '805.50' })
  const now = (amount: number | string, code = 'CNY') => priceChange({ clid: 'a', id: '7' }, { code, amount })
  expect([now(805.5), now(1805.5)?.replace(/\s/g, ' '), now(110, 'USD'), priceChange('8')]).toEqual([
    undefined,
    'The price has changed. Before: CNY 805.50',
    undefined,
    undefined,
  ])
})
