import { clubPay } from './pay'
import { usualCancellation } from '@/booking/order/cancel-commands'
import type { CancelledOrder } from '@/booking/order/cancelling'

export const clubCancellation = (order_id: string): CancelledOrder => ({
  ...usualCancellation(order_id, clubPay),
  goods: true,
})
