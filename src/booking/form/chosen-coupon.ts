import type { Coupon } from '@/service/finance'

/** The result of the coupon page. */
export interface ChosenCoupon {
  serial_num: string
  title_str: string
  /** To calculate the discount, which depends on the price. */
  coupon?: Coupon
}

export const noCoupon: ChosenCoupon = { serial_num: '', title_str: '' }

export interface CouponQuery {
  /** The serial number of the chosen coupon; empty for none. */
  chosen?: string
  /** If given, coupons in other currencies can't be chosen. */
  currency?: string
}
