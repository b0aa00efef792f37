/*
 * Passes a click on an order to its vertical, which knows the pages and actions.
 */
import type { Cancelling } from '@/booking/order/cancelling'
import type { OrderAction } from '@/booking/order/order-state'
import { verticalOf, type ListedOrder, type Trip } from './listed-orders'

export const openOrder = (row: ListedOrder | Trip) => verticalOf(row)?.open(row)

/** Runs the action of an order's button. */
export const actOn = (row: ListedOrder, action: OrderAction, { start }: Cancelling) => {
  // The row must be of a known type, or this throws; `openOrder` does nothing in that case.
  const { actions, cancellation, stateOf } = verticalOf(row)!
  const act = actions[action]
  if (act) return act(row)
  // Cancelling goes through the shared sheet, told whether the order is still unpaid.
  if (cancellation && action === 'cancel')
    return start({ ...cancellation(row), unpaid: stateOf(row)?.tab === 'unpaid' })
}
