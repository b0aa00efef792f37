import { refundFor, usualCancellation } from '@/booking/order/cancel-commands'
import type { CancelledOrder } from '@/booking/order/cancelling'
import { readAmount } from '@/locales/amounts'
import { is } from '@/service/flags'
import { succeeded } from '@/service/requests'
import { changeMall } from '../service'
import { mallPay } from './pay'

/** The service only sends the refund in money. The points are in the order's record. */
const pointsOf = async (order_id: string) => {
  const order = await mallPay.load({ order_id })
  return succeeded(order) ? readAmount(order.data.payment.paid.points) || 0 : 0
}

export const goodsCancellation = (order_id: string, state: number | string = ''): CancelledOrder => {
  const loadRefund = async () => {
    const [refund, points] = await Promise.all([refundFor(order_id), pointsOf(order_id)])
    return refund && { ...refund, points }
  }
  return {
    ...usualCancellation(order_id, mallPay, { loadRefund }),
    unpaid: is(state, 1),
    goods: true,
    withoutReason: true,
    cancel: () =>
      changeMall('SUBMIT_CANCEL_ORDER', { id: order_id }, 'applyCancelFailedTips')({ order_id, refund_method: '2' }),
  }
}
