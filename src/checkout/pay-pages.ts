import { carPay } from '@/car-service/order/pay'
import { clubPay } from '@/club-market/order/pay'
import { hotelPay } from '@/hotels/order/pay'
import { checkoutPages } from './pages'
import type { PayPage } from '@/booking/pay/pay-page'
import { rentalPay, rentalPayChina } from '@/car-rental/order/pay'
import { skiPay } from '@/ski/order/pay'
import { teeTimePay } from '@/golf/order/pay'
import { comboPay, packagePay, tripPay } from '@/travel/order/pay'

/** By address: one view, and what is paid there. */
export const payPages: Record<string, PayPage<object, unknown>> = {
  [checkoutPages.golfPay.address]: teeTimePay,
  [checkoutPages.comboPay.address]: comboPay,
  [checkoutPages.tripPay.address]: tripPay,
  [checkoutPages.packagePay.address]: packagePay,
  [checkoutPages.hotelPay.address]: hotelPay,
  [checkoutPages.skiPay.address]: skiPay,
  [checkoutPages.clubPay.address]: clubPay,
  [checkoutPages.carPay.address]: carPay,
  [checkoutPages.rentalPay.address]: rentalPay,
  [checkoutPages.rentalPayChina.address]: rentalPayChina,
}
