import type { Page } from 'playwright-core'
import { inject, vi } from 'vitest'
import { orderRound, reachSandbox, type TestOrder } from '../sandbox/for-tests'
import { courseOf } from '../sandbox/golf/courses'
import { plansOn } from '../sandbox/golf/plans'
import { addDays, today } from '../src/service/days'
import { at, button, shown } from './phone'

/** What the stories of booking, paying and following a round have in common. */

export const contact = {
  linkMan: 'Lin Yue',
  phoneCode: '86',
  contactTel: '13800000001',
  linkEmail: 'lin@example.com',
  firstPinyin: 'Lin',
  lastPinyin: 'Yue',
}

export const orderForm = 'pagesB/golf/place-order-pthy/index'
export const teeTimes = 'pagesB/golf/data-percon/index'
export const payPage = 'pagesB/golf/normalpay/index'
export const paidPage = 'pagesB/golf/pay-succse/index'
export const orderPage = 'pagesB/golf/orderitem/index'
export const orderTab = 'pages/order/myorder/index'

/** A plan by its first tee time that can still be had, so many days ahead or soon after. */
export const openPlan = (course: number, from: string, ahead: number) => {
  const days = Array.from({ length: 14 }, (_, later) => plansOn(courseOf(course)!, addDays(today(), ahead + later)))
  return days.flat().find(({ offer, state }) => offer.from === from && state === 'open')!
}

export const choosePlayers = async (page: Page, slot: string, ...names: string[]) => {
  await button(page, 'Choose a tee time').click()
  await button(page, slot).click()
  await button(page, /^Number of Players/).click()
  await page
    .getByRole('dialog')
    .getByRole('button', { name: String(names.length), exact: true })
    .click()
  for (const [place, name] of names.entries()) await shown(page, teeTimes).getByRole('textbox').nth(place).fill(name)
  await button(page, 'Confirm').click()
  await at(page, orderForm)
}

export const typePin = async (page: Page, pin: string) => {
  for (const digit of pin) await page.getByRole('dialog').getByRole('button', { name: digit, exact: true }).click()
}

/** Asks the running service as the app would. */
export const atService = async <T>(ask: () => Promise<T>) => {
  const { fetch } = globalThis
  reachSandbox()
  vi.stubGlobal('fetch', (address: string, options?: RequestInit) => fetch(new URL(address, inject('app')), options))
  return ask().finally(() => vi.unstubAllGlobals())
}

/** A round of a story's own. */
export const orderAtService = async (order?: TestOrder) => (await atService(() => orderRound(order))).ordersId!
