import { Hono } from 'hono'
import { randomUUID } from 'node:crypto'
import type { Orders } from '@/phone/pay'

/** Open payments in a payment app. The simulated app in the browser completes them here. */
const waiting = new Map<string, () => boolean>()

/** Opens a payment. `take` is called once when it is paid, and returns whether the payment is accepted. */
export const openPayment = (take: () => boolean) => {
  const id = randomUUID()
  waiting.set(id, take)
  return id
}

export const completePayment = (id: string) => {
  const take = waiting.get(id)
  waiting.delete(id)
  return take?.() ?? false
}

/** The parameters for the payment apps. */
export const ordersFor = (id: string): Orders => ({
  wechat: {
    appid: 'wx-sandbox',
    noncestr: id.slice(0, 8),
    package: 'Sign=WXPay',
    partnerid: 'sandbox',
    prepayid: id,
    timestamp: String(Math.trunc(Date.now() / 1000)),
    sign: 'sandbox',
  },
  alipay: `app_id=sandbox&out_trade_no=${id}&sign=sandbox`,
})

const idOf = (order: Orders[keyof Orders]) =>
  typeof order === 'string' ? new URLSearchParams(order).get('out_trade_no') : order.prepayid

export const payments = new Hono()

/** An empty payment, for trying the payment apps. */
payments.get('/sandbox/payments', context => context.json(ordersFor(openPayment(() => true))))

payments.post('/sandbox/payments', async context => {
  const id = idOf(await context.req.json()) ?? ''
  return completePayment(id) ? context.body(null, 204) : context.notFound()
})
