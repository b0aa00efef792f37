import type { TextKey } from '@/locales'
import type { ListPage } from '@/ui/list/paged-list'
import type { CancelledOrder } from './cancelling'
import type { OrderCard, OrderSummary } from './order-card'
import type { OrderAction, OrderState, StateTab } from './order-state'

/** A row of the order list. Each vertical, given by `order_types`, adds its own fields. */
export interface ListedRow<Type extends string = string> {
  order_types: Type
  order_id: string
  create_at: string
}

/** An order in the list of trips, which has fewer fields and is grouped by day. */
export interface TripRow<Type extends string = string> {
  order_types: Type
  order_id: string
  booking_day: string
}

/** The buttons of an order that open a page. */
type RowActions<Row> = { [Action in OrderAction]?: (row: Row) => unknown }

/** A vertical's orders in the order tab. With methods, as these allow one table for all verticals' types. */
export interface ListedOrders<Row, Trip = never> {
  /** The vertical's name in the menu. */
  name: TextKey
  /** The name of the tab for upcoming orders. */
  ahead: TextKey
  /** Undefined for unknown kinds of orders. */
  stateOf(row: Row): OrderState | undefined
  cardOf(row: Row): OrderCard
  tripOf(trip: Trip): OrderSummary
  /** For orders that the service lists by a command of their own, filtered by state. */
  fetch?(page: number, tab?: StateTab): Promise<ListPage<Row>>
  /** Opens the order's own page. */
  open(order: Row | Trip): unknown
  actions: RowActions<Row>
  /** For orders that can be cancelled in the list. */
  cancellation?(row: Row): CancelledOrder
}
