import { expect, it } from 'vitest'
import { setTitle } from '@/phone/pages'
import { LivePage, type AnyPage } from '@/phone/page-stack'
import { changeSystemInfo } from './interface-settings'
import { applyLanguage } from '.'
import { titleOf } from './titles'

const open = (row: Partial<AnyPage>) => new LivePage(1, { address: 'a', ...row }, {})
const switchTo = async (language: string) => {
  changeSystemInfo({ language })
  await applyLanguage()
}

it('shows the title from the page’s row in the current language, or the one set by the page', async () => {
  const live = open({ title: 'PaymentOrder' })
  await switchTo('7')
  expect([titleOf(live), titleOf(open({}))]).toEqual(['Bezahlen', ''])
  await switchTo('1')
  expect(titleOf(live)).toBe('支付订单')
  setTitle('担保订单', live)
  expect(titleOf(live)).toBe('担保订单')
})
