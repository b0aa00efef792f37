/*
 * Answers what pay pages ask about one order: its amounts and the details to show. Two builders
 * make the handlers: answer serves one vertical and takes order_id, while rental serves car
 * rentals and takes order_sn. Both look up the order for the asking member, refuse if it is
 * missing or of another kind, and otherwise let a small tell function pick the fields.
 */
import type { PayableCommands, PayableOrder } from '@/checkout/payable-orders'
import type { RentalPayCommands } from '@/car-rental/order/pay'
import type { ClubRow, CarRow, OrderRow, SkiRow, TravelRow } from '@/orders/rows'
import { forMembers, refuse, type Answers } from '../commands'
import { dueOnline, paidOnline } from '../golf/order/record'
import { orderOf } from '../booking/life'
import { isRental } from '../orders/lists'
import type { Order, Vertical } from '../booking/order'
import { rentalRow, type OtherOrder, type RentalOrder } from '../orders/other-rows'
import { codeOf } from '../booking/stages'
import { reasons } from '../booking/words'
import { sayIn, type Say } from '../words'
import { surcharges } from '../booking/charge'

/** Orders of the other verticals, as their pay pages ask for them. */

const common = (order: Order): PayableOrder => ({
  order_id: order.id,
  order_sn: order.sn,
  order_status: codeOf(order),
  currency_code: order.currency,
  total_amount: order.total,
  due_amount: dueOnline(order),
})

/**
 * Rounds down to whole seconds: 90500 ms left gives 90. After the deadline the difference is
 * negative, and Math.max keeps the answer at 0.
 */
const secondsLeft = ({ payUntil }: Order) => Math.max(0, Math.floor((payUntil - Date.now()) / 1000))

/**
 * The Row type is the caller's claim, and the cast below takes it unchecked. The test of the
 * vertical is what keeps the row and tell in step, so the name and the Row type must be chosen
 * together.
 */
const answer = <Row extends OrderRow, Record>(vertical: Vertical, tell: (row: Row, order: Order) => Record) =>
  forMembers(({ order_id }: { order_id: string }, member, { language }) => {
    const order = orderOf(member, order_id)
    const say = sayIn(language)
    // The question mark lets one test cover both a missing order and an order of another vertical.
    if (order?.vertical !== vertical) return refuse(say(reasons.noOrder))
    // Fields from tell come last, so they would replace fields of the same name from common.
    return { succeed: 1, data: { ...common(order), ...tell((order as OtherOrder).row(order, say) as Row, order) } }
  })

const rental = <Record>(tell: (order: RentalOrder, say: Say) => Record) =>
  forMembers(({ order_sn }: { order_sn: string }, member, { language }) => {
    const order = orderOf(member, order_sn)
    const say = sayIn(language)
    return order && isRental(order) ? { succeed: 1, data: tell(order, say) } : refuse(say(reasons.noOrder))
  })

/**
 * One handler for two commands below. Both amounts come from dueOnline, so they are equal.
 */
const rentalDue = rental(order => ({
  order_sn: order.sn,
  order_type: 31,
  rmb_amount: dueOnline(order),
  due_amount: dueOnline(order),
  currency: order.currency,
  allinpay_addition_fee: surcharges.ALLINPAY,
}))

/**
 * Defaults such as the one for combo_name step in for undefined, but not for null. The ski price
 * is per ticket: a total of 600 for 3 gives 200. ORDERDETAIL and ZUCHEORDERDETAIL differ just in
 * the last argument to rentalRow.
 */
export const payableOrders: Answers<PayableCommands & RentalPayCommands> = {
  LIMIT_COMBO_ORDER_INFO: answer(
    'combo',
    ({ combo_name = '', base_image, start_vaild_time = '', end_vaild_time = '' }: TravelRow, order) => ({
      combo_info: { combo_name, title_img: base_image },
      start_vaild_time,
      end_vaild_time,
      remaining_time: secondsLeft(order),
    }),
  ),
  TRIP_ORDER_INFO: answer(
    'trip',
    ({ tourism_title = '', base_image, begin_date = '', end_date = '' }: TravelRow, order) => ({
      tourism_info: { title: tourism_title, img: base_image },
      paid_amount: paidOnline(order),
      begin_date,
      end_date,
    }),
  ),
  SEE_ORDER_INFO: answer('golfAndHotel', ({ tourism_title = '', start_day = '', end_day = '' }: TravelRow, order) => ({
    travel_title: tourism_title,
    tourism_id: order.id,
    begin_date: start_day,
    end_date: end_day,
  })),
  ORDER_DETAIL: answer('ski', ({ skiing_name, booking_plan_name, booking_num, booking_date }: SkiRow, order) => ({
    skiing_name,
    plan_name: booking_plan_name,
    price: order.total / booking_num,
    booking_num,
    booking_date,
  })),
  M_MEMBERSHIP_ORDER_INFO: answer('club', ({ card_name, issuer_name }: ClubRow) => ({ card_name, issuer_name })),
  ORDER_CAR_INFO: answer('car', ({ car_time, address, price_list }: CarRow) => ({ car_time, address, price_list })),
  ORDERPAYINFO: rentalDue,
  ZUCHEORDERINFO: rentalDue,
  ORDERDETAIL: rental((order, say) => rentalRow(order, say, false)),
  ZUCHEORDERDETAIL: rental((order, say) => rentalRow(order, say, true)),
}
