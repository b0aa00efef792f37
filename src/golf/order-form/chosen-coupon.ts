import type { Coupon } from '@/member/finance'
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
