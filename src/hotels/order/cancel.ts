import { $classHeader, requireServiceAnswer, succeeded } from '@/service/requests'
import type { HotelAnswer } from '../service'
import { stayPay } from './pay'
import { askHotelOrder } from './service'

/** The answer may be lost when all is done: then the order knows. Nothing where it does not say so. */
const lookUp = async (order_id: string): Promise<HotelAnswer<unknown> | undefined> => {
  const order = await stayPay.load({ order_id })
  return succeeded(order) && stayPay.paymentStatus(order.data) === 'cancelled' ? { code: 1, data: {} } : undefined
}

export const cancelStay = (order_id: string, cancel_reason: string) =>
  askHotelOrder('HOTEL_CANCLE', { order_id, cancel_reason }, { header: $classHeader() })
    .then(requireServiceAnswer)
    .catch(() => lookUp(order_id).catch(() => undefined))
