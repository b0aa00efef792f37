import type { PayPage } from '@/booking/pay/pay-page'
import { paidHeading, toHome, toOrder, type ResultPage } from '@/booking/pay/result-page'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { loadWith, usualPay, type Asked, type Loaded } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { openPage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import { bookedResort, bookedSkiDay, skiPages } from '../pages'
import { askSki, type SkiOrder } from '../service'
import { skiOrderStates } from './states'
import picture from './wide.webp'

const load = loadWith(asked => askSki('ORDER_DETAIL', asked))
const usual = usualPay(skiOrderStates)

export const skiPay: PayPage<Asked, Loaded<SkiOrder>> = {
  ...usual,
  load: async asked => {
    const answer = await load(asked)
    if (succeeded(answer) && answer.data.skiing_id) {
      // Whoever has paid for it goes on booking at the same resort.
      bookedResort.set(String(answer.data.skiing_id))
      bookedSkiDay.set(answer.data.booking_date)
    }
    return answer
  },
  standing: order => {
    const standing = usual.standing(order)
    // A coupon and points can leave nothing to pay.
    return standing === 'paid' && Number(order.paid_amount ?? 1) === 0 ? 'booked' : standing
  },
  about: ({ skiing_name, booking_plan_name, booking_num, booking_date, price, currency_code }) => ({
    name: skiing_name,
    picture,
    facts: [
      booking_date,
      `${booking_plan_name} × ${booking_num}`,
      ...(Number(price) ? [`${currency_code || 'CNY'} ${amountText(price)} × ${booking_num}`] : []),
    ],
    note: $t('pleaseCompleteThePaymentTips'),
  }),
  send: unifiedPayment({ password: 26, card: 26 }),
  showResult: ({ order_id }) => openPage(checkoutPages.skiPaid, { order_id }),
}

export const skiPaid: ResultPage = {
  ...paidHeading,
  order: skiPay,
  pay: ({ order_id = '' }) => openPage(checkoutPages.skiPay, { order_id }),
  ways: [
    toOrder(skiPages.orderDetail),
    toHome,
    {
      text: 'keepOnBooking',
      open: () => openPage(skiPages.resortDetail, { skiing_id: bookedResort.get(), booking_date: bookedSkiDay.get() }),
    },
  ],
}
