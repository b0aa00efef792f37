import type { TextKey } from '@/locales'
import type { Amount } from '@/service/money'
import type { ListPage } from '@/ui/list/paged-list'
import type { CancelledOrder } from './cancelling'
import type { OrderCard, OrderGist } from './order-card'
import type { OrderAction, OrderState, StateTab } from './order-state'

/** An order as the order list tells of it. Each vertical has fields of its own beside these; `order_types` says which. */
export interface ListedRow<Type extends string = string> {
  order_types: Type
  order_id: string
  order_sn: string
  create_at: string
  currency_code: string
  total_amount: Amount
}

/** In the journal of trips, orders are gathered by their day. */
export type TripRow<Row extends ListedRow = ListedRow> = Row & { booking_day: string }

/** Where the buttons of an order lead, as far as that is a page of its own. */
export type OrderWays<Row> = { [Action in Exclude<OrderAction, 'refund'>]?: (row: Row) => unknown }

/**
 * What the order tab has to know of a vertical's orders. Methods, so that one table holds those of all verticals.
 */
export interface ListedOrders<Row> {
  /** What the type is called in the menu, and its tab for the orders ahead. */
  name: TextKey
  ahead: TextKey
  /** Nothing for kinds of orders that the app does not know. */
  stateOf(row: Row): OrderState | undefined
  cardOf(row: Row): OrderCard
  /** Where it stands in the journal of trips, which tells less of it. */
  tripOf?(row: Row): OrderGist
  /** Where the service keeps them in a list of their own, and narrows that to one state itself. */
  fetch?(page: number, tab?: StateTab): Promise<ListPage<Row>>
  /** Opens the order's own page. */
  open(row: Row): unknown
  ways: OrderWays<Row>
  /** How it is cancelled over the list. */
  cancellation?(row: Row): CancelledOrder
}
