import { expect } from 'vitest'
import { checkoutPages } from '../src/checkout/pages'
import { memberPages } from '../src/member/pages'
import { payByForeignCard, payInApp } from './payment'
import { asked, at, back, button, closed, field, open, page, restart, shown, story, switches } from './phone'

const balance = () => shown(memberPages.wallet).locator('.has').textContent()

story(
  'the wallet can be topped up by payment app, bank card and gift card, and lists each top-up',
  { member: 'Lin', at: memberPages.wallet },
  async () => {
    await page.getByText('2,680.50').waitFor()
    await button('Top up').click()
    await page.getByRole('radio', { name: '2,000' }).click()
    await button('Top up now').dblclick()
    await at(checkoutPages.topUpPay)
    await page.getByText('CNY 50 off').last().waitFor()
    await payInApp()
    await page.getByText('Top-up successful').waitFor()
    expect(asked('RECHARGE_ORDER_SUBMIT').length).toBe(1)
    await button('View balance').click()
    await page.getByText('4,680.50').waitFor()

    await button('Top up').click()
    await button('Top up now').click()
    await payByForeignCard()
    await at(checkoutPages.topUpPaid)
    await button('View balance').click()
    await button('Top up').click()

    await button('Redeem gift card').click()
    await field('Enter the code of the gift card').fill('gift-0')
    await button('Redeem', { exact: true }).click()
    await page.getByText('This code does not exist.').waitFor()
    await field('Enter the code of the gift card').fill('gift-300-ab12')
    switches({ CONVERION_BALANCE_RECHARGE_CARD: { drop: 'after', times: 1 } })
    await button('Redeem', { exact: true }).click()
    await page.getByText('Redeemed').waitFor()
    // The page closes by itself; if another page covers it meanwhile, it closes as soon as it shows again.
    await open(memberPages.settings)
    await at(memberPages.settings)
    await button('Back').click()
    await closed(memberPages.redeemCard)
    await button('Back').click()
    await at(memberPages.wallet)
    await expect.poll(balance).toContain('5,480.50')
    expect(await shown(memberPages.wallet).locator('.movement .name').allTextContents()).toEqual([
      'Gift card',
      'Top-up',
      'Top-up',
      'Top-up',
      'Carried over',
    ])
    await page.getByRole('tab', { name: 'Spent' }).click()
    await page.getByText('Nothing spent yet').waitFor()
  },
)

story(
  'a top-up is charged once, even if answers are lost',
  { member: 'Lin', at: memberPages.topUp, switches: { RECHARGE_ORDER_SUBMIT: { drop: 'after', times: 1 } } },
  async () => {
    await button('Top up now').click()
    await page.getByText('Poor network').waitFor()
    await button('Top up now').click()
    await at(checkoutPages.topUpPay)
    switches({ PAYMENT: { drop: 'after', times: 1 } })
    await button('Pay now').click()
    await button('Got it').click()
    await button('Pay now').click()
    await page.getByText('An earlier payment').waitFor()
    await page.getByRole('dialog').getByRole('button', { name: 'Pay' }).click()
    const payInApp = page.getByRole('dialog').getByRole('button', { name: 'Pay now' })
    await payInApp.waitFor()
    // The payment arrives, but the app can't see it yet.
    switches({ MEMBER_FINANCE_INFO: { drop: true, times: 1 } })
    await payInApp.click()
    await page.getByText('Top-up successful').waitFor()
    await button('View balance').click()
    await expect.poll(balance).toContain('3,180.50')
  },
)

story(
  'after a restart, the next top-up of the same amount is paid for, too',
  { member: 'Lin', at: memberPages.topUp },
  async () => {
    await button('Top up now').click()
    await button('Pay now').click()
    const payInApp = page.getByRole('dialog').getByRole('button', { name: 'Pay now' })
    await payInApp.waitFor()
    switches({ MEMBER_FINANCE_INFO: { drop: true } })
    await payInApp.click()
    await at(checkoutPages.topUpPaid)
    await restart()
    switches({ MEMBER_FINANCE_INFO: {} })
    await open(memberPages.topUp)
    await button('Top up now').click()
    await page.getByText('Your last top-up of this amount has arrived').waitFor()
    await page.getByRole('dialog').getByRole('button', { name: 'Top up now' }).click()
    await button('Pay now').waitFor()
    expect(asked('RECHARGE_ORDER_SUBMIT').length).toBe(2)
  },
)

story(
  'a coupon can be added by its code, and then shows in the wallet',
  { member: 'Emma', at: memberPages.couponWallet },
  async () => {
    await page.getByText('No coupons available').waitFor()
    await shown(memberPages.couponWallet).locator('.empty-state').getByRole('button').click()
    await field('Enter the coupon code').fill('golf50')
    await button('Add', { exact: true }).click()
    await page.getByText('The coupon is in your account.').waitFor()
    await button('Add', { exact: true }).click()
    await page.getByText('You have used this code already.').waitFor()
    await back()
    await shown(memberPages.couponWallet).getByText('CNY 50 off').waitFor()
  },
)

story(
  'the points log can be retried after an error, and filtered by points spent',
  { member: 'Lin', at: memberPages.pointsTasks, switches: { POINT_LOG: { refuse: 'Too busy' } } },
  async () => {
    await page.getByText('Complete your profile').waitFor()
    await button('13,450').click()
    await page.getByText('Too busy').waitFor()
    switches({ POINT_LOG: {} })
    await button('Try again').click()
    await shown(memberPages.points).locator('.movement').getByText(/\+\d/).first().waitFor()
    await page.getByRole('tab', { name: 'Spent' }).click()
    await page.getByText('Nothing spent yet').waitFor()
    expect(asked('POINT_LOG').map(({ type }) => type)).toContain('0')
  },
)
