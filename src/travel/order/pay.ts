/*
 * Defines how the three kinds of travel order are paid and what follows. Each payment page extends
 * `usualPay` with its table of states, a loader, a summary and a way to send the payment. After
 * that, `showResult` opens a result page: combos have their own, while both packages share one and
 * pass `orderType` in the query. `resultOf` reads it to find the matching payment page again, so
 * these texts must equal the keys of `packages`.
 */
import type { PriceLine } from '@/booking/form/price-line'
import picture from '@/booking/order/fairway.webp'
import { period } from '@/booking/order/order-card'
import { payUntilOf } from '@/booking/order/order-frame'
import { askPayment } from '@/booking/pay/ask-payment'
import type { PayPage } from '@/booking/pay/pay-page'
import { paidOf } from '@/booking/pay/price-parts'
import { paidHeading, toHome, toOrder, type ResultPage, type ResultQuery } from '@/booking/pay/result-page'
import { openOrders } from '@/booking/order-tab'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { loadWith, usualPay, type OrderQuery, type LoadedOrder } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { hundredths, type Amount } from '@/service/money'
import { travelPages } from '../pages'
import { askTravel, type ComboOrder, type PackageOrder, type TripOrder } from '../service'
import { wholePriceLine } from '../whole-price'
import { travelOrderStates } from './states'

/** The total price, unless it equals the amount due. For packages, a deposit is due first. */
const estimated = (amount: Amount, due: Amount): PriceLine | undefined =>
  hundredths(amount) === hundredths(due) ? undefined : wholePriceLine($t('referToTheTotalPrice'), amount)
/**
 * `period` may give nothing, but the facts need a text.
 */
const days = (from: string, to: string) => period(from, to) ?? ''

/**
 * Here, as in the two pages below, `usualPay` comes first so that the members after it take
 * precedence.
 */
export const comboPay: PayPage<OrderQuery, LoadedOrder<ComboOrder>> = {
  ...usualPay(travelOrderStates.LIMIT_COMBO),
  load: loadWith(asked => askTravel('LIMIT_COMBO_ORDER_INFO', asked)),
  // Without a first day the order has no fact about its dates, rather than a label with nothing
  // after it. `payUntilOf` gets the rest of the order, without the fields taken out here.
  about: ({ combo_info, start_vaild_time, end_vaild_time, total_amount, due_amount, ...order }) => ({
    name: combo_info?.combo_name ?? '',
    picture: combo_info?.title_img,
    facts: start_vaild_time ? [phrase($t('useTime'), days(start_vaild_time, end_vaild_time))] : [],
    paid: paidOf(total_amount, due_amount),
    deadline: payUntilOf(order),
  }),
  send: unifiedPayment({ password: 24, card: 1 }),
  lines: 2,
  showResult: ({ order_id }) => openPage(checkoutPages.golfPaid, { order_id, order_type: 'combo' }),
}

export const comboPaid: ResultPage = {
  ...paidHeading,
  order: comboPay,
  // The ID is optional in the query, so it defaults to an empty text. `type` is the same as when
  // paying from the order list.
  pay: ({ order_id = '' }) => openPage(checkoutPages.comboPay, { order_id, type: 'order' }),
  actions: [toOrder(travelPages.comboOrder), toHome],
}

export const tripPay: PayPage<OrderQuery, LoadedOrder<TripOrder>> = {
  ...usualPay(travelOrderStates.TRIP),
  load: loadWith(asked => askTravel('TRIP_ORDER_INFO', asked)),
  // With a total of 2360 and 800 due, the page shows both; once 2360 itself is due, `estimated`
  // leaves the total out.
  about: ({ order_sn, tourism_info, begin_date, end_date, total_amount, due_amount, paid_amount }) => ({
    name: tourism_info?.title ?? '',
    number: order_sn,
    picture: tourism_info?.img,
    facts: [days(begin_date, end_date)],
    total: estimated(total_amount, due_amount),
    paid: paid_amount,
    note: $t('bookingUnsuccessfulTips'),
  }),
  send: unifiedPayment({ password: 24, card: 24 }),
  lines: 6,
  // 'TRIP' leads `resultOf` back to this page's entry.
  showResult: ({ order_id, order_sn }) =>
    openPage(checkoutPages.packagePaid, { order_id, order_sn, orderType: 'TRIP' }),
}

export const packagePay: PayPage<OrderQuery, LoadedOrder<PackageOrder>> = {
  ...usualPay(travelOrderStates.BALL_AND_HOTEL),
  load: loadWith(asked => askTravel('SEE_ORDER_INFO', asked)),
  // `ordered` keeps the full price even when `total` is left out because it equals the amount due.
  about: ({ order_sn, travel_title, begin_date, end_date, total_amount, due_amount }) => ({
    name: travel_title,
    number: order_sn,
    picture,
    facts: [days(begin_date, end_date)],
    due: $t('toPayTheDeposit'),
    total: estimated(total_amount, due_amount),
    ordered: { code: 'CNY', amount: total_amount },
  }),
  // Only this page defines a bill, and only this one sends through `askPayment`. It charges
  // `due_amount`; the total price is just for display. The same amount is part of `proof`, so the
  // two must not come from different fields.
  bill: ({ order_id, tourism_id, due_amount }) => ({
    orderId: order_id,
    proof: [tourism_id, due_amount],
    due: due_amount,
    currency: 'CNY',
  }),
  cardAlone: true,
  send: askPayment(2),
  lines: 4,
  showResult: ({ order_id, order_sn }) =>
    openPage(checkoutPages.packagePaid, { order_id, order_sn, orderType: 'BALL_AND_HOTEL' }),
}

/**
 * The parts of a result page that depend on the kind of package; headings are added by the
 * functions below.
 */
type PackageResult = Pick<ResultPage, 'order' | 'pay' | 'actions'>

/**
 * Keyed by any text because `orderType` comes from the query, so a lookup may find nothing.
 */
const packages: Record<string, PackageResult> = {
  TRIP: {
    order: tripPay,
    pay: ({ order_id = '' }) => openPage(checkoutPages.tripPay, { order_id }),
    actions: [toOrder(travelPages.plainPackageOrder), toHome],
  },
  BALL_AND_HOTEL: {
    order: packagePay,
    pay: ({ order_id = '' }) => openPage(checkoutPages.packagePay, { order_id }),
    actions: [toOrder(travelPages.golfPackageOrder), toHome],
  },
}
/** Without a known type, try it as a plain package: the service refuses other orders. */
const resultOf = ({ orderType = '' }: ResultQuery): PackageResult => packages[orderType] ?? packages.TRIP!

/**
 * A missing or unknown `orderType` gives the result page of a plain package.
 */
export const packagePaid = (query: ResultQuery): ResultPage => ({ ...paidHeading, ...resultOf(query) })
/** Staff call before anything is due. The order's number is the one on its own page. */
export const packageBooked = (query: ResultQuery): ResultPage => {
  // `order` is taken out so that a changed copy can replace it. The copy wraps `about` and clears
  // its number, while `tripPay` and `packagePay` keep theirs for the payment pages.
  const { order, ...result } = resultOf(query)
  return {
    heading: 'hasBeenSubmitted',
    number: 'orderNum',
    note: 'weHaveReceivedYourTravel',
    ...result,
    order: order && { ...order, about: found => ({ ...order.about(found), number: undefined }) },
  }
}
/** A golf-and-hotel package whose final price is agreed by phone. */
export const packageSubmitted = ({ title }: ResultQuery): ResultPage => ({
  heading: 'BALL_HOTEL_TEXT1',
  story: title && phrase($t('BALL_HOTEL_TEXT2'), $t('quoted', title), $t('BALL_HOTEL_TEXT3')),
  note: 'BALL_HOTEL_TEXT4',
  actions: [{ text: 'viewOrder', open: () => openOrders() }, toHome],
})
