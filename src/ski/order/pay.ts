/*
 * Describes how a ski order is paid and what its result page offers. load fetches the order and
 * remembers its resort and day in storage; bill and about then turn the loaded order into the
 * amount due and the texts of the payment page. skiPaid builds on skiPay for its order and reads
 * the remembered resort and day when the user wants to book again.
 */
import { payUntilOf } from '@/booking/order/order-frame'
import type { PayPage } from '@/booking/pay/pay-page'
import { paidHeading, toHome, toOrder, type ResultPage } from '@/booking/pay/result-page'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { loadWith, usualPay, type OrderQuery, type LoadedOrder } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { amountText, readAmount } from '@/locales/amounts'
import { openPage } from '@/phone/pages'
import type { Amount } from '@/service/money'
import { succeeded } from '@/service/requests'
import { bookedResort, bookedSkiDay, skiPages } from '../pages'
import { askSki, type SkiOrder } from '../service'
import { skiOrderStates } from './states'
import picture from './wide.webp'

const load = loadWith(asked => askSki('ORDER_DETAIL', asked))
const usual = usualPay(skiOrderStates)

/**
 * times('Day pass', 2) gives 'Day pass × 2'. A missing, zero or empty count leaves the name alone,
 * and an empty name gives an empty text, which about filters out.
 */
const times = (name = '', count?: Amount) => (name && count ? `${name} × ${count}` : name)

export const skiPay: PayPage<OrderQuery & { numberValue?: string }, LoadedOrder<SkiOrder>> = {
  ...usual,
  load: async ({ order_id, numberValue }) => {
    const answer = await load({ order_id })
    if (succeeded(answer) && answer.data.skiing_id) {
      // The result page offers to book at the same resort again.
      bookedResort.set(String(answer.data.skiing_id))
      // Set together with the resort, because the result page opens the two as a pair.
      bookedSkiDay.set(answer.data.booking_date)
    }
    // The count from the query fills in only for null or undefined, so a count of 0 in the answer
    // is kept.
    return { ...answer, data: { ...answer.data, booking_num: answer.data.booking_num ?? numberValue } }
  },
  // Keeps the usual bill but takes the amount due from the order's due_amount.
  bill: order => ({ ...usual.bill(order), due: readAmount(order.due_amount) }),
  about: ({ booking_plan_name, plan_name, booking_num, booking_date, price, currency_code, ...order }) => ({
    name: order.skiing_name,
    picture,
    facts: [
      booking_date,
      times(booking_plan_name || plan_name, booking_num),
      readAmount(price) ? times(`${currency_code || 'CNY'} ${amountText(price)}`, booking_num) : '',
    ].filter(Boolean),
    paid: order.paid_amount,
    // The default note says "within 30 minutes", which is only true of a new order.
    ...(amountText(order.remaining_time)
      ? { deadline: payUntilOf(order) }
      : { note: $t('pleaseCompleteThePaymentTips') }),
  }),
  send: unifiedPayment({ password: 26, card: 26 }),
  lines: 4,
  showResult: ({ order_id }) => openPage(checkoutPages.skiPaid, { order_id }),
}

export const skiPaid: ResultPage = {
  ...paidHeading,
  order: skiPay,
  // No numberValue is passed here, so the count on the reopened page depends on the order's own
  // booking_num.
  pay: ({ order_id = '' }) => openPage(checkoutPages.skiPay, { order_id }),
  actions: [
    toOrder(skiPages.orderDetail),
    toHome,
    {
      text: 'keepOnBooking',
      // Storage is read at the tap, not when the page is set up, so it has what the latest load
      // stored.
      open: () => openPage(skiPages.resortDetail, { skiing_id: bookedResort.get(), booking_date: bookedSkiDay.get() }),
    },
  ],
}
