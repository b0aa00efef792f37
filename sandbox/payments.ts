import { Hono } from 'hono'
import { randomUUID } from 'node:crypto'
import type { Orders } from '@/phone/pay'

/** Payments that wait for a payment app. The browser's stand-in for that app pays them here. */
const waiting = new Map<string, () => void>()

/** Opens a payment and gives the orders for the payment apps; `paid` is called once, when one of them was paid. */
export const openPayment = (paid: () => void): Orders => {
  const id = randomUUID()
  waiting.set(id, paid)
  return {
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
  }
}

const idOf = (order: Orders[keyof Orders]) =>
  typeof order === 'string' ? new URLSearchParams(order).get('out_trade_no') : order.prepayid

export const payments = new Hono()

/** An order without anything to buy, for trying the payment apps. */
payments.get('/sandbox/payments', context => context.json(openPayment(() => {})))

payments.post('/sandbox/payments', async context => {
  const id = idOf(await context.req.json()) ?? ''
  const paid = waiting.get(id)
  if (!waiting.delete(id)) return context.notFound()
  paid?.()
  return context.body(null, 204)
})
