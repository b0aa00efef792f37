import { askGolfOrder } from '@/golf/order/service'
import { hundredths } from '@/service/money'
import type { CancelledOrder } from '@/booking/order/cancelling'
import type { ListedOrder } from './rows'
import { askOrders } from './service'

/** Golf orders, packages of golf and hotel, and all others have commands of their own. */
type CancelKind = 'golf' | 'package' | 'other'

const header = { UserAgent: 'ZIDOZ/WxSmallApp' }

/** What was paid for an order and comes back once it is cancelled; nothing where the service does not tell. */
export const refundOf = async (kind: CancelKind, order_id: string) => {
  if (kind !== 'golf') {
    const { succeed, data } = await askOrders('REFUND_INFO_OTHER', { order_id })
    return Number(succeed) ? Number(data.paid_amount) : undefined
  }
  const { succeed, data } = await askGolfOrder('REFUND_INFO_GOLF', { order_id })
  if (!Number(succeed)) return
  const paid = [data.qlm, data.balance, data.third_party].map(part => Math.max(0, hundredths(part?.money_paid)))
  return paid.reduce((sum, part) => sum + part, 0) / 100
}

export const cancelOrder = (kind: CancelKind, order_id: string, cancel_remark: string) => {
  if (kind === 'other') return askOrders('CANCEL_SKIING_ORDER', { order_id, cancel_remark }, { header })
  return askGolfOrder(
    'CANCEL_ORDERS',
    { order_id, cancel_remark, ...(kind === 'package' && { type: 2 as const }) },
    { header },
  )
}

/** Asks for the money of a cancelled order, back to where it came from. */
export const askForRefund = (order_id: string) => askOrders('SUBMIT_REFUND_ORDER', { order_id, refund_method: 3 })

/** What the cancel sheets need of one order. */
export const cancellation = (kind: CancelKind, order_id: string): CancelledOrder => ({
  owed: () => refundOf(kind, order_id),
  cancel: reason => cancelOrder(kind, order_id, reason),
  askForRefund: () => askForRefund(order_id),
})

export const cancellationOf = (row: ListedOrder) => {
  if (row.order_types === 'BALL_ORDER') return cancellation('golf', row.order_id)
  if (row.order_types === 'TOURISM_ORDER' && row.travel_order_type === 'BALL_AND_HOTEL')
    return cancellation('package', row.order_id)
  return cancellation(
    'other',
    'order_id' in row && row.order_types !== 'MEMBERSHIP_ORDER' ? row.order_id : row.order_sn,
  )
}
