/*
 * Describes hotel orders to the shared payment and result pages. `load` fetches an order and
 * brings the answer into the form those pages expect; the other functions derive the texts, the
 * bill and the payment status from that order. `stayPaid` builds the result page on the same
 * description. Booking and cancelling also use `stayPay`, to look up what became of an order.
 */
import { payUntilOf } from '@/booking/order/order-frame'
import { payMethods } from '@/booking/pay/pay-methods'
import type { PayPage } from '@/booking/pay/pay-page'
import { totalIfDifferent } from '@/booking/pay/price-parts'
import { paidHeading, toHome, toOrder, type ResultPage } from '@/booking/pay/result-page'
import { paymentStatusOf, sumOf, usualPay, type OrderQuery, type LoadedOrder } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { languageCode } from '@/locales/languages'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { serviceNow } from '@/service/clock'
import { daySpan } from '@/service/dates'
import { dayOf } from '@/service/days'
import { requireServiceAnswer } from '@/service/requests'
import { hotelsPages } from '../pages'
import type { HotelOrder } from './hotel-order'
import { payHotel } from './payment'
import { askHotelOrder } from './service'
import { hotelOrderStates } from './states'
import picture from './wide.webp'

/** Empty if the order has no dates. */
const stayText = ({ booking_start_time: from, booking_end_time: to, diff_number: nights }: HotelOrder) =>
  from && to ? [phrase(`${daySpan(dayOf(from), dayOf(to))} · `, $t('ATotalOf'), nights, $t('night', nights))] : []

/**
 * The usual behaviour comes first, so that the members below can replace parts of it.
 */
export const stayPay: PayPage<OrderQuery, LoadedOrder<HotelOrder>> = {
  ...usualPay(hotelOrderStates),
  // The ID goes into the URL, not among the sent fields.
  load: async ({ order_id }) => {
    const { code, msg, data, empty } = requireServiceAnswer(
      await askHotelOrder('HOTEL_ORDER_INFO', { lan_type: languageCode() }, { id: order_id }),
    )
    // `order_id` follows the data so that the requested ID wins. `answered` keeps the time of the
    // answer, since `remaining_time` is a number of seconds that means little without it.
    return { succeed: code, reason: msg, empty, data: { ...data, order_id, answered: serviceNow() } }
  },
  // The plan's options are one text divided by '|': 'a|b' after the bed type 'Twin' becomes 'Twin
  // · a · b'. Empty parts are filtered out, so no stray dots or blank lines appear.
  about: order => ({
    name: order.hotel_name,
    number: order.order_sn,
    picture,
    facts: [
      ...stayText(order),
      order.room_type_name,
      [order.bed_type, ...(order.plan_options ?? '').split('|')].filter(Boolean).join(' · '),
    ].filter(Boolean),
    // The difference may have been paid or discounted; the record doesn't say which.
    total: totalIfDifferent(
      { code: 'CNY', amount: order.total_amount_online },
      { code: 'CNY', amount: order.total_amount },
    ),
    deadline: payUntilOf(order),
  }),
  // Bills the online part: of a price of 1,588.50 with 1,288.50 online, 1,288.50 is due.
  bill: ({ order_id, total_amount_online }) => ({ orderId: order_id, due: total_amount_online, currency: 'CNY' }),
  // `cancelStay` relies on the result 'cancelled' to recognize an order that is cancelled already.
  paymentStatus: order => paymentStatusOf(hotelOrderStates, order.hotel_order_status, order.total_amount_online),
  // What is due before payment is what counts as paid after it, so both take the online part.
  sum: ({ total_amount_online: amount }, paymentStatus) => sumOf(paymentStatus, 'CNY', { due: amount, paid: amount }),
  methods: payMethods(1, 2, 10),
  lines: 4,
  send: payHotel,
  showResult: ({ order_id }) => openPage(checkoutPages.hotelPaid, { order_id }),
}

export const stayPaid: ResultPage = {
  ...paidHeading,
  order: stayPay,
  // The page's query may lack the ID, while the payment page needs a text.
  pay: ({ order_id = '' }) => openPage(checkoutPages.hotelPay, { order_id }),
  actions: [toOrder(hotelsPages.orderDetail), toHome],
}
