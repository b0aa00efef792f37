import type { OrdersCommands } from '@/orders/service'
import { forMembers, refuse, refuseGuest, type Answers, type Caller } from '../commands'
import { memberOf, restoreMembers } from '../members'
import { pageOf } from '../paging'
import { sayIn } from '../words'
import { cancelFor, refundable, refundFor } from '../booking/cancelling'
import { makeGolfSamples } from '../golf/order/samples'
import { ordersBehind } from '../booking/guests'
import { orderOf, ordersOf } from '../booking/life'
import { rentalRows, rowsFor, tripsIn } from './lists'
import { forgetOrders } from '../booking/order'
import { makeOtherSamples } from './other-samples'
import { reasons } from '../booking/words'

/** Members hold again what they held at the start, and have the orders of then. */
export const startAnew = () => {
  restoreMembers()
  forgetOrders()
  makeGolfSamples()
  makeOtherSamples()
}
startAnew()

const ordersFor = (caller: Caller, tel = '', code = '') => {
  const member = memberOf(caller)
  return member ? ordersOf(member) : ordersBehind(tel, code)
}

const rentals = (chinese: boolean): Answers<OrdersCommands>['ORDERLIST'] =>
  forMembers(({ page, limit, status }, member, { language }) => ({
    succeed: 1,
    data: { list: pageOf(rentalRows(ordersOf(member), status, sayIn(language), chinese), page, limit) },
  }))

export const orders: Answers<OrdersCommands> = {
  GET_ORDER_LISTS: ({ page, rows, order_types, tel, verify_code }, caller) => {
    const found = ordersFor(caller, tel, verify_code)
    if (!found) return tel ? refuse(sayIn(caller.language)(reasons.guestCode)) : refuseGuest(caller)
    return { succeed: 1, data: { list: pageOf(rowsFor(found, order_types, sayIn(caller.language)), page, rows) } }
  },
  GET_MY_TRIP: forMembers(({ page, rows }, member, { language }) => ({
    succeed: 1,
    data: { list_v2: pageOf(tripsIn(ordersOf(member), sayIn(language)), page, rows) },
  })),
  ZUCHEORDERLIST: rentals(true),
  ORDERLIST: rentals(false),
  REFUND_INFO_OTHER: forMembers(({ order_id }, member, { language }) => {
    const order = orderOf(member, order_id)
    return order ? { succeed: 1, data: { paid_amount: refundable(order) } } : refuse(sayIn(language)(reasons.noOrder))
  }),
  CANCEL_SKIING_ORDER: forMembers(cancelFor),
  SUBMIT_REFUND_ORDER: forMembers(refundFor),
}
