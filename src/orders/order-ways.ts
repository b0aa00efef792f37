/*
 * Opens an order or carries out its button by looking up the order's vertical; a vertical's own
 * way comes first, and the shared cancelling flow serves the rest.
 */
import type { Cancelling } from '@/booking/order/cancelling'
import type { OrderAction } from '@/booking/order/order-state'
import { verticalOf, type ListedOrder, type Trip } from './listed-orders'

export const openOrder = (row: ListedOrder | Trip) => verticalOf(row)?.open(row)

/** Does what a button of an order promises. */
export const actOn = (row: ListedOrder, action: OrderAction, { start, refund }: Cancelling) => {
  const { ways, cancellation, stateOf } = verticalOf(row)!
  // A refund has no entry in `ways`; it always goes through `cancellation`, and does nothing
  // without one.
  const way = action === 'refund' ? undefined : ways[action]
  if (way) return way(row)
  const order = cancellation && { ...cancellation(row), unpaid: stateOf(row)?.tab === 'unpaid' }
  if (order && action === 'refund') return refund(order)
  if (order && action === 'cancel') return start(order)
}
