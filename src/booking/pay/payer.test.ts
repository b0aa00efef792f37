import { beforeEach, expect, it, vi } from 'vitest'
import { orderRound, reachSandbox } from '../../../sandbox/for-tests'
import { members } from '../../../sandbox/members'
import { clearSwitches, requests, setSwitch } from '../../../sandbox/switches'
import { simulatedApp, type SimulatedApp } from '@/phone/simulated-app'
import type { MethodName } from './pay-methods'
import { openPayments } from './open-payments'
import type { Bill, Choice } from './pay-page'
import { payOnce } from './payer'
import { roundPay as page } from '@/golf/order/pay'

const { finance } = members[0]!
const held = () => [finance.user_money, finance.qlm.qmx_balance]

beforeEach(() => {
  reachSandbox()
  clearSwitches()
  simulatedApp.value = undefined
  finance.user_money = 20_000.5
  finance.qlm.qmx_balance = 20_000
})

const card = { number: '4111111111111111', holder: 'Ann', expiry: '12/49', code: '737' }
const by = (name: MethodName, more: Partial<Choice> = {}): Choice => ({
  method: page.methods.find(({ string }) => string === name)!,
  wallets: {},
  ...more,
})

/** An unpaid order, with what a pay page needs. */
const unpaid = async (send = page.send) => {
  const order_id = (await orderRound()).ordersId!
  const load = async () => (await page.load({ order_id })).data
  const paymentStatus = async () => page.paymentStatus(await load())
  const bill = page.bill(await load(), page.methods[0]!)
  return { bill, paymentStatus, pay: (due: Bill, choice: Choice) => payOnce({ send, paymentStatus }, due, choice) }
}
const asked = () => requests.filter(({ key }) => key === 'ASK_PAYMENT_S').length

/** Answers in the payment app as soon as it opens. */
const answerInApp = (answer?: 'pay' | 'fail') =>
  vi.waitFor(() => {
    const app = simulatedApp.value as Extract<SimulatedApp, { app: 'pay' }> | undefined
    if (!app) throw new Error('No payment app yet')
    app.answer(answer)
  })

it('pays from the balance, or from the card with its password', async () => {
  const first = await unpaid()
  const due = Number(first.bill.due)
  expect(await first.pay(first.bill, by('ALIPAY-17', { wallets: { BALANCE: finance.user_money } }))).toEqual({
    kind: 'paid',
  })
  expect(held()).toEqual([20_000.5 - due, 20_000])

  const second = await unpaid()
  const wallets = { BALANCE: finance.user_money, QLM: finance.qlm.qmx_balance }
  expect(await second.pay(second.bill, by('WECHAT', { wallets, password: '000000' }))).toMatchObject({
    kind: 'failed',
    refusal: { wrongPassword: true },
  })
  expect(await second.pay(second.bill, by('WECHAT', { wallets, password: '202700' }))).toEqual({ kind: 'paid' })
  expect(held()).toEqual([20_000.5 - due, 20_000 - due])
  expect([await first.paymentStatus(), await second.paymentStatus()]).toEqual(['paid', 'paid'])
})

it('pays an order from the card with the values of the order form', async () => {
  const { ordersId, money, plan } = await orderRound({
    method: 'qlm',
    wish: { ticked: [14] },
    entries: { cardPassword: '202700' },
  })
  const bill: Bill = {
    orderId: ordersId!,
    due: money.online,
    currency: money.code,
    proof: [plan.golf_course_id, money.price],
  }
  expect(await page.send(bill, by('WECHAT', { wallets: { QLM: 20_000 }, password: '202700' }))).toEqual({ paid: true })
  expect(finance.qlm.qmx_balance).toBe(20_000 - money.online)
})

it.each(['WECHAT', 'ALIPAY'] as const)('returns the result of the payment app: %s', async method => {
  const { bill, pay, paymentStatus } = await unpaid()
  const tryOnce = async (answer?: 'pay' | 'fail') => {
    const [outcome] = await Promise.all([pay(bill, by(method)), answerInApp(answer)])
    return [outcome.kind, await paymentStatus()]
  }
  expect([await tryOnce(), await tryOnce('fail'), await tryOnce('pay')]).toEqual([
    ['cancelled', 'due'],
    ['failed', 'due'],
    ['paid', 'paid'],
  ])
})

it('pays the rest with another method if the balance is too low', async () => {
  finance.user_money = 100.9
  const { bill, pay } = await unpaid()
  await Promise.all([pay(bill, by('WECHAT', { wallets: { BALANCE: finance.user_money } })), answerInApp('pay')])
  expect(finance.user_money).toBeCloseTo(0.9, 5)
})

it.each<[MethodName, 'bank' | 'cashier']>([
  ['ALLINPAY', 'bank'],
  ['LAKALA', 'cashier'],
  ['ALIPAY-17', 'cashier'],
])('continues on a web page: %s', async (method, kind) => {
  const { bill, pay } = await unpaid()
  const outcome = await pay(bill, by(method, { card }))
  if (outcome.kind !== 'web') throw new Error(`No page: ${JSON.stringify(outcome)}`)
  expect(outcome.page).toBe(kind)
  expect((await fetch(outcome.address, { method: 'POST' })).status).toBe(200)
  // The service has the money already, and says so.
  expect(await pay(bill, by('WECHAT'))).toEqual({ kind: 'paid' })
})

it('sends no payment without a key for the bank card, and returns the reason', async () => {
  const { bill, pay } = await unpaid()
  setSwitch('SECRET_TRADE_KEY', { refuse: 'Closed for tonight' })
  expect(await pay(bill, by('ALLINPAY', { card }))).toMatchObject({
    kind: 'failed',
    refusal: { reason: 'Closed for tonight' },
  })
  setSwitch('SECRET_TRADE_KEY', { drop: true })
  expect(await pay(bill, by('ALLINPAY', { card }))).toMatchObject({ kind: 'failed', refusal: {} })
  setSwitch('SECRET_TRADE_KEY', {})
  expect([asked(), openPayments.has(bill.orderId)]).toEqual([0, false])
  expect(await pay(bill, by('ALLINPAY', { card: { ...card, expiry: '13/49' } }))).toMatchObject({
    kind: 'failed',
    refusal: { reason: 'Code:2003' },
  })
})

it('charges an order only once', async () => {
  const { bill, pay } = await unpaid()
  const wallets = { BALANCE: finance.user_money }
  expect(await pay(bill, by('WECHAT', { wallets }))).toEqual({ kind: 'paid' })
  const left = finance.user_money
  expect([await pay(bill, by('WECHAT', { wallets })), finance.user_money]).toEqual([{ kind: 'paid' }, left])
})

it('loads the order if the payment gets no answer', async () => {
  const wallets = { BALANCE: finance.user_money }
  const lost = await unpaid()
  setSwitch('ASK_PAYMENT_S', { drop: 'after' })
  expect(await lost.pay(lost.bill, by('WECHAT', { wallets }))).toEqual({ kind: 'paid' })

  const { bill, pay } = await unpaid()
  for (const silence of [{ drop: true }, { answer: '<h1>Bad gateway</h1>', status: 502 }]) {
    setSwitch('ASK_PAYMENT_S', silence)
    expect(await pay(bill, by('WECHAT', { wallets }))).toEqual({ kind: 'unknown' })
  }
  setSwitch('COURSE_ORDER_DETAIL', { drop: true })
  expect(await pay(bill, by('WECHAT', { wallets }))).toEqual({ kind: 'unknown' })
  // The first payment may still arrive, although the next one fails.
  setSwitch('ASK_PAYMENT_S', { refuse: 'Closed for tonight' })
  expect(await pay(bill, by('WECHAT', { wallets }))).toMatchObject({ kind: 'failed' })
  expect(openPayments.has(bill.orderId)).toBe(true)
})

it('opens the chosen payment app although the answer has empty fields for the others', async () => {
  const { bill, pay } = await unpaid()
  const data = { wechat_pay: [], ali: { pay_info: 'order=7' } }
  setSwitch('ASK_PAYMENT_S', { answer: { succeed: 1, data } })
  expect((await Promise.all([pay(bill, by('ALIPAY')), answerInApp('fail')]))[0]).toMatchObject({ kind: 'failed' })
  setSwitch('ASK_PAYMENT_S', { answer: { succeed: 1, data: { wechat_pay: [], ali: [] } } })
  expect(await pay(bill, by('ALIPAY'))).toEqual({ kind: 'paid' })
})

it('does not call a bank card refused if the service accepts it without the bank’s page', async () => {
  const { bill, pay } = await unpaid()
  setSwitch('ASK_PAYMENT_S', { answer: { succeed: 1, data: { wechat_pay: { prepayid: '7' } } } })
  expect(await pay(bill, by('ALLINPAY', { card }))).toEqual({ kind: 'unknown' })
  expect(openPayments.has(bill.orderId)).toBe(true)
})

it('does not call a bank card charged if the address of the bank’s page is missing', async () => {
  const { bill, pay } = await unpaid()
  setSwitch('ASK_PAYMENT_S', { answer: { succeed: 1, data: { resultCode: 'P000' } } })
  expect(await pay(bill, by('ALLINPAY', { card }))).toMatchObject({ kind: 'failed' })
  expect(openPayments.isReported(bill.orderId)).toBe(false)
})

it('refuses a payment for less than is due', async () => {
  const { bill, pay } = await unpaid()
  expect(await pay({ ...bill, proof: [bill.proof![0], 1] }, by('WECHAT', { wallets: { BALANCE: 1 } }))).toMatchObject({
    kind: 'failed',
    refusal: { reason: expect.stringContaining('price has changed') },
  })
  expect(finance.user_money).toBe(20_000.5)
})
