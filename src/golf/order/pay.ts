/*
 * Connects golf orders to the shared payment and result pages. load fetches an order and keeps it
 * in latest, from which cached can serve the same order again without a request. The other
 * functions derive the subject, bill, sum and status from the order they are given, with the
 * amounts taken from the same helpers as the order's own pages. After payment, showResult opens
 * the result page, whose two variants share one base.
 */
import { askPayment } from '@/booking/pay/ask-payment'
import { payMethods } from '@/booking/pay/pay-methods'
import type { PayPage, PaymentStatus, Subject } from '@/booking/pay/pay-page'
import { paymentStatusOf, sumOf } from '@/booking/pay/usual-pay'
import { paidHeading, toHome, toOrder, type ResultPage } from '@/booking/pay/result-page'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { listen } from '@/phone/events'
import { openPage } from '@/phone/pages'
import { is } from '@/service/flags'
import { sameId } from '@/service/id'
import { requireServiceAnswer } from '@/service/requests'
import { golfPages } from '../pages'
import { addToCalendar } from './calendar'
import type { GolfOrder } from './golf-order'
import { codeOf, dueAtCourse, dueOf, isPaidOnline } from './ordered-prices'
import { teeTimesOf } from './ordered-round'
import { askGolfOrder } from './service'
import { golfOrderStates } from './states'

/**
 * A single tee time is joined with the day and the players in one line, and an empty one is
 * filtered out. Several times get a line each below the day. The deadline is converted from
 * seconds to milliseconds and is 0 if the order has none.
 */
const about = (order: GolfOrder): Subject => {
  const { golf_course_name, bdate_time, number_of_players, deposit, price_adv } = order.reservation
  const times = teeTimesOf(order).map(({ time }) => time)
  const players = phrase(number_of_players, $t('players', number_of_players))
  return {
    name: golf_course_name,
    number: order.order_sn,
    picture: order.share?.img_thumb,
    facts:
      times.length > 1
        ? [[bdate_time, players].join(' · '), ...times]
        : [[bdate_time, ...times, players].filter(Boolean).join(' · ')],
    paid: order.online_paid_amount,
    later: dueAtCourse(order),
    deadline: Number(order.pay_final_time ?? 0) * 1000,
    guarantee: is(order.payment_type, 2) && (readAmount(deposit) > 0 || readAmount(price_adv) > 0),
  }
}

/**
 * Due and cancelled take precedence; any other state is split by whether something was paid
 * online, so an order with everything left for the course is booked, not paid.
 */
const paymentStatus = (order: GolfOrder): PaymentStatus => {
  const found = paymentStatusOf(golfOrderStates, order.order_status, dueOf(order))
  return found === 'due' || found === 'cancelled' ? found : isPaidOnline(order) ? 'paid' : 'booked'
}

/** The order that was loaded last. */
let latest: GolfOrder | undefined
// Keeps cached from returning an order of the session that has ended.
listen('sessionEnded', () => {
  latest = undefined
})

export const roundPay: PayPage<{ order_id: string }, GolfOrder> = {
  load: async ({ order_id }) => {
    const { orderInfo, ...answer } = requireServiceAnswer(await askGolfOrder('COURSE_ORDER_DETAIL', { order_id }))
    // An answer without an order also clears the one kept before. The identifier is the requested
    // one, stored as text.
    latest = orderInfo && { ...orderInfo, order_id: String(order_id) }
    // Without an order the answer counts as refused, and data holds nothing but the identifier.
    return { ...answer, succeed: orderInfo ? answer.succeed : 0, data: { ...orderInfo!, order_id } }
  },
  cached: ({ order_id }) => (sameId(latest?.order_id, order_id) ? latest : undefined),
  about,
  // proof carries due_amount as recorded, while due may come from local_due_amount.
  bill: order => ({
    orderId: order.order_id,
    due: dueOf(order),
    currency: codeOf(order),
    inYuan: order.rmb_pay_money,
    proof: [order.reservation.id, order.due_amount],
  }),
  paymentStatus,
  sum: (order, how) => sumOf(how, codeOf(order), { due: dueOf(order), paid: order.online_paid_amount }),
  methods: payMethods(17, 9, 3, 14, 13),
  wallets: ['BALANCE', 'QLM'],
  emptyWallets: true,
  cardAlone: true,
  send: askPayment(1),
  back: 'orderList',
  showResult: ({ order_id }) => openPage(checkoutPages.golfPaid, { order_id, order_type: 'golf' }),
}

const result = {
  number: 'orderNumber',
  times: true,
  order: roundPay,
  pay: ({ order_id = '' }) => openPage(checkoutPages.golfPay, { order_id }),
  actions: [toOrder(golfPages.orderDetail), toHome],
  done: addToCalendar,
} satisfies Partial<ResultPage>

/**
 * The shared fields are spread last, so they win over paidHeading where both set one.
 */
export const roundPaid: ResultPage = { ...paidHeading, ...result }
/** For orders without an online payment. */
export const roundBooked: ResultPage = { ...result, heading: 'hasBeenSubmitteds', note: 'paySuccese.tips0' }
