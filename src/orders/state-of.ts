/*
 * Finds an order's state in two steps: its type selects a table, then its status code selects the
 * entry.
 */
import { rentalOrderStates } from '@/car-rental/order/states'
import { carOrderStates } from '@/car-service/order/states'
import { clubOrderStates } from '@/club-market/order/states'
import { golfOrderStates } from '@/golf/order/states'
import { hotelOrderStates } from '@/hotels/order/states'
import { skiOrderStates } from '@/ski/order/states'
import { travelOrderStates } from '@/travel/order/states'
import type { OrderState, OrderStates } from '@/booking/order/order-state'
import type { ListedOrder } from './rows'

/**
 * Functions rather than plain tables, because travel orders need the row itself to select one.
 */
const tables: Record<ListedOrder['order_types'], (row: ListedOrder) => OrderStates | undefined> = {
  BALL_ORDER: () => golfOrderStates,
  HOTEL_ORDER: () => hotelOrderStates,
  CAR_ORDER: () => carOrderStates,
  TOURISM_ORDER: row => ('travel_order_type' in row ? travelOrderStates[row.travel_order_type] : undefined),
  SKIING_ORDER: () => skiOrderStates,
  MEMBERSHIP_ORDER: () => clubOrderStates,
  CARRENTAL_ORDER: () => rentalOrderStates,
}

/**
 * The status field differs by vertical: rentals have `status`, hotels `hotel_order_status`, the
 * others `order_status`. Number and text codes find the same entry, as object keys are texts.
 */
const codeOf = (row: ListedOrder) =>
  'status' in row ? row.status : 'hotel_order_status' in row ? row.hotel_order_status : row.order_status

/** How an order stands, by the table of its vertical. Nothing for kinds of orders that the app does not know. */
export const stateOf = (row: ListedOrder): OrderState | undefined => {
  // The `?.` covers types that arrive at runtime without being in the union.
  const states = tables[row.order_types]?.(row)
  return states && (states[codeOf(row)] ?? {})
}
