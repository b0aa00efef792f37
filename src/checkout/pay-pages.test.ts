import { expect, it } from 'vitest'
import { reachSandbox } from '../../sandbox/for-tests'
import { cancel, acceptPart } from '../../sandbox/booking/lifecycle'
import { members } from '../../sandbox/members'
import { allOrders, type Vertical } from '../../sandbox/booking/order'
import { isRented } from '../../sandbox/car-rental/order/rented'
import { resetSandbox } from '../../sandbox/reset'
import { clearSwitches, setSwitch } from '../../sandbox/switches'
import type { CommandKey } from '../../sandbox/which-command'
import { orderFault } from '@/booking/pay/order-fault'
import { partsOf } from '@/booking/pay/price-parts'
import { surchargeOf } from '@/booking/pay/surcharges'
import { checkoutPages } from './pages'
import { payPages } from './verticals'
import type { Choice } from '@/booking/pay/pay-page'

const unpaid = (name: keyof typeof checkoutPages, vertical: Vertical) => {
  const chinese = name === 'rentalPayChina'
  return allOrders().find(
    other => other.vertical === vertical && other.stage === 'unpaid' && (!isRented(other) || other.chinese === chinese),
  )!
}

/** Pays from the balance or, if the page has no wallets, on a cashier page. */
it.each<[keyof typeof checkoutPages, Vertical]>([
  ['golfPay', 'golf'],
  ['comboPay', 'combo'],
  ['tripPay', 'trip'],
  ['packagePay', 'golfAndHotel'],
  ['hotelPay', 'hotel'],
  ['skiPay', 'ski'],
  ['clubPay', 'club'],
  ['carPay', 'car'],
  ['rentalPay', 'rental'],
  ['rentalPayChina', 'rental'],
])('%s shows the order and its payment status', async (name, vertical) => {
  const order = unpaid(name, vertical)
  const held = members.indexOf(order.member)
  reachSandbox(`member-${held + 1}`)
  order.member.finance.user_money = 200_000
  const page = payPages[checkoutPages[name].address]!
  const load = async () => (await page.load({ order_id: order.id, order_sn: order.sn })).data

  const [method] = page.methods as [Choice['method']]
  const before = await load()
  const bill = page.bill(before, method)
  expect([page.paymentStatus(before), Number(bill.due), page.about(before).name]).toEqual([
    'due',
    order.price,
    expect.stringMatching(/\w/),
  ])
  const wallets: Choice['wallets'] = page.wallets.length ? { BALANCE: 200_000 } : {}
  const reply = await page.send(bill, { method, wallets })
  if (!page.wallets.length) return expect(reply).toMatchObject({ consume: { mUrl: expect.any(String) } })
  const after = await load()
  expect([reply, page.paymentStatus(after), order.member.finance.user_money]).toEqual([
    { paid: true },
    'paid',
    200_000 - order.price,
  ])
  // After a package's deposit, its record only has the total.
  const recorded = name === 'packagePay' ? order.total : order.price
  expect(page.sum!(after, 'paid')?.money).toEqual({ code: 'CNY', amount: recorded })
  cancel(order)
  expect(page.paymentStatus(await load())).toBe('cancelled')
})

/** The records of deposits and hotels only have the total. */
it.each<[keyof typeof checkoutPages, Vertical, ...lines: string[]]>([
  ['golfPay', 'golf', 'onlinePay', 'amountPaid', 'paymentPending'],
  ['comboPay', 'combo', 'totalOrder', 'amountPaid'],
  ['tripPay', 'trip', 'referToTheTotalPrice', 'amountPaid'],
  ['packagePay', 'golfAndHotel', 'referToTheTotalPrice'],
  ['hotelPay', 'hotel', 'totalOrder'],
  ['skiPay', 'ski', 'totalOrder', 'amountPaid'],
  ['clubPay', 'club', 'totalOrder', 'amountPaid'],
  ['mallPay', 'mall', 'totalOrder', 'amountPaid'],
  ['carPay', 'car', 'totalOrder', 'amountPaid'],
])('%s shows what was paid before', async (name, vertical, ...lines) => {
  resetSandbox()
  const order = unpaid(name, vertical)
  reachSandbox(`member-${members.indexOf(order.member) + 1}`)
  acceptPart(order, [{ from: 'balance', yuan: 4050 }])
  const page = payPages[checkoutPages[name].address]!
  const { data } = await page.load({ order_id: order.id })
  const bill = page.bill(data, page.methods[0]!)
  const { price: onlinePay, total } = order
  expect(Number(bill.due)).toBeCloseTo(onlinePay - 40.5)
  expect(partsOf(page.about(data), bill).map(({ label, money }) => [label, Number(money?.amount)])).toEqual(
    lines.map(label => [label, { onlinePay, amountPaid: 40.5 }[label] ?? total]),
  )
})

it.each<[keyof typeof checkoutPages, order: object, percent: number]>([
  ['mallPay', { payment: { due_amount: 1000 } }, 0],
  ['cardPay', { query: { type: 'buy', first_price: 1000 } }, 0],
  ['topUpPay', { query: { due_amount: 1000 } }, 3],
])('%s has this surcharge for foreign cards', (name, order, percent) => {
  const page = payPages[checkoutPages[name].address]!
  const card = page.methods.find(({ string }) => string === 'ALLINPAY')!
  expect(surchargeOf(page.bill(order, card), card, { ALLINPAY: 3 })).toBe(percent)
})

it.each<[keyof typeof checkoutPages, order_status: number, paid_amount: string | undefined, status: string]>([
  ['tripPay', 2, '1,288.50', 'paid'],
  ['tripPay', 2, '0.00', 'booked'],
  ['tripPay', 3, '9,588.50', 'paid'],
  ['skiPay', 3, '0', 'booked'],
  ['skiPay', 3, undefined, 'paid'],
])('%s, in state %d with nothing due and %s paid, is %s', (name, order_status, paid_amount, status) => {
  const page = payPages[checkoutPages[name].address]!
  expect(page.paymentStatus({ order_status, due_amount: 0, paid_amount })).toBe(status)
})

/** The record says neither the order's state nor anything but the sum. */
it.each<[keyof typeof checkoutPages, CommandKey, (sum?: string) => object]>([
  ['golfPay', 'COURSE_ORDER_DETAIL', due_amount => ({ orderInfo: { due_amount } })],
  ['comboPay', 'LIMIT_COMBO_ORDER_INFO', due_amount => ({ data: { due_amount } })],
  ['tripPay', 'TRIP_ORDER_INFO', due_amount => ({ data: { due_amount } })],
  ['packagePay', 'SEE_ORDER_INFO', due_amount => ({ data: { due_amount } })],
  ['hotelPay', 'HOTEL_ORDER_INFO', total_amount_online => ({ code: 1, data: { total_amount_online } })],
  ['skiPay', 'ORDER_DETAIL', due_amount => ({ data: { due_amount } })],
  ['clubPay', 'M_MEMBERSHIP_ORDER_INFO', due_amount => ({ data: { due_amount } })],
  ['carPay', 'ORDER_CAR_INFO', due_amount => ({ data: { due_amount } })],
  ['rentalPay', 'ORDERPAYINFO', rmb_amount => ({ data: { rmb_amount } })],
  ['mallPay', 'SHOP_ORDER_DETAIL', due_amount => ({ data: { payment: { due_amount } } })],
])('%s needs the sum due, and no other field', async (name, command, record) => {
  reachSandbox()
  setSwitch('ORDERDETAIL', { refuse: 'Busy' })
  const page = payPages[checkoutPages[name].address]!
  const load = (sum?: string) => {
    setSwitch(command, { answer: { succeed: 1, ...record(sum) } })
    return page.load({ order_id: '7', order_sn: '7' })
  }
  const answer = await load('500.20')
  expect(orderFault(page, answer)).toBeUndefined()
  expect(page.paymentStatus(answer.data)).toBe('due')
  for (const method of page.methods)
    expect(page.bill(answer.data, method)).toMatchObject({ orderId: '7', due: expect.anything(), currency: 'CNY' })
  expect(JSON.stringify(page.about(answer.data))).not.toMatch(/undefined|NaN|CNY 0/)
  expect(orderFault(page, await load())).toBe('systemError')
  clearSwitches()
})
