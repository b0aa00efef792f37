import type { Coupon } from '@/service/finance'
import type { Amount } from '@/service/money'

/** What the page of coupons gives back to a form. */
export interface ChosenCoupon {
  serial_num: string
  /** What it takes off the price that the page was opened with. */
  amount_show: Amount
  title_str: string
  /** Its position in the list. */
  index: string
  /** For forms whose price can still change. */
  coupon?: Coupon
}

export const noCoupon: ChosenCoupon = { serial_num: '', amount_show: '', title_str: '', index: '' }

export interface CouponQuery {
  /** A coupon for a share is reckoned from it. */
  reference_price: string
  /** The position of the one that is held; empty where none is. */
  couponIndex?: string
  /** Where it is given, coupons in other currencies cannot be chosen. */
  currency?: string
}
