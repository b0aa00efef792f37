import { readAmount } from '@/locales/amounts'
import { serviceNow } from '@/service/clock'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { requireServiceAnswer, type Answer } from '@/service/requests'
import type { OrderStates } from '../order/order-state'
import { payMethods } from './pay-methods'
import type { Bill, PayPage, PaymentStatus, Sum } from './pay-page'

/** The payment fields that most orders have. */
export interface PayableOrder {
  order_id: string
  order_status: Flag
  currency_code?: string
  total_amount: Amount
  due_amount: Amount
  paid_amount?: Amount
}

export interface OrderQuery {
  order_id: string
}
/** `answered` is the time of the answer, from which the seconds left for the payment count. */
export type LoadedOrder<Order> = Order & { answered: number }

/** Keeps the `order_id` of the request, as some verticals have a second number in the record. */
export const loadWith =
  <Order extends object>(ask: (asked: OrderQuery) => Promise<Answer<Order>>) =>
  async ({ order_id }: OrderQuery): Promise<Answer<LoadedOrder<Order>>> => {
    const answer = requireServiceAnswer(await ask({ order_id }))
    return { ...answer, data: { ...answer.data, order_id, answered: serviceNow() } }
  }

/** Derived from the order's state or, if that is unknown, from the sum due. When in doubt, the order isn't paid. */
export const paymentStatusOf = (states: OrderStates, status?: Flag, due?: Amount): PaymentStatus => {
  const state = states[status ?? '']
  if (state?.tab === 'cancelled') return 'cancelled'
  if (state && state.tab !== 'unpaid') return 'paid'
  // A missing sum doesn't mean that nothing is due.
  return readAmount(due) <= 0 ? 'booked' : 'due'
}

/** The sum due or the sum paid. Some records only have the total. */
export const sumOf = (
  paymentStatus: PaymentStatus,
  code: string,
  { due, paid, total }: { due: Amount; paid?: Amount; total?: Amount },
): Sum | undefined => {
  if (paymentStatus === 'due')
    return readAmount(due) ? { text: 'payTheAmount', money: { code, amount: due } } : undefined
  if (paymentStatus !== 'paid') return
  if (readAmount(paid)) return { text: 'amountPaid', money: { code, amount: paid! } }
  return readAmount(total) ? { text: 'totalOrder', money: { code, amount: total! } } : undefined
}

/** The defaults for most pay pages. */
export const usualPay = (states: OrderStates) =>
  ({
    bill: ({ order_id, due_amount, currency_code }: PayableOrder): Bill => ({
      orderId: order_id,
      due: due_amount,
      currency: currency_code || 'CNY',
    }),
    paymentStatus: ({ order_status, due_amount, paid_amount }: PayableOrder) => {
      const found = paymentStatusOf(states, order_status, due_amount)
      const paid = readAmount(paid_amount)
      if (found === 'due' || found === 'cancelled' || Number.isNaN(paid)) return found
      // Points or a coupon can leave nothing to pay, and some packages ask for no deposit.
      return paid > 0 ? 'paid' : 'booked'
    },
    sum: ({ currency_code, due_amount, paid_amount, total_amount }: PayableOrder, paymentStatus: PaymentStatus) =>
      sumOf(paymentStatus, currency_code || 'CNY', { due: due_amount, paid: paid_amount, total: total_amount }),
    methods: payMethods(17, 9, 3, 14, 13),
    wallets: ['BALANCE', 'QLM'],
    back: 'orderList',
  }) satisfies Partial<PayPage<object, PayableOrder>>
