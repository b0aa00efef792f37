import type { TextKey } from '@/locales'
import type { ListPage } from '@/ui/list/paged-list'
import type { CancelledOrder } from './cancelling'
import type { OrderCard, OrderSummary } from './order-card'
import type { OrderAction, OrderState, StateTab } from './order-state'

/** An order as the order list tells of it. Each vertical has fields of its own beside these; `order_types` says which. */
export interface ListedRow<Type extends string = string> {
  order_types: Type
  order_id: string
  create_at: string
}

/** The journal of trips tells less of an order, and gathers them by their day. */
export interface TripRow<Type extends string = string> {
  order_types: Type
  order_id: string
  booking_day: string
}

/** Where the buttons of an order lead, as far as that is a page of its own. */
type OrderWays<Row> = { [Action in Exclude<OrderAction, 'refund'>]?: (row: Row) => unknown }

/**
 * What the order tab has to know of a vertical's orders. Methods, so that one table holds those of all verticals.
 */
export interface ListedOrders<Row, Trip = never> {
  /** What the type is called in the menu, and its tab for the orders ahead. */
  name: TextKey
  ahead: TextKey
  /** Nothing for kinds of orders that the app does not know. */
  stateOf(row: Row): OrderState | undefined
  cardOf(row: Row): OrderCard
  tripOf?(trip: Trip): OrderSummary
  /** Where the service keeps them in a list of their own, and narrows that to one state itself. */
  fetch?(page: number, tab?: StateTab): Promise<ListPage<Row>>
  /** Opens the order's own page. */
  open(order: Row | Trip): unknown
  actions: OrderWays<Row>
  /** How it is cancelled over the list. */
  cancellation?(row: Row): CancelledOrder
}
