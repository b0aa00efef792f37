import { $classHeader, requireServiceAnswer, succeeded } from '@/service/requests'
import type { HotelAnswer } from '../service'
import { stayPay } from './pay'
import { askHotelOrder } from './service'

/** The response may get lost after a successful cancellation, so look at the order's state. */
const lookUp = async (order_id: string): Promise<HotelAnswer<unknown> | undefined> => {
  const order = await stayPay.load({ order_id })
  return succeeded(order) && stayPay.paymentStatus(order.data) === 'cancelled' ? { code: 1, data: {} } : undefined
}

export const cancelStay = (order_id: string, cancel_reason: string) =>
  askHotelOrder('HOTEL_CANCLE', { order_id, cancel_reason }, { header: $classHeader() })
    .then(requireServiceAnswer)
    .catch(() => lookUp(order_id).catch(() => undefined))
