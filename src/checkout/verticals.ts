import type { PayPage } from '@/booking/pay/pay-page'
import type { ResultPage, ResultQuery } from '@/booking/pay/result-page'
import { rentalPaid, rentalPaidChina, rentalPay, rentalPayChina } from '@/car-rental/order/pay'
import { cardPaid, cardPay } from '@/card/order/pay'
import { carPaid, carPay } from '@/car-service/order/pay'
import { clubPaid, clubPay } from '@/club-market/order/pay'
import { roundBooked, roundPaid, roundPay } from '@/golf/order/pay'
import { stayPaid, stayPay } from '@/hotels/order/pay'
import { mallPaid, mallPay } from '@/mall/order/pay'
import { topUpPaid, topUpPay } from '@/member/order/pay'
import { skiPaid, skiPay } from '@/ski/order/pay'
import {
  comboPaid,
  comboPay,
  packageBooked,
  packagePaid,
  packagePay,
  packageSubmitted,
  tripPay,
} from '@/travel/order/pay'
import { checkoutPages } from './pages'

/** The pay pages by address. All share the view `Pay.vue`. */
export const payPages: Record<string, PayPage<object, unknown>> = {
  [checkoutPages.golfPay.address]: roundPay,
  [checkoutPages.comboPay.address]: comboPay,
  [checkoutPages.tripPay.address]: tripPay,
  [checkoutPages.packagePay.address]: packagePay,
  [checkoutPages.hotelPay.address]: stayPay,
  [checkoutPages.skiPay.address]: skiPay,
  [checkoutPages.clubPay.address]: clubPay,
  [checkoutPages.mallPay.address]: mallPay,
  [checkoutPages.carPay.address]: carPay,
  [checkoutPages.rentalPay.address]: rentalPay,
  [checkoutPages.rentalPayChina.address]: rentalPayChina,
  [checkoutPages.cardPay.address]: cardPay,
  [checkoutPages.topUpPay.address]: topUpPay,
}

/** The success pages by address. Some are for several kinds of orders. */
export const resultPages: Record<string, (query: ResultQuery) => ResultPage> = {
  [checkoutPages.golfPaid.address]: ({ order_type }) => (order_type === 'combo' ? comboPaid : roundPaid),
  [checkoutPages.golfBooked.address]: () => roundBooked,
  [checkoutPages.packagePaid.address]: packagePaid,
  [checkoutPages.packageBooked.address]: packageBooked,
  [checkoutPages.packageSubmitted.address]: packageSubmitted,
  [checkoutPages.hotelPaid.address]: () => stayPaid,
  [checkoutPages.skiPaid.address]: () => skiPaid,
  [checkoutPages.carPaid.address]: () => carPaid,
  [checkoutPages.rentalPaid.address]: () => rentalPaid,
  [checkoutPages.rentalPaidChina.address]: () => rentalPaidChina,
  [checkoutPages.clubPaid.address]: clubPaid,
  [checkoutPages.mallPaid.address]: () => mallPaid,
  [checkoutPages.topUpPaid.address]: () => topUpPaid,
  [checkoutPages.cardPaid.address]: () => cardPaid,
  [checkoutPages.cardPaidSample.address]: () => cardPaid,
}
