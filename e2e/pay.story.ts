import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import type { TestOrder } from '../sandbox/for-tests'
import type {} from '../src/phone/play'
import { orderAtService, orderTab, paidPage, payPage, typePin } from './booking'
import { at, button, member, shown, story } from './phone'

/** Orders a round, and opens its pay page. */
const toPay = async (page: Page, order?: TestOrder) => {
  const id = await orderAtService(order)
  await page.evaluate(address => void window.phone.open(address), `${payPage}?order_id=${id}`)
  await button(page, 'Pay now').waitFor()
  return id
}

const choose = (page: Page, name: string) => page.getByRole('radio', { name }).click()
const payNow = (page: Page) => button(page, 'Pay now').click()

story(
  'a wrong PIN can be typed again; a paid order is not offered for payment any more',
  async ({ page, asked }) => {
    await toPay(page, { names: ['Ann'] })
    await page.getByRole('checkbox', { name: 'Vantoro Club' }).click()
    await payNow(page)
    await button(page, 'Cancel').click()
    await payNow(page)
    await typePin(page, '012345')
    await button(page, 'Try again').click()
    await typePin(page, '202700')
    await at(page, paidPage)
    expect((await asked('ASK_PAYMENT_S')).map(({ body }) => new URLSearchParams(body).get('pay_pwd'))).toEqual([
      '012345',
      '202700',
    ])
    expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain('202700')
    await page.goBack()
    await at(page, orderTab)
  },
  { stored: member },
)

story(
  'a payment app is asked once, and can be left again',
  async ({ page, asked }) => {
    await toPay(page)
    const due = await page.locator('.trip .price').textContent()
    await choose(page, 'WeChat Payment')
    await button(page, 'Pay now').dblclick()
    await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
    await payNow(page)
    await button(page, 'Payment failed').click()
    await page.getByText('Payment failed, please check').waitFor()
    await payNow(page)
    await page.getByRole('dialog').getByRole('button', { name: 'Pay now' }).click()
    await at(page, paidPage)
    expect(await shown(page, paidPage).locator('.price').textContent()).toBe(due)
    expect((await asked('ASK_PAYMENT_S')).length).toBe(3)
  },
  { stored: member },
)

story(
  'a card from abroad is paid with on the page of its bank',
  async ({ page, asked, switches }) => {
    await toPay(page)
    await choose(page, 'International Credit Card')
    await page.getByLabel('Debit card').pressSequentially('4111-1111 1111 1111 9')
    await page.getByLabel('Card Holder Name').fill('Ann Weaver')
    await page.getByLabel('Due Date').pressSequentially('1249')
    await payNow(page)
    await page.getByText('Please enter the security code').waitFor()
    await page.getByLabel('security code').fill('737')
    await switches({ SECRET_TRADE_KEY: { answer: { succeed: 1, data: {} } } })
    await payNow(page)
    await page.getByText('Payment failed').waitFor()
    expect(await asked('ASK_PAYMENT_S')).toEqual([])

    await switches({ SECRET_TRADE_KEY: {} })
    await payNow(page)
    await button(page, 'Got it').click()
    const bank = page.frameLocator('iframe')
    await bank.getByRole('button', { name: 'Pay' }).click()
    await bank.getByText('Thank you').waitFor()
    await button(page, 'return').click()
    await at(page, paidPage)
    expect((await asked('ASK_PAYMENT_S'))[0]!.body).not.toContain('4111')
  },
  { stored: member },
)

story(
  'after a payment without an answer, the order is looked up and can be paid',
  async ({ page, switches }) => {
    const order = await toPay(page)
    await switches({ ASK_PAYMENT_S: { drop: true }, COURSE_ORDER_DETAIL: { drop: true } })
    await payNow(page)
    await page.getByText('Poor network connection').waitFor()
    await switches({ COURSE_ORDER_DETAIL: {} })
    await payNow(page)
    await page.getByText('We cannot tell yet').waitFor()
    await button(page, 'Got it').click()
    await switches({ ASK_PAYMENT_S: {} })
    // Whoever pays again is asked first, also after a restart.
    await page.reload()
    await page.locator('.screen').first().waitFor({ state: 'attached' })
    await page.evaluate(address => void window.phone.open(address), `${payPage}?order_id=${order}`)
    await payNow(page)
    await page.getByRole('dialog').getByText('may still arrive').waitFor()
    await page.getByRole('dialog').getByRole('button', { name: 'To pay' }).click()
    await page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).waitFor()
    await page.goBack()
    await at(page, orderTab)
  },
  { stored: member },
)

story(
  'who pays in another currency is asked before yuan are charged',
  async ({ page, asked }) => {
    await toPay(page, { course: 7, pay: 'partly' })
    const currency = (await page.locator('.trip .price > small').textContent())!
    expect(currency).not.toBe('CNY')
    expect(await page.getByRole('checkbox', { name: 'Account balance' }).getAttribute('aria-disabled')).toBe('true')
    await payNow(page)
    await page
      .getByRole('dialog')
      .getByText(/charges CNY\s\d/)
      .waitFor()
    await button(page, 'Cancel').click()
    expect(await asked('ASK_PAYMENT_S')).toEqual([])
    await choose(page, 'LAKALA')
    await payNow(page)
    await page.frameLocator('iframe').getByText(currency).waitFor()
  },
  { stored: member },
)

story(
  'who leaves while the payment runs hears how it ended',
  async ({ page, asked, switches }) => {
    await toPay(page, { names: ['Ann'] })
    await page.getByRole('checkbox', { name: 'Account balance' }).click()
    await switches({ ASK_PAYMENT_S: { delay: 1500 } })
    await payNow(page)
    await expect.poll(async () => (await asked('ASK_PAYMENT_S')).length).toBe(1)
    await page.goBack()
    const order = shown(page, orderTab).locator('article').first()
    await order.getByText('Pending', { exact: true }).waitFor()
    await page.getByText('Payment Accepted').waitFor()
    await order.getByText('Processing', { exact: true }).waitFor()
  },
  { stored: member },
)
