/*
 * Adapts ski orders to the shared order list. Rows of two kinds come in: a SkiRow becomes a card
 * with price and payment state, a SkiTrip a shorter entry with picture, name and day. The status
 * number selects the tone, tab and actions from skiOrderStates, while the text shown for it comes
 * from the row itself. Paying and cancelling both lead to the ski payment code, by page and by
 * skiPay.
 */
import { skiPay } from './pay'
import { dueOnline, type DueOnline } from '@/booking/order/order-card'
import type { ListedOrders, ListedRow, TripRow } from '@/booking/order/listed'
import { usualCancellation } from '@/booking/order/cancel-commands'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { skiPages } from '../pages'
import picture from './card.webp'
import { skiOrderStates } from './states'

export interface SkiRow extends ListedRow<'SKIING_ORDER'>, DueOnline {
  order_status: Flag
  order_status_name: string
  skiing_id: number
  skiing_name: string
  skiing_plan_id: number
  price_id: number
  booking_plan_name: string
  booking_date: string
  start_day: string
  booking_num: number
  currency_code: string
  total_amount: Amount
}

export interface SkiTrip extends TripRow<'SKIING_ORDER'> {
  skiing_name: string
  start_day: string
}

const day = ({ start_day }: SkiRow | SkiTrip) => ({ label: $t('skiDate'), text: start_day })

/**
 * Just the fields that the payment page's query is built from, so a caller doesn't need a whole
 * list row.
 */
type Payable = Record<'order_id' | 'booking_date' | 'skiing_id' | 'skiing_plan_id' | 'price_id' | 'booking_num', Amount>

/**
 * The ticket count travels as numberValue because skiPay.load falls back to it when the loaded
 * order has no booking_num.
 */
export const openSkiPay = ({ order_id, booking_date, skiing_id, skiing_plan_id, price_id, booking_num }: Payable) =>
  openPage(checkoutPages.skiPay, {
    order_id,
    booking_date,
    skiing_id,
    skiing_plan_id,
    price_id,
    numberValue: booking_num,
  })

export const skiOrders: ListedOrders<SkiRow, SkiTrip> = {
  name: 'ski',
  ahead: 'toTravel',
  // A status without an entry gives an empty state, so such a row has no tone, tab or actions from
  // here.
  stateOf: ({ order_status }) => skiOrderStates[order_status] ?? {},
  cardOf: row => ({
    stateText: row.order_status_name,
    orderedAt: row.create_at,
    picture,
    title: row.skiing_name,
    facts: [{ text: row.booking_plan_name }, day(row), { label: $t('buyNum'), text: row.booking_num }],
    price: { code: row.currency_code, amount: row.total_amount },
    due: dueOnline(row),
  }),
  tripOf: row => ({ picture, title: row.skiing_name, facts: [day(row)] }),
  open: ({ order_id }) => openPage(skiPages.orderDetail, { order_id }),
  actions: {
    pay: openSkiPay,
  },
  cancellation: ({ order_id }) => usualCancellation(order_id, skiPay),
}
