import type { SkiRow } from '@/ski/order/listed'
import { begin, dueRow, commonRow } from '../../booking/listed'
import type { Order } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import type { Say, Words } from '../../words'

export const skiRow =
  (resort: { id: number; name: Words; ticket: Words; tickets: number }) =>
  (order: Order, say: Say): SkiRow => ({
    ...commonRow(order),
    order_types: 'SKIING_ORDER',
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
  })
