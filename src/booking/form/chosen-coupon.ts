import type { Coupon } from '@/service/finance'
import type { Amount } from '@/service/money'

/** What the page of coupons fills in on the form below it; all empty where none is used. */
export interface ChosenCoupon {
  serial_num: string
  /** What it takes off the price that the page was opened with. */
  amount_show: Amount
  title_str?: string
  /** Its position in the list. */
  index?: string
  /** For forms whose price can still change. */
  coupon?: Coupon
}

/** For any form that has a `coupon` to be filled in. */
export interface CouponQuery {
  /** A coupon for a share is reckoned from it. */
  reference_price: string
  /** The position of the one that is held; empty where none is. */
  couponIndex?: string
  /** Where it is given, coupons in other currencies cannot be chosen. */
  currency?: string
}
