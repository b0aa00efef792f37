import type { Payment, PaymentAnswer, PaymentData } from '@/booking/pay/service'
import { hundredths } from '@/service/money'
import type { Arrived } from '../commands'
import { convert } from '../money'
import { dueOnline, type Order } from './order'
import { reasons } from './words'
import type { Say } from '../words'
import { charge, type Charge } from './charge'
import { openSecret } from './trade-keys'

const codes: Partial<Record<string, number | string>> = {
  wrongPassword: 3010,
  overdue: 30607,
  paidAlready: 'Code:2007',
  badCard: 'Code:2003',
}

/** Refusals with a code have no reason, as the app has texts for them. */
export const refusalFor = (why: string, say: Say) => ({
  code: codes[why] ?? 0,
  reason: why in codes ? '' : say(reasons[why as keyof typeof reasons]),
})

/** Rented cars are charged in their own currency with foreign cards, and in CNY with other methods. */
const dueBy = (method: string, order: Order) =>
  order.vertical === 'rental' && method !== 'ALLINPAY'
    ? convert(dueOnline(order), order.currency, 'CNY')
    : dueOnline(order)

export const takePayment = (
  { due_amount, payment, secret }: Arrived<Payment>,
  order: Order,
  say: Say,
): PaymentAnswer<PaymentData> => {
  const refuse = (why: string) => ({ succeed: 0, ...refusalFor(why, say), data: {} })
  // Only the amount shows whether a plan is bought or renewed.
  if (order.stage === 'unpaid' && order.brings?.renewal === Number(due_amount)) order.price = order.brings.renewal
  const due = hundredths(dueBy(payment.third_party.method, order))
  if (due && hundredths(due_amount as string) !== due) return refuse('price')
  const from = (name: string) => hundredths(payment.wallet?.find(({ pay_type }) => pay_type === name)?.pay_amount)
  const { method, ext_params } = payment.third_party
  const charged = charge({
    order,
    balance: from('BALANCE'),
    card: from('QLM'),
    password: (secret && openSecret(secret, order.id)?.[0]) || '',
    method: method as Charge['method'],
    foreignCard: ext_params.secret,
  })
  if ('refused' in charged) return refuse(charged.refused)
  if ('bankPage' in charged) return { succeed: 1, data: { resultCode: 'P000', pay_url: charged.bankPage } }
  return { succeed: 1, data: 'consume' in charged ? { third_party: { consume: charged.consume } } : {} }
}
