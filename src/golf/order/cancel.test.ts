import { beforeEach, expect, it } from 'vitest'
import { orderRound, reachSandbox } from '../../../sandbox/for-tests'
import { orderByNumber } from '../../../sandbox/booking/lifecycle'
import { members } from '../../../sandbox/members'
import { setSwitch } from '../../../sandbox/switches'
import { latestOrders } from '@/booking/order/service'
import { openPayments } from '@/booking/pay/open-payments'
import { payMethods } from '@/booking/pay/pay-methods'
import { skiOrders, type SkiRow } from '@/ski/order/listed'
import { is, type Flag } from '@/service/flags'
import { travelOrders, type TravelRow } from '@/travel/order/listed'
import { cancelRound } from './cancel'
import { roundPay } from './pay'
import { golfOrderStates } from './states'

const { finance } = members[0]!
beforeEach(() => reachSandbox())

const [weChat] = payMethods(9) as [ReturnType<typeof payMethods>[0]]

it('refunds a round once, to where it was paid from', async () => {
  finance.user_money = 20_000
  const order_id = (await orderRound()).ordersId!
  const order = async () => (await roundPay.load({ order_id })).data
  const allowed = async () => golfOrderStates[(await order()).order_status]?.can
  const bill = roundPay.bill(await order(), weChat)
  await roundPay.send(bill, { method: weChat, wallets: { BALANCE: 20_000 } })
  expect([finance.user_money, await allowed()]).toEqual([20_000 - Number(bill.due), ['cancel']])

  const { loadRefund, cancel, askForRefund } = cancelRound(order_id)
  expect(await loadRefund()).toEqual({ back: bill.due })
  setSwitch('COURSE_ORDER_DETAIL', { drop: true, times: 1 })
  expect(await loadRefund()).toEqual({ back: bill.due })
  expect(await cancel('Rain')).toMatchObject({ succeed: 1 })
  expect([(await loadRefund())?.back, await allowed()]).toEqual([bill.due, ['refund', 'bookAgain']])
  expect([!!(await askForRefund()), !!(await askForRefund())]).toEqual([true, false])
  expect([finance.user_money, (await loadRefund())?.back, await allowed()]).toEqual([
    20_000,
    0,
    ['review', 'bookAgain'],
  ])
})

it('does not call a round unpaid whose record is missing: it may be paid by an app', async () => {
  const order_id = (await orderRound()).ordersId!
  setSwitch('COURSE_ORDER_DETAIL', { drop: true, times: 1 })
  expect(await cancelRound(order_id).loadRefund()).toEqual({ back: 0, amountUnknown: true })
})

it('reports what was paid for a round: the charged sum, points or nothing', async () => {
  const orderInfo = { currency_code: 'JPY', online_paid_amount: '5,000', money_point: 600 }
  setSwitch('COURSE_ORDER_DETAIL', { answer: { succeed: 1, orderInfo }, times: 1 })
  setSwitch('REFUND_INFO_GOLF', { answer: { succeed: 1, data: null }, times: 3 })
  const pointsWorth = { code: 'JPY', amount: 600 }
  expect(await cancelRound('9').loadRefund()).toMatchObject({ paid: { code: 'JPY', amount: '5,000' }, pointsWorth })
  setSwitch('COURSE_ORDER_DETAIL', { answer: { succeed: 1, orderInfo }, times: 1 })
  openPayments.report('9', { code: 'CNY', amount: 250 })
  expect(await cancelRound('9').loadRefund()).toMatchObject({ paid: { code: 'CNY', amount: 250 }, pointsWorth })
  const atCourse = { online_paid_amount: 0, money_point: 0 }
  setSwitch('COURSE_ORDER_DETAIL', { answer: { succeed: 1, orderInfo: atCourse }, times: 1 })
  expect(await cancelRound('9').loadRefund()).toEqual({ back: 0, unpaid: true })
})

const isPaid = ({ order_status }: { order_status: Flag }) => !is(order_status, 1)

it('cancels ski and travel orders with commands of their own', async () => {
  const ski = (await latestOrders<SkiRow>('SKIING_ORDER')).find(isPaid)!
  const packages = await latestOrders<TravelRow>('TOURISM_ORDER')
  const trip = packages.find(row => row.travel_order_type === 'BALL_AND_HOTEL' && isPaid(row))!
  for (const [order, { order_id }] of [
    [skiOrders.cancellation!(ski), ski],
    [travelOrders.cancellation!(trip), trip],
  ] as const) {
    expect(await order.loadRefund()).toEqual({ back: orderByNumber(order_id)!.price })
    expect(await order.cancel('No time')).toMatchObject({ succeed: 1 })
    expect(await order.askForRefund()).toMatchObject({ succeed: 1 })
  }
  expect(await skiOrders.cancellation!({ ...ski, order_id: 'unknown' }).loadRefund()).toBeUndefined()
  expect(await travelOrders.cancellation!({ ...trip, order_id: 'unknown' }).loadRefund()).toEqual({
    back: 0,
    amountUnknown: true,
  })
})
