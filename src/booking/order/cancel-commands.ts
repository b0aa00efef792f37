import { readAmount } from '@/locales/amounts'
import { succeeded } from '@/service/requests'
import type { CancelledOrder } from './cancelling'
import type { Refund } from './refund'
import { askOrders } from './service'

/** Requests the refund of a cancelled order to the original payment method. */
const askForRefund = (order_id: string) => askOrders('SUBMIT_REFUND_ORDER', { order_id, refund_method: 3 })

const unknown: Refund = { back: 0, amountUnknown: true }

const refundFor = async (order_id: string): Promise<Refund | undefined> => {
  const answer = await askOrders('REFUND_INFO_OTHER', { order_id })
  if (!succeeded(answer)) return
  const amount = readAmount(answer.data.paid_amount)
  return Number.isNaN(amount) ? unknown : { back: Math.max(0, amount) }
}

/** For orders that can be cancelled even if the service doesn't say how much is refunded. */
export const refundOrUnknown = async (order_id: string): Promise<Refund> => (await refundFor(order_id)) ?? unknown

/** The commands that cancel most orders. */
export const usualCancellation = (order_id: string): CancelledOrder => ({
  id: order_id,
  loadRefund: () => refundFor(order_id),
  cancel: cancel_remark => askOrders('CANCEL_SKIING_ORDER', { order_id, cancel_remark }),
  askForRefund: () => askForRefund(order_id),
})

/** The commands for golf orders and, with `type` 2, packages of golf and hotel. */
export const golfCancellation = (
  order_id: string,
  loadRefund = () => refundFor(order_id),
  type?: 2,
): CancelledOrder => ({
  id: order_id,
  loadRefund,
  cancel: cancel_remark => askOrders('CANCEL_ORDERS', { order_id, cancel_remark, type }),
  askForRefund: () => askForRefund(order_id),
})
