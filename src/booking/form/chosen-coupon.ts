import type { Coupon } from '@/service/finance'
import type { Amount } from '@/service/money'

/** The result of the coupon page. */
export interface ChosenCoupon {
  serial_num: string
  /** The discount on the price that the page was opened with. */
  amount_show: Amount
  title_str: string
  /** Its position in the list. */
  index: string
  /** To recalculate the discount when the price changes. */
  coupon?: Coupon
}

export const noCoupon: ChosenCoupon = { serial_num: '', amount_show: '', title_str: '', index: '' }

export interface CouponQuery {
  /** The price that percentage discounts are calculated from. */
  reference_price: string
  /** The position of the chosen coupon; empty for none. */
  couponIndex?: string
  /** If given, coupons in other currencies can't be chosen. */
  currency?: string
}
