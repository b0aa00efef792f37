/*
 * Translates a kept ski order into the shapes that the order list, the trip list and the detail
 * page expect. Shared helpers supply status, dates and payment, while the ticket inside the order
 * supplies resort, plan and terms. The functions reach the general order code through
 * skiOrderAnswers, which each ski order carries with it.
 */
import { hundredths } from '@/service/money'
import type { SkiRow, SkiTrip } from '@/ski/order/listed'
import type { SkiOrder } from '@/ski/service'
import { begin, dueRow, madeAt, payable, priceOf, secondsLeft } from '../../booking/listed'
import { paidOnline, type Order, type OrderAnswers } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import type { Say } from '../../words'
import { cancelRules } from '../cancel-rules'
import { iconsOf, introOf } from '../records'
import type { SkiBooking } from './booking'

/**
 * Identifiers are sent as numbers here, whereas record sends them as strings.
 */
const row = (order: SkiBooking, say: Say): SkiRow => ({
  order_types: 'SKIING_ORDER',
  order_id: order.id,
  create_at: madeAt(order),
  ...priceOf(order),
  order_status: codeOf(order),
  order_status_name: wordOf(order, say),
  skiing_id: order.ticket.resort.id,
  skiing_name: say(order.ticket.resort.name),
  skiing_plan_id: order.ticket.plan,
  price_id: order.ticket.id,
  booking_plan_name: say(order.ticket.kind.name),
  booking_date: begin(order),
  start_day: begin(order),
  booking_num: order.count,
  payment_type: 1,
  due_payment: dueRow(order),
})

const trip = (order: SkiBooking, say: Say): Omit<SkiTrip, 'booking_day'> => ({
  order_types: 'SKIING_ORDER',
  order_id: order.id,
  skiing_name: say(order.ticket.resort.name),
  start_day: begin(order),
})

/**
 * The order's total is in yuan but its discounts are in hundredths, so only the latter are divided
 * by 100 directly. The price of one ticket is worked out from the total and rounded to hundredths:
 * 100 yuan for 3 tickets give 10000 / 3, rounded to 3333, thus 33.33. The remaining time is 0 once
 * the order has left the unpaid stage.
 */
const record = (order: SkiBooking, say: Say): SkiOrder => {
  const { ticket, count, off, contact, total } = order
  return {
    ...payable(order),
    order_status_name: wordOf(order, say),
    remaining_time: order.stage === 'unpaid' ? secondsLeft(order) : 0,
    create_at: madeAt(order),
    currency_code: order.currency,
    coupon_amount: off.coupon / 100,
    point_amount: off.points / 100,
    paid_amount: paidOnline(order),
    contact_name: contact.name,
    contact_phone: contact.phone,
    contact_email: contact.email,
    skiing_id: String(ticket.resort.id),
    skiing_name: say(ticket.resort.name),
    skiing_name_en: ticket.resort.name[0],
    skiing_plan_id: String(ticket.plan),
    price_id: String(ticket.id),
    booking_plan_name: say(ticket.kind.name),
    plan_options_icon: iconsOf(ticket, say),
    booking_num: count,
    booking_date: begin(order),
    booking_intro: introOf(ticket, say),
    cancel_rule: say(cancelRules[ticket.kind.cancel]),
    price: Math.round(hundredths(total) / count) / 100,
  }
}

type Teller<Answer> = (order: SkiBooking, say: Say) => Answer
/**
 * Adapts a function for ski bookings to the general Order type. The cast is not checked at run
 * time; it holds as long as these answers are attached to orders kept as SkiBooking.
 */
const ofSki =
  <Answer>(tell: Teller<Answer>) =>
  (order: Order, say: Say) =>
    tell(order as SkiBooking, say)

export const skiOrderAnswers: OrderAnswers = {
  name: ofSki(({ ticket }, say) => say(ticket.resort.name)),
  row: ofSki(row),
  trip: ofSki(trip),
  record: ofSki(record),
}
