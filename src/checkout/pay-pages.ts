import { carPay } from './car-pay'
import { clubPay } from './club-pay'
import { hotelPay } from './hotel-pay'
import { checkoutPages } from './pages'
import type { PayPage } from './pay-page'
import { rentalPay, rentalPayChina } from './rental-pay'
import { skiPay } from './ski-pay'
import { teeTimePay } from './tee-time-pay'
import { comboPay, packagePay, tripPay } from './travel-pay'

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
