import { readAmount } from '@/locales/amounts'
import { succeeded } from '@/service/requests'
import type { CancelledOrder } from './cancelling'
import type { Refund } from './refund'
import { askOrders } from './service'

const header = { UserAgent: 'ZIDOZ/WxSmallApp' }

/** Asks for the money of a cancelled order, back to where it came from. */
const askForRefund = (order_id: string) => askOrders('SUBMIT_REFUND_ORDER', { order_id, refund_method: 3 })

const refundFor = async (order_id: string): Promise<Refund | undefined> => {
  const answer = await askOrders('REFUND_INFO_OTHER', { order_id })
  return succeeded(answer) ? { back: readAmount(answer.data.paid_amount) || 0 } : undefined
}

/** For orders that can be cancelled even if the service does not tell the refund. */
export const refundOrUnknown = async (order_id: string): Promise<Refund> =>
  (await refundFor(order_id)) ?? { back: 0, amountUnknown: true }

/** How most orders are cancelled. */
export const usualCancellation = (order_id: string): CancelledOrder => ({
  id: order_id,
  loadRefund: () => refundFor(order_id),
  cancel: cancel_remark => askOrders('CANCEL_SKIING_ORDER', { order_id, cancel_remark }, { header }),
  askForRefund: () => askForRefund(order_id),
})

/** Golf, and packages of golf and hotel, are cancelled by another command. */
export const golfCancellation = (
  order_id: string,
  loadRefund = () => refundFor(order_id),
  type?: 2,
): CancelledOrder => ({
  id: order_id,
  loadRefund,
  cancel: cancel_remark => askOrders('CANCEL_ORDERS', { order_id, cancel_remark, type }, { header }),
  askForRefund: () => askForRefund(order_id),
})
