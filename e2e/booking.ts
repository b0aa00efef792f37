import { expect } from 'vitest'
import { allOrders } from '../sandbox/booking/order'
import { orderRound, type TestOrder } from '../sandbox/for-tests'
import { courseOf } from '../sandbox/golf/courses'
import { plansOn } from '../sandbox/golf/plans'
import type { SwitchKey } from '../sandbox/switches'
import { golfPages } from '../src/golf/pages'
import { addDays, today } from '../src/service/days'
import { askMemberFinance } from '../src/service/finance'
import { asked, at, atService, button, hold, page, shown } from './phone'

const email = 'lin@example.com'

/** Contact details as the order forms have stored them. */
export const savedContacts = {
  _golf_input: {
    linkMan: 'Lin Yue',
    phoneCode: '86',
    contactTel: '13800000001',
    linkEmail: email,
    firstPinyin: 'Lin',
    lastPinyin: 'Yue',
  },
  /** Of hotels and ski tickets. */
  _skiing_input: { contact_name: 'Lin Yue', phone: '13800000001', phone_area_code: '86', email },
  _car_input: { contact_name: 'Lin Yue', contact_phone: '13800000001', phoneCode: '+86', email },
}

/** The first plan with this first tee time that can be booked, at least so many days ahead. */
export const openPlan = (course: number, from: string, ahead: number) => {
  const days = Array.from({ length: 14 }, (_, later) => plansOn(courseOf(course)!, addDays(today(), ahead + later)))
  return days.flat().find(({ offer, state }) => offer.from === from && state === 'open')!
}

/** Places an order whose price rises before the pay page loads it with `record`: the page has to point that out. */
export const orderWithPriceRise = async (record: SwitchKey, send: () => Promise<void>) => {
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

/** Books without the prepaid card, which would be charged at once. */
export const chooseStandardBooking = async () => {
  await button(/^Booking type/).click()
  await page.getByRole('radio', { name: 'Standard booking' }).click()
  await button('Done').click()
}

/** Cancels the order on its page. Then a sheet offers the refund. */
export const cancelBooking = async () => {
  await button('Cancel booking').click()
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('textbox').fill('Rain')
  await sheet.getByRole('button', { name: 'Confirm' }).click()
}

/** Lin's balance, prepaid card, points and number of coupons. */
export const accountFunds = async () => {
  const { data } = await atService(() => askMemberFinance('0'))
  return [data.user_money, data.qlm.qmx_balance, data.total_points, data.coupon_list.length]
}

/** Orders a round without the app, and returns the number of the order. */
export const orderAtService = async (order?: TestOrder) => (await atService(() => orderRound(order))).ordersId!
