import { serviceNow } from '@/service/clock'
import type { Flag } from '@/service/flags'
import type { Amount, Money } from '@/service/money'
import type { Answer } from '@/service/requests'
import type { OrderStates } from '../order/order-state'
import { payMethods } from './pay-methods'
import type { Bill, PayPage, Standing } from './pay-page'

/** What most orders tell of their payment. */
export interface PayableOrder {
  order_id: string
  order_sn: string
  order_status?: Flag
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
    const answer = await ask({ order_id })
    return { ...answer, data: { ...answer.data, order_id, answered: serviceNow() } }
  }

/** By the order's state; where that is not told, by what is due. */
export const standingOf = (states: OrderStates, status: Flag | undefined, due: Amount): Standing => {
  const tab = status === undefined ? undefined : states[status]?.tab
  if (tab === 'cancelled') return 'cancelled'
  if (status === undefined || tab === 'unpaid') return Number(due) > 0 ? 'due' : 'paid'
  return 'paid'
}

/** What most pay pages have in common. */
export const usualPay = (states: OrderStates) =>
  ({
    bill: ({ order_id, due_amount, currency_code = 'CNY' }: PayableOrder): Bill => ({
      orderId: order_id,
      due: due_amount,
      currency: currency_code,
    }),
    standing: ({ order_status, due_amount }: PayableOrder) => standingOf(states, order_status, due_amount),
    paid: ({ currency_code: code = 'CNY', paid_amount, total_amount }: PayableOrder): Money | undefined =>
      (paid_amount ?? total_amount) === undefined ? undefined : { code, amount: paid_amount ?? total_amount },
    methods: payMethods(17, 9, 3, 14, 13),
    wallets: ['BALANCE', 'QLM'],
    back: 'orderList',
  }) satisfies Partial<PayPage<object, PayableOrder>>
