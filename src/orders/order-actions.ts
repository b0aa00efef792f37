import type { CancelledOrder, Cancelling } from '@/booking/order/cancelling'
import type { OrderAction } from '@/booking/order/order-state'
import { sameId } from '@/service/id'
import { verticalOf, type ListedOrder, type Trip } from './listed-orders'

export const openOrder = (row: ListedOrder | Trip) => verticalOf(row)?.open(row)

export const isCancelledIn = (rows: readonly ListedOrder[], { id }: CancelledOrder) =>
  rows.some(row => {
    const vertical = verticalOf(row)
    return sameId(vertical?.cancellation?.(row).id, id) && vertical?.stateOf(row)?.tab === 'cancelled'
  })

/** Runs the action of an order's button. */
export const actOn = (row: ListedOrder, action: OrderAction, { start }: Cancelling) => {
  const { actions, cancellation, stateOf } = verticalOf(row)!
  const act = actions[action]
  if (act) return act(row)
  if (cancellation && action === 'cancel')
    return start({ ...cancellation(row), unpaid: stateOf(row)?.tab === 'unpaid' })
}
