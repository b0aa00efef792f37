import { readAmount } from '@/locales/amounts'
import { dataOf, succeeded } from '@/service/requests'
import type { PaidOrder } from '../pay/pay-page'
import type { CancelledOrder } from './cancelling'
import { hasRefund, type Refund } from './refund'
import { askOrders, createOrderChange } from './service'

/** Loads the order and reads its state. */
export type OrderRecord<Order> = Pick<
  PaidOrder<{ order_id: string; order_sn: string }, Order>,
  'load' | 'paymentStatus'
>

export const isCancelled = async <Order>({ load, paymentStatus }: OrderRecord<Order>, order_id: string) =>
  paymentStatus(dataOf(await load({ order_id, order_sn: order_id }))) === 'cancelled'

const unknown: Refund = { back: 0, amountUnknown: true }

export const refundFor = async (order_id: string): Promise<Refund | undefined> => {
  const answer = await askOrders('REFUND_INFO_OTHER', { order_id })
  if (!succeeded(answer)) return
  const amount = readAmount(answer.data.paid_amount)
  return Number.isNaN(amount) ? unknown : { back: Math.max(0, amount) }
}

/** For orders that can be cancelled even if the service doesn't say how much is refunded. */
export const refundOrUnknown = async (order_id: string): Promise<Refund> => (await refundFor(order_id)) ?? unknown

interface Differences {
  loadRefund?: CancelledOrder['loadRefund']
  /** Golf orders have a command of their own and, with `type` 2, packages of golf and hotel, too. */
  golf?: { type?: 2 }
}

/** The commands that cancel most orders. The refund goes to the original payment method. */
export const usualCancellation = <Order>(
  order_id: string,
  record: OrderRecord<Order>,
  { loadRefund = () => refundFor(order_id), golf }: Differences = {},
): CancelledOrder => {
  /** Once a refund was requested, the service may no longer report one. */
  const isGone = async (refund?: Refund) => {
    const left = refund && hasRefund(refund) ? await loadRefund() : undefined
    return !!left && !left.amountUnknown && !hasRefund(left)
  }
  const changeWith = (refund?: Refund) =>
    createOrderChange({
      isCancelled: () => isCancelled(record, order_id),
      isRefundRequested: () => isGone(refund),
    })
  const change = changeWith()
  const about = { id: order_id }
  return {
    ...about,
    loadRefund,
    cancel: cancel_remark =>
      golf
        ? change('CANCEL_ORDERS', about, 'orderCancelFailure')({ order_id, cancel_remark, ...golf })
        : change('CANCEL_SKIING_ORDER', about, 'orderCancelFailure')({ order_id, cancel_remark }),
    askForRefund: refund =>
      changeWith(refund)('SUBMIT_REFUND_ORDER', about, 'submitApplyFailed')({ order_id, refund_method: 3 }),
  }
}
