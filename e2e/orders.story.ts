import { expect } from 'vitest'
import { golfPages } from '../src/golf/pages'
import { homePages } from '../src/home/pages'
import { hotelsPages } from '../src/hotels/pages'
import { memberPages } from '../src/member/pages'
import { ordersPages } from '../src/orders/pages'
import type { AnyPage } from '../src/phone/pages'
import { orderAtService } from './booking'
import { payInApp } from './payment'
import { addressOf, asked, at, back, open, openTab, page, shown, story, switches } from './phone'

const tap = (row: AnyPage, name: string) => shown(row).getByRole('button', { name, exact: true }).click()

story('an order can be opened from the bookings tab, paid, cancelled and refunded', { member: 'Lin' }, async () => {
  const order = await orderAtService()
  await openTab('Bookings')
  const card = shown(ordersPages.myOrders).locator('article').first()
  await card.getByText('Unpaid', { exact: true }).waitFor()
  await card.getByRole('button', { name: /^Moon Bay/ }).click()
  await tap(golfPages.orderDetail, 'Pay')
  await payInApp()
  await page.getByRole('button', { name: 'View booking' }).click()

  const seeHeading = (text: string) => shown(golfPages.orderDetail).getByRole('heading', { name: text }).waitFor()
  await seeHeading('Processing…')
  await tap(golfPages.orderDetail, 'Cancel booking')
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('button', { name: 'Confirm' }).click()
  await page.getByText('Please enter a reason').waitFor()
  await sheet.getByRole('textbox').fill('Rain')
  switches({ CANCEL_ORDERS: { refuse: 'Not now', times: 1 }, SUBMIT_REFUND_ORDER: { drop: true } })
  await sheet.getByRole('button', { name: 'Confirm' }).click()
  await page.getByText('Not now').waitFor()
  await sheet.getByRole('button', { name: 'Confirm' }).click()
  await sheet.getByText('Refund method').waitFor()
  expect(asked('CANCEL_ORDERS')).toEqual(
    Array(2).fill(expect.objectContaining({ order_id: order, cancel_remark: 'Rain' })),
  )

  await sheet.getByRole('button', { name: 'Submit' }).click()
  await page.getByText('Poor network connection').waitFor()
  switches({ SUBMIT_REFUND_ORDER: {} })
  await back()
  await sheet.waitFor({ state: 'detached' })
  await tap(golfPages.orderDetail, 'Request refund')
  await sheet.getByRole('button', { name: 'Submit' }).click()
  await page.getByText('It may have arrived').waitFor()
  await sheet.getByRole('button', { name: 'Confirm' }).click()
  await page.getByText('Your request has been sent').waitFor()
  await seeHeading('Cancelled')
})

story(
  'bookings can be filtered by type and state; the list of all bookings shows every state',
  { member: 'Lin', at: ordersPages.myOrders },
  async () => {
    const rows = shown(ordersPages.myOrders).getByRole('listitem')
    /** Only those near the screen. */
    const cards = rows.getByRole('article')
    const choose = async (from: string, to: string) => {
      await tap(ordersPages.myOrders, from)
      await page.getByRole('radio', { name: to, exact: true }).click()
    }
    const states = async () => [...new Set(await cards.locator('header b').allTextContents())].sort()
    await rows.nth(19).scrollIntoViewIfNeeded()
    await choose('All bookings', 'Golf')
    await expect.poll(async () => (await cards.first().boundingBox())?.y).toBeGreaterThan(0)
    await page.getByRole('tab', { name: 'Cancelled' }).click()
    await expect.poll(states).toEqual(['Cancelled', 'Cancelled, refund open'])
    await choose('Golf', 'Hotel')
    await page.getByText('Nothing here yet').waitFor()
    await choose('Hotel', 'All bookings')
    await rows.nth(19).waitFor()
    expect(await states()).toContain('Unpaid')

    await choose('All bookings', 'Car rental')
    await page.getByRole('tab', { name: 'Cancelled' }).click()
    await expect.poll(states).toEqual(['Cancelled'])
    expect([...new Set(asked('ORDERLIST').map(({ status }) => status))]).toEqual(['-1', '2'])

    await tap(ordersPages.myOrders, 'My itinerary')
    await shown(ordersPages.myOrders)
      .getByRole('button', { name: /^Grand Lantern Hotel/ })
      .click()
    await at(hotelsPages.orderDetail)
  },
)

story('signing out clears the bookings', { member: 'Lin', at: ordersPages.myOrders }, async () => {
  await shown(ordersPages.myOrders).locator('article').first().waitFor()
  await open(memberPages.settings)
  await tap(memberPages.settings, 'Log out')
  await shown(ordersPages.myOrders).getByRole('button', { name: 'Log in' }).waitFor()
  expect(await page.locator('article').count()).toBe(0)
})

story(
  'players and remarks of a round can be edited, and its shared link shows the changes',
  { member: 'Lin' },
  async () => {
    const order = await orderAtService()
    await open(addressOf(golfPages.orderDetail, { order_id: order }))
    await shown(golfPages.orderDetail)
      .getByRole('button', { name: /Ann, Bo$/ })
      .click()
    const players = shown(golfPages.editPlayers)
    await players.getByRole('textbox').nth(1).fill('')
    await players.getByRole('button', { name: 'Save' }).click()
    await page.getByText('Enter the player’s name').last().waitFor()
    await players.getByRole('textbox').nth(1).fill('Bo, the second')
    await players.getByRole('button', { name: 'Save' }).click()
    await shown(golfPages.orderDetail).getByText('Ann, Bo the second').waitFor()

    await tap(golfPages.orderDetail, 'Add a remark')
    await page.getByRole('dialog').getByRole('textbox').fill('2 carts')
    switches({ ADD_ORDER_REMARK: { drop: 'after', times: 1 } })
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await shown(golfPages.orderDetail).getByText('2 carts').waitFor()
    expect(asked('ADD_ORDER_REMARK').length).toBe(1)

    await page.evaluate(code => {
      window.phone.openLink('vantoro://type=golf&short_code=' + code)
    }, Number(order).toString(36))
    await shown(golfPages.orderByCode).getByText('2 carts').waitFor()
    await page.evaluate(() => {
      window.phone.openLink('vantoro://type=golf&short_code=zzzzzz')
    })
    await at(homePages.home)
    expect(await page.evaluate(() => localStorage.PUSH_PAYLOAD as unknown)).toBeUndefined()
  },
)
