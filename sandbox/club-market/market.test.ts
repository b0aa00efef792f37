/*
 * Runs the club market from order to payment: orders go in through askClubMarket, and their
 * payment is read and made through clubPay and clubPurchase. Where a test needs more than that, it
 * reaches into the sandbox itself, to fill a wallet, cancel an order or count the stock.
 */
import { beforeEach, expect, it } from 'vitest'
import { clubPay, clubPurchase } from '@/club-market/order/pay'
import { askClubMarket, payModes } from '@/club-market/service'
import { cancel, orderByNumber } from '../booking/lifecycle'
import { reachSandbox } from '../for-tests'
import { resetSandbox } from '../reset'
import { openOffer, purchaseWish } from './for-tests'
import { memberships } from './memberships'
import { left } from './order/stock'

// The stock test buys a plan's whole stock, so orders that earlier tests placed for the same offer
// must be gone by then.
beforeEach(() => {
  resetSandbox()
  reachSandbox()
})

const buy = async (offer = openOffer(), quantity = 2) => {
  const { membership: membership_id, plan: price_id, contact } = purchaseWish({}, offer)
  // The form keeps the phone code apart, and the command is sent without it.
  const { phoneCode: _, ...reached } = contact
  const fields = { order_from: '1', business_type: 1, membership_id, price_id, quantity, remarks: '' } as const
  return askClubMarket('M_SUBMIT_MEMBERSHIP_ORDER', { ...fields, ...reached })
}
/**
 * Returns the status, the amount due and the state code together. With order_type balance it looks
 * at the second payment of the same order.
 */
const paymentStatus = async (order_id: string, order_type?: 'balance') => {
  const { data } = await clubPay.load({ order_id, order_type })
  return [clubPay.paymentStatus(data), data.due_amount, data.order_status]
}

it('sells memberships of many clubs, countries and currencies', () => {
  const clubs = new Set(memberships.map(({ club }) => club))
  const countries = new Set([...clubs].map(({ country }) => country))
  // At most 12 clubs in China and 5 in each of 11 other countries make 67 clubs with two
  // memberships each, so 134 is the upper bound.
  expect(memberships.length).toBeGreaterThanOrEqual(120)
  expect([clubs.size >= 60, countries.size]).toEqual([true, 12])
})

it('takes the deposit first, then the balance, and only then completes the order', async () => {
  const offer = openOffer()
  const { order_id } = (await buy(offer)).data as { order_id: string }
  // A fifth is the deposit share of 0.2 in place-order: two at 150,000 make 300,000, with 60,000
  // due first and 240,000 later.
  const [total, deposit] = [offer.plan.price * 2, (offer.plan.price * 2) / 5]
  expect(await paymentStatus(order_id)).toEqual(['due', deposit, '1'])
  const member = orderByNumber(order_id)!.member
  // The wallet holds exactly the total, so the zero at the end shows that both payments together
  // took neither more nor less.
  member.finance.user_money = total
  const pay = async (order_type?: 'balance') => {
    const { data } = await clubPay.load({ order_id, order_type })
    const [method] = clubPay.methods as [(typeof clubPay.methods)[0]]
    return clubPay.send(clubPay.bill(data, method), { method, wallets: { BALANCE: total } })
  }
  expect(await pay()).toEqual({ paid: true })
  // The deposit counts as paid although a balance is still due. State 2 turns into 4 only after
  // the second payment.
  expect(await paymentStatus(order_id)).toEqual(['paid', total - deposit, '2'])
  expect(await paymentStatus(order_id, 'balance')).toEqual(['due', total - deposit, '2'])
  expect(await pay('balance')).toEqual({ paid: true })
  expect(await paymentStatus(order_id, 'balance')).toEqual(['paid', 0, '4'])
  expect(member.finance.user_money).toBe(0)
})

it('asks for no payment if the membership is paid at the club', async () => {
  const { order_id } = (await buy(openOffer(payModes.later), 1)).data as { order_id: string }
  const { data } = await clubPurchase.load({ order_id })
  expect(clubPurchase.paymentStatus(data)).toBe('booked')
  // Even with state 1 and the whole price due the status must stay booked, because such an order
  // is settled at the club.
  const unpaid = { ...data, order_status: '1', due_amount: data.total_amount }
  expect(clubPurchase.paymentStatus(unpaid)).toBe('booked')
})

it('sells no more than the stock, and restocks cancelled orders', async () => {
  const offer = openOffer()
  const { stock } = offer.plan
  const { order_id } = (await buy(offer, stock)).data as { order_id: string }
  expect([left(offer.plan), (await buy(offer, 1)).succeed]).toEqual([0, 0])
  // Cancelling takes the order out of what left counts, so the stock returns without being written
  // back.
  cancel(orderByNumber(order_id)!)
  expect(left(offer.plan)).toBe(stock)
})
