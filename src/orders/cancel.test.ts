/*
 * Runs cancelling and refunding against the sandbox. One test follows a golf order paid from the
 * balance until its money is back; the other takes the first ski order and golf-and-hotel package
 * from the list through the same calls.
 */
import { beforeEach, expect, it } from 'vitest'
import { orderRound, reachSandbox } from '../../sandbox/for-tests'
import { members } from '../../sandbox/members'
import { payMethods } from '@/booking/pay/pay-methods'
import { teeTimePay } from '@/golf/order/pay'
import { golfOrderStates } from '@/golf/order/states'
import { askForRefund, cancelOrder, refundOf } from './cancel'
import { askOrders } from './service'

/**
 * This is the sandbox's own record, so setting the balance here affects the payment, and later
 * reads show what the refund did.
 */
const { finance } = members[0]!
beforeEach(() => reachSandbox())

const [weChat] = payMethods(9) as [ReturnType<typeof payMethods>[0]]

it('brings the money of a golf order back to where it came from, once', async () => {
  finance.user_money = 20_000
  const order_id = (await orderRound()).ordersId!
  const order = async () => (await teeTimePay.load({ order_id }))!
  const allowed = async () => golfOrderStates[(await order()).order_status]?.can
  const bill = teeTimePay.bill(await order(), weChat)
  await teeTimePay.send(bill, { method: weChat, wallets: { BALANCE: 20_000 } })
  // The balance has dropped by exactly the bill, and cancelling is the only action left open.
  expect([finance.user_money, await allowed()]).toEqual([20_000 - Number(bill.due), ['cancel']])

  expect(await refundOf('golf', order_id)).toBe(bill.due)
  expect(await cancelOrder('golf', order_id, 'Rain')).toMatchObject({ succeed: 1 })
  // Cancelling alone moves no money: the same sum is still owed, and the refund has now become
  // possible.
  expect([await refundOf('golf', order_id), await allowed()]).toEqual([bill.due, ['refund', 'bookAgain']])
  // The second request is refused, so the money can't come back twice.
  expect([(await askForRefund(order_id)).succeed, (await askForRefund(order_id)).succeed]).toEqual([1, 0])
  expect([finance.user_money, await refundOf('golf', order_id), await allowed()]).toEqual([
    20_000,
    0,
    ['review', 'bookAgain'],
  ])
})

it('cancels packages and everything else by their own commands', async () => {
  const {
    data: { list },
  } = await askOrders('GET_ORDER_LISTS', { page: 1, rows: 20, order_types: 'ALL' })
  const ski = list.find(row => row.order_types === 'SKIING_ORDER')!
  const trip = list.find(row => row.order_types === 'TOURISM_ORDER' && row.travel_order_type === 'BALL_AND_HOTEL')!
  for (const [kind, { order_id, total_amount }] of [
    ['other', ski],
    ['package', trip],
  ] as const) {
    expect(await refundOf(kind, order_id)).toBe(total_amount)
    expect(await cancelOrder(kind, order_id, 'No time')).toMatchObject({ succeed: 1 })
    expect(await askForRefund(order_id)).toMatchObject({ succeed: 1 })
  }
  // An order that the service can't find gives undefined, which callers can tell from a refund of
  // 0.
  expect(await refundOf('other', 'unknown')).toBeUndefined()
})
