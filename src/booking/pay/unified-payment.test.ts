import { beforeEach, expect, it } from 'vitest'
import { reachSandbox } from '../../../sandbox/for-tests'
import { members } from '../../../sandbox/members'
import { orderByNumber } from '../../../sandbox/booking/lifecycle'
import { clearSwitches, requests, setSwitch } from '../../../sandbox/switches'
import { latestOrders } from '@/booking/order/service'
import type { TravelRow } from '@/travel/order/listed'
import { payMethods } from './pay-methods'
import type { Bill, Choice } from './pay-page'
import type { Payment } from './service'
import { unifiedPayment } from './unified-payment'

const { finance } = members[0]!
const [cashier, weChat, foreignCard] = payMethods(17, 9, 13) as [Choice['method'], Choice['method'], Choice['method']]
const send = unifiedPayment({ password: 24, card: 1 })

beforeEach(() => {
  reachSandbox()
  clearSwitches()
  Object.assign(finance, { user_money: 300, qlm: { ...finance.qlm, qmx_balance: 10_000 } })
})

/** An unpaid package. */
const unpaidTrip = async (): Promise<Bill> => {
  const packages = await latestOrders<TravelRow>('TOURISM_ORDER')
  const trip = packages.find(row => row.travel_order_type === 'TRIP' && row.order_status === '1')!
  return { orderId: trip.order_id, due: orderByNumber(trip.order_id)!.price, currency: 'CNY' }
}
const sent = () => JSON.parse(requests.findLast(({ key }) => key === 'PAYMENT')!.body) as Payment

it('continues on a cashier page, in the payment app or on the bank’s page', async () => {
  const bill = await unpaidTrip()
  expect(await send(bill, { method: cashier, wallets: {} })).toMatchObject({ consume: { mUrl: expect.any(String) } })
  expect(sent().payment.third_party).toMatchObject({ method: 'CHINAPAY', pay_channel: 16 })
  expect(await send(bill, { method: weChat, wallets: {} })).toMatchObject({ consume: { prepayid: expect.any(String) } })
  const card = { number: '4111111111111111', holder: 'Ann', expiry: '12/49', code: '737' }
  expect(await send(bill, { method: foreignCard, wallets: {}, card })).toMatchObject({ bankPage: expect.any(String) })
  expect(requests.map(({ body }) => body).join()).not.toContain(card.number)
  setSwitch('PAYMENT', { answer: { succeed: 1, data: { third_party: { consume: [] } } } })
  expect(await send(bill, { method: weChat, wallets: { BALANCE: 300 } })).toEqual({ paid: true })
})

it('sends the card’s password encrypted, and pays from the card what the balance lacks', async () => {
  const bill = await unpaidTrip()
  const wallets = { BALANCE: 300, QLM: 10_000 }
  expect(await send(bill, { method: weChat, wallets, password: '111111' })).toMatchObject({
    refused: { wrongPassword: true },
  })
  expect(await send({ ...bill, due: 1 }, { method: weChat, wallets, password: '202700' })).toMatchObject({
    refused: {},
  })
  expect(await send(bill, { method: weChat, wallets, password: '202700' })).toEqual({ paid: true })
  expect(sent().payment.wallet).toEqual([
    { pay_type: 'BALANCE', pay_amount: 300 },
    { pay_type: 'QLM', pay_amount: bill.due },
  ])
  expect([finance.user_money, finance.qlm.qmx_balance]).toEqual([0, 10_300 - Number(bill.due)])
  expect(orderByNumber(bill.orderId)?.stage).toBe('received')
  expect(await send(bill, { method: weChat, wallets, password: '202700' })).toMatchObject({
    refused: { code: 'Code:2007' },
  })
})
