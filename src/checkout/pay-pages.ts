import { checkoutPages } from './pages'
import type { PayPage } from './pay-page'
import { teeTimePay } from './tee-time-pay'

/** By address: one view, and what is paid there. */
export const payPages: Record<string, PayPage<object, unknown>> = {
  [checkoutPages.golfPay.address]: teeTimePay,
}
