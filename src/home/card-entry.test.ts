import { expect, it } from 'vitest'
import { cardPages } from '@/card/pages'
import { topPage } from '@/phone/pages'
import { userInfo, type UserInfo } from '@/service/session'
import { openCard } from './card-entry'

it.each([
  ['a holder', { qmx_status: '1' }, cardPages.holderHome],
  ['a member without a card', { qmx_status: null, qlm_entitlement_card: null }, cardPages.landing],
  ['a guest', undefined, cardPages.landing],
])('opens the right page for %s before the finance record has loaded', async (_, member, page) => {
  if (member) userInfo.set(member as unknown as UserInfo)
  else userInfo.remove()
  openCard()
  await Promise.resolve()
  expect(topPage.value?.row).toBe(page)
})
