// @vitest-environment happy-dom
import { beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { checkoutPages } from '@/checkout/pages'
import { rememberContact } from '@/club-market/order-form/contact'
import { clubMarketPages } from '@/club-market/pages'
import { rememberRecipient } from '@/mall/order-form/recipient'
import { mallPages } from '@/mall/pages'
import { at, resetApp, open, see, startApp, tap } from './app-for-tests'
import { openOffer, purchaseWish } from './club-market/for-tests'
import { goodsForBoth, recipient } from './mall/for-tests'
import { members } from './members'
import { requests, setSwitch } from './switches'

/** The mall and the membership market with late, incomplete and lost answers. */

const finance = () => members[0]!.finance
/**
 * Counts arrivals, including requests whose answer was dropped, so a repeated submission shows up
 * as 2.
 */
const sent = (key: string) => requests.filter(request => request.key === key).length

beforeAll(startApp, 60_000)
// The fixed balance lets the tests work out what must be left after each payment.
beforeEach(async () => {
  await resetApp()
  finance().user_money = 2_000_000
  setSwitch('*', { poor: true })
})

/**
 * Loses the answer to the payment, not the payment itself. The switch works for one request, so it
 * is set again for each payment, just before the tap that sends it.
 */
const payFromBalance = async () => {
  await tap('Account balance')
  setSwitch('PAYMENT', { drop: 'after', times: 1 })
  await tap('Pay now')
}

it('orders and charges goods once, and refunds money and points', async () => {
  // Copies the numbers, because the payment and the refund change the same finance record.
  const before = [finance().user_money, finance().total_points]
  const goods = goodsForBoth()
  rememberRecipient(recipient)
  open(mallPages.orderForm, { goods_id: String(goods.id) })
  // The order is made but the app doesn't hear of it. It has to lead to the existing order instead
  // of sending a second one.
  setSwitch('SUBMIT_ORDER', { drop: 'after', times: 1 })
  await tap('Submit order')
  await tap('View order')
  await at(checkoutPages.mallPay)
  await payFromBalance()
  await at(checkoutPages.mallPaid)
  await see('Redeemed')
  // Holds only if price, postage and points were each taken once.
  expect([finance().user_money, finance().total_points]).toEqual([
    before[0]! - goods.price - goods.postage,
    before[1]! - goods.points,
  ])
  await tap('View order')
  await at(mallPages.orderDetail)
  await tap('Cancel')
  setSwitch('SUBMIT_CANCEL_ORDER', { drop: 'after', times: 1 })
  await tap('Confirm')
  await see('Cancelled, refund open')
  await tap('Close')
  await tap('Request refund')
  await tap('Submit')
  // The refund arrives some time after the tap, so this waits until both amounts are exactly what
  // they were before.
  await vi.waitFor(() => expect([finance().user_money, finance().total_points]).toEqual(before))
  expect([sent('SUBMIT_ORDER'), sent('PAYMENT')]).toEqual([1, 1])
})

it('orders a membership once, and charges its deposit and its balance once', async () => {
  const { plan } = openOffer(2, 'CNY')
  const { membership: id, plan: price_id, contact } = purchaseWish({}, openOffer(2, 'CNY'))
  rememberContact(contact)
  open(clubMarketPages.orderForm, { id, price_id, currency_code: 'CNY' })
  setSwitch('M_SUBMIT_MEMBERSHIP_ORDER', { drop: 'after', times: 1 })
  await tap('Buy')
  await tap('View order')
  await at(checkoutPages.clubPay)
  await see('Deposit due')
  await payFromBalance()
  await see('Payment successful')
  // The deposit is a fifth of the price: a plan for 100,000 leaves 1,980,000 of the 2,000,000.
  expect(finance().user_money).toBe(2_000_000 - plan.price / 5)
  // The order number is read from the app's latest request for the order's details.
  const order_id = String(requests.findLast(({ key }) => key === 'M_MEMBERSHIP_ORDER_INFO')!.fields.order_id)
  open(clubMarketPages.orderDetail, { order_id })
  await tap('Pay the balance')
  await payFromBalance()
  await see('Payment successful')
  // Deposit and balance together make up the full price, so the plan for 100,000 now leaves
  // 1,900,000.
  expect(finance().user_money).toBe(2_000_000 - plan.price)
  // Two payments are right here, one for the deposit and one for the balance. A third would be a
  // repeat after a lost answer.
  expect([sent('M_SUBMIT_MEMBERSHIP_ORDER'), sent('PAYMENT')]).toEqual([1, 2])
})
