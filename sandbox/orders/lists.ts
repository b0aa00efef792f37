/*
 * Turns orders into the rows of the order list, the rental list and the trip journal. Rentals have
 * a row shape of their own, so they are split off before the other orders reach rowOf.
 */
import type { OrderRow, RentalRow, TripRow } from '@/orders/rows'
import { dayText } from '@/service/days'
import type { Say } from '../words'
import { isGolf } from '../golf/order/booking'
import { golfRow } from '../golf/order/record'
import type { Order } from '../booking/order'
import { rentalRow, type OtherOrder, type RentalOrder } from './other-rows'

/** The lists that members find their orders in. */

export const isRental = (order: Order): order is RentalOrder => order.vertical === 'rental'

/**
 * The cast is unchecked: an order that is not golf must carry its own row function. Rentals have
 * none, so callers must filter them out first.
 */
const rowOf = (order: Order, say: Say): OrderRow =>
  isGolf(order) ? golfRow(order, say) : (order as OtherOrder).row(order, say)

export const rowsFor = (orders: Order[], type: string, say: Say) =>
  orders
    .filter(order => !isRental(order))
    .map(order => rowOf(order, say))
    .filter(({ order_types }) => type === 'ALL' || order_types === type)

/**
 * The status is compared after mapping because it is the row's code, not the order's stage; '-1'
 * lets all through.
 */
export const rentalRows = (orders: Order[], status: string, say: Say, chinese: boolean): RentalRow[] =>
  orders
    .filter(isRental)
    .map(order => rentalRow(order, say, chinese))
    .filter(row => status === '-1' || row.status === status)

/** What lies ahead, by days. */
export const tripsIn = (orders: Order[], say: Say): TripRow[][] => {
  // Days come out in date order because the orders are sorted before they are added and a Map
  // keeps insertion order.
  const days = new Map<string, TripRow[]>()
  orders
    .filter(order => !isRental(order) && ['received', 'ready', 'travelling'].includes(order.stage))
    .sort((one, other) => one.begins - other.begins)
    .forEach(order => {
      const booking_day = dayText(new Date(order.begins))
      const row = rowOf(order, say)
      // The journal has one name for all packages.
      const named =
        row.order_types === 'TOURISM_ORDER' ? { ...row, combo_name: row.combo_name ?? row.tourism_title } : row
      days.set(booking_day, [...(days.get(booking_day) ?? []), { ...named, booking_day }])
    })
  return [...days.values()]
}
