/*
 * Answers the order commands: listing, trips, the refundable amount, cancelling and refunding. A
 * handler first settles whose orders are meant, then turns them into rows or into a refusal in the
 * caller's language; lists are cut into pages last. Only the order list takes a phone number and
 * code, while the others are wrapped in forMembers.
 */
import type { TripRow } from '@/booking/order/listed'
import type { OrderCommands } from '@/booking/order/service'
import type { OrdersCommands } from '@/orders/service'
import { dayText } from '@/service/days'
import { cancelFor, refundable, refundFor } from '../booking/cancelling'
import { ordersWithPhone } from '../booking/guests'
import { orderOf, ordersOf } from '../booking/lifecycle'
import type { Order } from '../booking/order'
import { reasons } from '../booking/words'
import { forMembers, refuse, refuseGuest, type Answers, type Caller } from '../commands'
import { memberOf } from '../members'
import { pageOf } from '../paging'
import { checkGuest } from '../sign-in/codes'
import { sayIn, type Say } from '../words'

/** A member's orders, or those of a guest who has verified their phone number. */
const ordersFor = (
  caller: Caller,
  tel = '',
  code = '',
): { found: Order[] } | { refused: ReturnType<typeof refuse> } => {
  // Membership comes first: for a member, tel and code are ignored, even when they are sent along.
  const member = memberOf(caller)
  if (member) return { found: ordersOf(member) }
  if (!tel) return { refused: refuseGuest(caller) }
  const fault = checkGuest(tel, code)
  return fault ? { refused: refuse(sayIn(caller.language)(fault)) } : { found: ordersWithPhone(tel) }
}

/**
 * An order whose answers have no row adds nothing, so it drops out of the list without leaving a
 * gap.
 */
const rowsOf = (orders: Order[], say: Say) => orders.flatMap(order => order.answers.row?.(order, say) ?? [])

/** The upcoming orders, grouped by day. */
const tripsIn = (orders: Order[], say: Say): TripRow[][] => {
  // A Map keeps insertion order, so sorting by begins beforehand puts the days in date order. The
  // filter has already made a new array, so the sort leaves the caller's as it was.
  const days = new Map<string, TripRow[]>()
  orders
    .filter(({ stage }) => ['received', 'ready', 'travelling'].includes(stage))
    .sort((one, other) => one.begins - other.begins)
    .forEach(order => {
      const booking_day = dayText(new Date(order.begins))
      const trip = order.answers.trip?.(order, say)
      // An order without a trip opens no day, so no group is ever empty.
      if (trip) days.set(booking_day, [...(days.get(booking_day) ?? []), { ...trip, booking_day }])
    })
  // Pages of GET_MY_TRIP count these days, not orders: three trips on one day use up a single row.
  return [...days.values()]
}

export const orders: Answers<OrdersCommands & OrderCommands> = {
  GET_ORDER_LISTS: ({ page, rows, order_types, tel, verify_code }, caller) => {
    const orders = ordersFor(caller, tel, verify_code)
    if ('refused' in orders) return orders.refused
    const all = rowsOf(orders.found, sayIn(caller.language))
    const asked = order_types === 'ALL' ? all : all.filter(row => row.order_types === order_types)
    return { succeed: 1, data: { list: pageOf(asked, page, rows) } }
  },
  GET_MY_TRIP: forMembers(({ page, rows }, member, { language }) => ({
    succeed: 1,
    data: { list_v2: pageOf(tripsIn(ordersOf(member), sayIn(language)), page, rows) },
  })),
  REFUND_INFO_OTHER: forMembers(({ order_id }, member, { language }) => {
    const order = orderOf(member, order_id)
    return order ? { succeed: 1, data: { paid_amount: refundable(order) } } : refuse(sayIn(language)(reasons.noOrder))
  }),
  CANCEL_SKIING_ORDER: forMembers(cancelFor),
  CANCEL_ORDERS: forMembers(cancelFor),
  SUBMIT_REFUND_ORDER: forMembers(refundFor),
}
