/*
 * Follows a hotel order from the filled form through payment and cancellation, and checks the
 * refusals of invalid requests. The tests use the app's own client functions, with the sandbox
 * answering. Each starts from reset data, and `finance` gives direct access to the first member's
 * balance and coupons, to prepare them and to check what an order did to them.
 */
import { beforeEach, expect, it } from 'vitest'
import { payHotelByCard } from '@/hotels/order/payment'
import { stayPay } from '@/hotels/order/pay'
import { askHotelOrder } from '@/hotels/order/service'
import type { HotelOrderRequest } from '@/hotels/order-form/submit/stay-request'
import { payMethods } from '@/booking/pay/pay-methods'
import type { MemberFinance } from '@/service/finance'
import { sendCommand } from '@/service/requests'
import { reachSandbox } from '../../for-tests'
import { members } from '../../members'
import { resetSandbox } from '../../reset'
import { filledStay } from './for-tests'

let finance: MemberFinance
// The finance is read after the reset, so that a test works on the fresh data and not on what the
// previous one left.
beforeEach(() => {
  resetSandbox()
  finance = members[0]!.finance
  reachSandbox()
})

const send = (request: HotelOrderRequest) => askHotelOrder('HOTEL_CREATE_ORDER', request)
const orderOf = async (order_id: string) => (await stayPay.load({ order_id })).data

it('charges the card the discounted price, shows it in the order, and refunds it together with the coupon', async () => {
  // The object itself is kept, as the checks below compare by identity: the refund has to bring
  // back this very coupon.
  const coupon = finance.coupon_list.find(({ type }) => type === 1)!
  // The balance has to cover the whole stay, because the card discount is only given when the card
  // pays everything.
  finance.qlm.qmx_balance = 20_000
  const { request, money } = await filledStay({ byCard: true, coupon })
  const id = String((await send(request)).data.order_id)
  const before = await orderOf(id)
  // Until the card has paid, the order shows the regular price, without the card discount.
  expect(Number(before.total_amount_online)).toBe(money.regular)

  const [method] = payMethods(1) as [never]
  const pay = (password: string) =>
    payHotelByCard({ orderId: id, due: money.due, currency: 'CNY' }, { method, wallets: { QLM: 20_000 }, password })
  // The wrong password comes first to show that a refused attempt leaves the order payable at the
  // discounted price.
  expect(await pay('111111')).toMatchObject({ refused: { wrongPassword: true } })
  expect(await pay('202700')).toEqual({ paid: true })
  expect(finance.qlm.qmx_balance).toBe(20_000 - money.due)
  expect(finance.coupon_list).not.toContain(coupon)
  expect(await orderOf(id)).toMatchObject({ total_amount_online: money.due, qlm_discount_amount: money.card })

  const cancel = () => sendCommand('HOTEL_CANCLE', { order_id: id, cancel_reason: 'Rain' })
  expect(await cancel()).toMatchObject({ code: 1 })
  expect([finance.qlm.qmx_balance, finance.coupon_list.includes(coupon)]).toEqual([20_000, true])
  // The second cancellation must be refused, not refunded once more.
  expect(await cancel()).toMatchObject({ code: 0, msg: expect.stringContaining('no longer') })
})

// Each row spoils a valid request in one way and names a part of the expected English message. The
// order of the checks matters: a second room also changes the price, but missing names are noticed
// before that, and nine adults fail on the rooms before their names are counted.
it.each<[string, (request: HotelOrderRequest) => Partial<HotelOrderRequest>]>([
  ['price has changed', ({ total_price }) => ({ total_price: total_price - 1 })],
  ['name of every guest', ({ person_list }) => ({ person_list: person_list.slice(1) })],
  ['name of every guest', ({ person_list }) => ({ room_count: 2, person_list })],
  ['how to reach you', () => ({ phone: '' })],
  ['coupon', () => ({ coupon_sn: '12345' })],
  ['no longer offered', () => ({ supplier_id: '12' })],
  ['no longer offered', () => ({ start_date: '2020-01-01' })],
  ['not enough rooms', () => ({ adults: '9' })],
])('refuses an invalid order: %s', async (reason, change) => {
  const { request } = await filledStay()
  expect(await send({ ...request, ...change(request) })).toMatchObject({
    code: 0,
    msg: expect.stringContaining(reason),
  })
})
