import type { SkiRow, SkiTrip } from '@/ski/order/listed'
import type { SkiOrder } from '@/ski/service'
import { begin, dueRow, madeAt, payable, priceOf } from '../../booking/listed'
import { paidOnline, type Told } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import type { Words } from '../../words'

export const dayAt = (resort: { id: number; name: Words; ticket: Words; tickets: number }): Told => ({
  row: (order, say): SkiRow => ({
    order_types: 'SKIING_ORDER',
    order_id: order.id,
    create_at: madeAt(order),
    ...priceOf(order),
    order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    skiing_id: resort.id,
    skiing_name: say(resort.name),
    skiing_plan_id: resort.id * 10,
    price_id: resort.id * 100,
    booking_plan_name: say(resort.ticket),
    booking_date: begin(order),
    start_day: begin(order),
    booking_num: resort.tickets,
    payment_type: 1,
    due_payment: dueRow(order),
  }),
  trip: (order, say): Omit<SkiTrip, 'booking_day'> => ({
    order_types: 'SKIING_ORDER',
    order_id: order.id,
    skiing_name: say(resort.name),
    start_day: begin(order),
  }),
  record: (order, say): SkiOrder => ({
    ...payable(order),
    currency_code: order.currency,
    paid_amount: paidOnline(order),
    skiing_name: say(resort.name),
    booking_plan_name: say(resort.ticket),
    booking_num: resort.tickets,
    booking_date: begin(order),
  }),
})
