import type { IsNew } from '@/booking/order/order-matching'
import { latestOrders } from '@/booking/order/service'
import type { OrderQuery } from '@/booking/pay/usual-pay'
import { succeeded, type Answer } from '@/service/requests'
import type { TravelRow } from './listed'
import { travelOrderStates } from './states'

/** Finds the latest matching order. The rows of the list have too few details, so each order is loaded. */
export const findTravelOrder = async <Order>(
  kind: TravelRow['travel_order_type'],
  load: (asked: OrderQuery) => Promise<Answer<Order>>,
  isNew: IsNew,
  isSame: (order: Order) => boolean,
) => {
  const rows = (await latestOrders<TravelRow>('TOURISM_ORDER')).filter(
    ({ order_id, create_at, travel_order_type, order_status }) =>
      isNew(order_id, create_at) &&
      travel_order_type === kind &&
      travelOrderStates[kind][order_status]?.tab !== 'cancelled',
  )
  for (const { order_id } of rows) {
    const answer = await load({ order_id })
    // Without the details, it counts as a match; the user decides.
    if (!succeeded(answer) || isSame(answer.data)) return String(order_id)
  }
}
