/*
 * Answers a request to pay for an order: it checks the key when a wallet is to be used, leaves the
 * money to charge, and turns the outcome into the fields that belong to the payment method. The
 * order comes from orderOf, which has already cancelled it if its time to pay ran out.
 */
import { createHash } from 'node:crypto'
import type { AskPayment, AskPaymentData, PaymentAnswer } from '@/booking/pay/service'
import { hundredths } from '@/service/money'
import { settings } from '@/service/settings'
import type { Arrived } from '../commands'
import { dueOnline, type Order } from './order'
import { reasons } from './words'
import { withThousands } from '../poor-answers'
import type { Say } from '../words'
import { charge, type Charged } from './charge'

const methods: Record<string, 'WECHAT' | 'ALIPAY' | 'LAKALA' | 'ALLINPAY' | 'CHINAPAY'> = {
  9: 'WECHAT',
  3: 'ALIPAY',
  14: 'LAKALA',
  13: 'ALLINPAY',
  17: 'CHINAPAY',
}

/** The valid proofs for an order and its sum. Poor answers send the sum with thousands separators. */
const proofsOf = (order: Order) =>
  (order.answers.proofs?.(order) ?? [[order.id, dueOnline(order)]]).flatMap(([item, due]) =>
    [due, withThousands(due)].map(sum =>
      createHash('md5').update(`${order.id}${item}${sum}${settings.tradeDigits}`).digest('hex'),
    ),
  )

const dataOf = (charged: Exclude<Charged, { refused: unknown }>, method: string): AskPaymentData => {
  // Only ALLINPAY leads to a bankPage; the other methods carry their data in consume.
  if ('bankPage' in charged) return { resultCode: 'P000', pay_url: charged.bankPage }
  if ('paid' in charged) return {}
  const { consume } = charged
  if (method === 'WECHAT') return { wechat_pay: consume }
  if (method === 'LAKALA') return { lakala: consume }
  // For CHINAPAY, charge fills mUrl whenever it returns consume, so the assertion holds.
  return { ali: method === 'CHINAPAY' ? { errCode: 'SUCCESS', qrCode: consume.mUrl! } : consume }
}

/** Refusals with a code, for which the app has texts. */
const codes: Partial<Record<string, string>> = { paidAlready: 'Code:2007', badCard: 'Code:2003' }

export const takeAskedPayment = (asked: Arrived<AskPayment>, order: Order, say: Say): PaymentAnswer<AskPaymentData> => {
  // Only wrongPassword sets pay_pwd_err; a locked password does not.
  const refuse = (why: keyof typeof reasons | 'paidAlready' | 'badCard') => ({
    succeed: 0,
    pay_pwd_err: why === 'wrongPassword' ? 1 : 0,
    reason: codes[why] ?? say(reasons[why as keyof typeof reasons]),
    data: {},
  })
  const [balance, card] = [hundredths(asked.balance), hundredths(asked.gift_card)]
  // With 100 due and 30 already paid from a wallet, the default proof covers the remaining 70, so
  // a key made for 100 no longer fits. Orders past unpaid go straight to charge, which gives its
  // own reasons, such as paidAlready.
  if ((balance || card) && !proofsOf(order).includes(asked.key ?? '') && order.stage === 'unpaid')
    return refuse('price')
  const method = methods[asked.payment] ?? 'WECHAT'
  const charged = charge({ order, balance, card, password: asked.pay_pwd ?? '', method, foreignCard: asked.secret })
  return 'refused' in charged ? refuse(charged.refused) : { succeed: 1, data: dataOf(charged, method) }
}
