import { readAmount } from '@/locales/amounts'
import { serviceNow } from '@/service/clock'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { requireServiceAnswer, type Answer } from '@/service/requests'
import type { OrderStates } from '../order/order-state'
import { payMethods } from './pay-methods'
import type { Bill, PayPage, PaymentStatus, Sum } from './pay-page'

/** What most orders tell of their payment. */
export interface PayableOrder {
  order_id: string
  order_status: Flag
  currency_code?: string
  total_amount: Amount
  due_amount: Amount
  paid_amount?: Amount
}

export interface Asked {
  order_id: string
}
/** With the moment from which its remaining seconds count. */
export type Loaded<Order> = Order & { answered: number }

/** Some verticals know an order by two names: it keeps the one that it was asked for by. */
export const loadWith =
  <Order extends object>(ask: (asked: Asked) => Promise<Answer<Order>>) =>
  async ({ order_id }: Asked): Promise<Answer<Loaded<Order>>> => {
    const answer = requireServiceAnswer(await ask({ order_id }))
    return { ...answer, data: { ...answer.data, order_id, answered: serviceNow() } }
  }

/** By the order's state; where that says nothing, by what is due. Nothing counts as paid that may not be. */
export const paymentStatusOf = (states: OrderStates, status: Flag | undefined, due: Amount): PaymentStatus => {
  const state = states[status ?? '']
  if (state?.tab === 'cancelled') return 'cancelled'
  if (state && state.tab !== 'unpaid') return 'paid'
  return readAmount(due) > 0 ? 'due' : 'booked'
}

/** What is still due, or what was paid. Some records tell only what the order costs. */
export const sumOf = (
  paymentStatus: PaymentStatus,
  code: string,
  { due, paid, total }: { due: Amount; paid?: Amount; total?: Amount },
): Sum | undefined => {
  if (paymentStatus === 'due') return { text: 'payTheAmount', money: { code, amount: due } }
  if (paymentStatus !== 'paid') return
  if (readAmount(paid)) return { text: 'amountPaid', money: { code, amount: paid! } }
  return readAmount(total) ? { text: 'totalOrder', money: { code, amount: total! } } : undefined
}

/** What most pay pages have in common. */
export const usualPay = (states: OrderStates) =>
  ({
    bill: ({ order_id, due_amount, currency_code = 'CNY' }: PayableOrder): Bill => ({
      orderId: order_id,
      due: due_amount,
      currency: currency_code,
    }),
    paymentStatus: ({ order_status, due_amount }: PayableOrder) => paymentStatusOf(states, order_status, due_amount),
    sum: (
      { currency_code = 'CNY', due_amount, paid_amount, total_amount }: PayableOrder,
      paymentStatus: PaymentStatus,
    ) => sumOf(paymentStatus, currency_code, { due: due_amount, paid: paid_amount, total: total_amount }),
    methods: payMethods(17, 9, 3, 14, 13),
    wallets: ['BALANCE', 'QLM'],
    back: 'orderList',
  }) satisfies Partial<PayPage<object, PayableOrder>>
