import type { OrderContact } from '@/booking/form/last-contact'
import { mayBeSameDay, mayEqual } from '@/booking/order/order-matching'
import { madeFrom, type OrderForm } from '@/booking/order/ordering'
import { latestOrders } from '@/booking/order/service'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import type { SkiRow } from '../order/listed'
import { skiPay } from '../order/pay'
import { skiOrderStates } from '../order/states'
import { asMember, skiPages } from '../pages'
import { askSki, type PlanQuery } from '../service'

export interface TicketWish {
  plan: PlanQuery
  count: number
  contact: OrderContact
  coupon_no: string
  points: number
}

/** What identifies an order in the list of orders. */
interface Tickets {
  resort: string
  plan: string
  date: string
  count: number
}

const chinaCode = '86'
/** The service has no field for dialling codes, so foreign numbers are repeated in the remark. */
const remarkOf = ({ phoneCode, contact_phone }: OrderContact) =>
  phoneCode === chinaCode ? '' : `+${phoneCode} ${contact_phone}`

const request = ({ plan, count, contact, coupon_no, points }: TicketWish) => ({
  booking_date: plan.booking_date,
  price_id: plan.price_id,
  booking_count: count,
  contact_name: contact.contact_name,
  contact_phone: contact.contact_phone,
  contact_email: contact.contact_email,
  order_from: '1' as const,
  coupon_no,
  points,
  price_type: '1' as const,
  customer_remark: remarkOf(contact),
})

export const ticketsForm: OrderForm<TicketWish, Tickets> = {
  kind: 'ski',
  asMember,
  whatOf: ({ plan, count }) => ({
    resort: plan.skiing_id,
    plan: plan.skiing_plan_id,
    date: plan.booking_date,
    count,
  }),
  request,
  make: async wish => madeFrom(await askSki('SUBMIT_SKIING_ORDER', request(wish))),
  find: async ({ resort, plan, date, count }, isNew) => {
    const row = (await latestOrders<SkiRow>('SKIING_ORDER')).find(
      ({ order_id, skiing_id, skiing_plan_id, booking_date, booking_num, order_status }) =>
        isNew(order_id) &&
        mayEqual(skiing_id, resort) &&
        mayEqual(skiing_plan_id, plan) &&
        mayBeSameDay(booking_date, date) &&
        mayEqual(booking_num, count) &&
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
