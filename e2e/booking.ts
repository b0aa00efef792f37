import { expect } from 'vitest'
import { allOrders } from '../sandbox/booking/order'
import { orderRound, type TestOrder } from '../sandbox/for-tests'
import { courseOf } from '../sandbox/golf/courses'
import { plansOn } from '../sandbox/golf/plans'
import type { SwitchKey } from '../sandbox/switches'
import { golfPages } from '../src/golf/pages'
import { addDays, today } from '../src/service/days'
import { asked, at, atService, button, hold, page, shown } from './phone'

/** What the stories of booking, paying and following a round have in common. */

export const contact = {
  linkMan: 'Lin Yue',
  phoneCode: '86',
  contactTel: '13800000001',
  linkEmail: 'lin@example.com',
  firstPinyin: 'Lin',
  lastPinyin: 'Yue',
}

/** A plan by its first tee time that can still be had, so many days ahead or soon after. */
export const openPlan = (course: number, from: string, ahead: number) => {
  const days = Array.from({ length: 14 }, (_, later) => plansOn(courseOf(course)!, addDays(today(), ahead + later)))
  return days.flat().find(({ offer, state }) => offer.from === from && state === 'open')!
}

/** Sends an order, and raises its price before the app learns of it by `record`. The pay page has to say so. */
export const orderDearer = async (record: SwitchKey, send: () => Promise<void>) => {
  const late = hold(record)
  const before = asked(record).length
  await send()
  await expect.poll(() => asked(record).length).toBeGreaterThan(before)
  allOrders()[0]!.total += 10
  await late()
  await page.getByText('The price has changed. Before').waitFor()
}

export const choosePlayers = async (slot: string, ...names: string[]) => {
  await button('Choose a tee time').click()
  await button(slot).click()
  await button(/^Number of players/).click()
  await page
    .getByRole('dialog')
    .getByRole('button', { name: String(names.length), exact: true })
    .click()
  for (const [place, name] of names.entries())
    await shown(golfPages.teeTimes).getByRole('textbox').nth(place).fill(name)
  await button('Save').click()
  await at(golfPages.orderForm)
}

export const typePin = async (pin: string) => {
  for (const digit of pin) await page.getByRole('dialog').getByRole('button', { name: digit, exact: true }).click()
}

/** A round of a story's own. */
export const orderAtService = async (order?: TestOrder) => (await atService(() => orderRound(order))).ordersId!
