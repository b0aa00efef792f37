import { mayBeOn, maySay } from '@/booking/order/may-be'
import type { OrderForm } from '@/booking/order/ordering'
import { latestOrders } from '@/booking/order/service'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import { ownAnswer, succeeded } from '@/service/requests'
import type { SkiRow } from '../order/listed'
import { skiPay } from '../order/pay'
import { skiOrderStates } from '../order/states'
import { skiPages } from '../pages'
import { askSki, type PlanQuery } from '../service'
import type { Contact } from './contact'

export interface TicketWish {
  plan: PlanQuery
  count: number
  contact: Contact
  coupon_no: string
  points: number
}

/** By this an order of tickets is known again. */
interface Tickets {
  resort: string
  plan: string
  date: string
  count: number
}

const china = '86'
/** The service has no field for the dialling code. */
const remarkOf = ({ phoneCode, contact_phone }: Contact) =>
  phoneCode === china ? '' : `+${phoneCode} ${contact_phone}`

export const ticketsForm: OrderForm<TicketWish, Tickets> = {
  kind: 'ski',
  whatOf: ({ plan, count }) => ({
    resort: plan.skiing_id,
    plan: plan.skiing_plan_id,
    date: plan.booking_date,
    count,
  }),
  make: async ({ plan, count, contact, coupon_no, points }) => {
    const { contact_name, contact_phone, contact_email } = contact
    const answer = ownAnswer(
      await askSki('SUBMIT_SKIING_ORDER', {
        booking_date: plan.booking_date,
        price_id: plan.price_id,
        booking_count: count,
        contact_name,
        contact_phone,
        contact_email,
        order_from: '1',
        coupon_no,
        points,
        price_type: '1',
        customer_remark: remarkOf(contact),
      }),
    )
    if (!succeeded(answer)) return { refused: { reason: answer.reason, code: answer.code } }
    if (!answer.data.order_id) throw new Error('There is an order, but which?')
    return { id: String(answer.data.order_id) }
  },
  find: async ({ resort, plan, date, count }) => {
    const row = (await latestOrders<SkiRow>('SKIING_ORDER')).find(
      ({ skiing_id, skiing_plan_id, booking_date, booking_num, order_status }) =>
        maySay(skiing_id, resort) &&
        maySay(skiing_plan_id, plan) &&
        mayBeOn(booking_date, date) &&
        maySay(booking_num, count) &&
        skiOrderStates[order_status]?.tab !== 'cancelled',
    )
    return row && String(row.order_id)
  },
  order: skiPay,
  next: {
    due: order_id => openPage(checkoutPages.skiPay, { order_id }),
    paid: order_id => redirectTo(checkoutPages.skiPaid, { order_id }),
    booked: order_id => redirectTo(skiPages.orderDetail, { order_id }),
  },
}
