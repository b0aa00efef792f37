import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import type {} from '../src/phone/play'
import { orderAtService, orderPage, orderTab, payPage } from './booking'
import { member, shown, story } from './phone'

const tap = (page: Page, address: string, name: string) =>
  shown(page, address).getByRole('button', { name, exact: true }).click()

story(
  'an order is found in the order tab, paid, cancelled, and its money asked back',
  async ({ page, switches, asked }) => {
    const order = await orderAtService()
    await page.getByRole('button', { name: 'ORDERS' }).click()
    const card = shown(page, orderTab).locator('article').first()
    await card.getByText('Pending', { exact: true }).waitFor()
    await card.getByRole('button', { name: /^Moon Bay/ }).click()
    await tap(page, orderPage, 'To pay')
    await page.getByRole('radio', { name: /^WeChat/ }).click()
    await tap(page, payPage, 'Pay now')
    await page.getByRole('dialog').getByRole('button', { name: 'Pay now' }).click()
    await page.getByRole('button', { name: 'View Booking' }).click()

    const heading = (text: string) => shown(page, orderPage).getByRole('heading', { name: text }).waitFor()
    await heading('Processing…')
    await tap(page, orderPage, 'Cancellation')
    const sheet = page.getByRole('dialog')
    await sheet.getByRole('button', { name: 'Confirm' }).click()
    await page.getByText('Please enter the reason for cancellation!').waitFor()
    await sheet.getByRole('textbox').fill('Rain')
    await switches({ CANCEL_ORDERS: { refuse: 'Not now', times: 1 }, SUBMIT_REFUND_ORDER: { drop: true } })
    await sheet.getByRole('button', { name: 'Confirm' }).click()
    await page.getByText('Not now').waitFor()
    await sheet.getByRole('button', { name: 'Confirm' }).click()
    await sheet.getByText('Refund Method').waitFor()
    expect((await asked('CANCEL_ORDERS')).map(({ body }) => JSON.parse(body) as object)).toEqual(
      Array(2).fill(expect.objectContaining({ order_id: order, cancel_remark: 'Rain' })),
    )

    await sheet.getByRole('button', { name: 'Submit' }).click()
    await page.getByText('Poor network connection').waitFor()
    await switches({ SUBMIT_REFUND_ORDER: {} })
    await page.goBack()
    await sheet.waitFor({ state: 'detached' })
    await tap(page, orderPage, 'Refund Method')
    await sheet.getByRole('button', { name: 'Submit' }).click()
    await page.getByText('Submit application successfully').waitFor()
    await heading('Cancelled')
  },
  { stored: member },
)

story(
  'lists go by type and state; the one of all orders is never narrowed',
  async ({ page, asked }) => {
    const cards = shown(page, orderTab).locator('article')
    const choose = async (from: string, to: string) => {
      await tap(page, orderTab, from)
      await page.getByRole('radio', { name: to, exact: true }).click()
    }
    const states = async () => [...new Set(await cards.locator('header b').allTextContents())].sort()
    await cards.nth(19).waitFor()
    await choose('All bookings', 'Golf')
    await page.getByRole('tab', { name: 'Cancelled' }).click()
    await expect.poll(states).toEqual(['Cancelled', 'Cancelled, refund open'])
    await choose('Golf', 'Hotel')
    await page.getByText('No data').waitFor()
    await choose('Hotel', 'All bookings')
    await cards.nth(19).waitFor()
    expect(await states()).toContain('Pending')

    await choose('All bookings', 'Car Rental')
    await page.getByRole('tab', { name: 'Cancelled' }).click()
    await expect.poll(states).toEqual(['Cancelled'])
    const statuses = (await asked('ORDERLIST')).map(({ body }) => new URLSearchParams(body).get('status'))
    expect([...new Set(statuses)]).toEqual(['-1', '2'])

    await tap(page, orderTab, 'My itinerary')
    await shown(page, orderTab)
      .getByRole('button', { name: /^Grand Lantern Hotel/ })
      .click()
    await shown(page, 'pagesC/hotel/orderitem/index').waitFor()
  },
  { stored: member, at: orderTab },
)

story(
  'a member’s orders go with the session',
  async ({ page }) => {
    await shown(page, orderTab).locator('article').first().waitFor()
    await page.evaluate(() => {
      window.phone.open('pagesA/user/set/index')
    })
    await tap(page, 'pagesA/user/set/index', 'Log out')
    await shown(page, orderTab).getByRole('button', { name: 'Log in' }).waitFor()
    expect(await page.locator('article').count()).toBe(0)
  },
  { stored: member, at: orderTab },
)

story(
  'guests see the orders of their number, and sign in to do more',
  async ({ page }) => {
    await shown(page, orderTab)
      .locator('article')
      .getByRole('button', { name: /^Moon Bay/ })
      .click()
    await page.getByRole('dialog').getByRole('button', { name: 'Log in Now' }).click()
    await shown(page, 'pagesD/login/phonenumber-login/index').waitFor()
  },
  { stored: { checkPhone: { phoneNumber: '13800000002', sms_code: '202700' } }, at: orderTab },
)

story(
  'players and remarks can be put right, and whoever has the code sees it',
  async ({ page }) => {
    const order = await orderAtService()
    await page.evaluate(address => {
      window.phone.open(address)
    }, `${orderPage}?order_id=${order}`)
    await shown(page, orderPage)
      .getByRole('button', { name: /Ann, Bo$/ })
      .click()
    const players = shown(page, 'pagesB/golf/editPlayer/index')
    await players.getByRole('textbox').nth(1).fill('')
    await players.getByRole('button', { name: 'Confirm' }).click()
    await page.getByText('Please enter player name').last().waitFor()
    await players.getByRole('textbox').nth(1).fill('Bo, the second')
    await players.getByRole('button', { name: 'Confirm' }).click()
    await shown(page, orderPage).getByText('Ann, Bo the second').waitFor()

    await tap(page, orderPage, 'Additional Comments')
    await page.getByRole('dialog').getByRole('textbox').fill('2 carts')
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
    await shown(page, orderPage).getByText('2 carts').waitFor()

    await page.evaluate(code => {
      window.phone.openLink('vantoro://type=golf&short_code=' + code)
    }, Number(order).toString(36))
    await shown(page, 'pagesB/golf/noorderDetail/index').getByText('2 carts').waitFor()
    await page.evaluate(() => {
      window.phone.openLink('vantoro://type=golf&short_code=zzzzzz')
    })
    await shown(page, 'pages/index/index').waitFor()
    expect(await page.evaluate(() => localStorage.PUSH_PAYLOAD as unknown)).toBeUndefined()
  },
  { stored: member },
)
