import { noAnswer, requireServiceAnswer, succeeded } from '@/service/requests'
import type { HotelAnswer } from '../service'
import { stayPay } from './pay'
import { askHotelOrder } from './service'

/** The service also refuses to cancel what is cancelled already, as after a lost answer. The order's state decides. */
const lookUp = async (order_id: string): Promise<HotelAnswer<unknown> | undefined> => {
  const order = await stayPay.load({ order_id })
  return succeeded(order) && stayPay.paymentStatus(order.data) === 'cancelled' ? { code: 1, data: {} } : undefined
}

export const cancelStay = async (order_id: string, cancel_reason: string) => {
  const answer = await askHotelOrder('HOTEL_CANCLE', { order_id, cancel_reason })
    .then(requireServiceAnswer)
    .catch(noAnswer)
  return answer && succeeded(answer) ? answer : ((await lookUp(order_id).catch(noAnswer)) ?? answer)
}
