import type { Coupon } from '@/service/finance'
import { hundredths } from '@/service/money'

/** What a coupon takes off a price, both in hundredths: its amount, or a share in whole units up to its limit. */
export const couponOff = ({ type, amount_show, precent_amount, max_deduction_amount }: Coupon, price: number) => {
  if (type === 1) return hundredths(amount_show)
  const off = Math.floor((price * (precent_amount - amount_show)) / precent_amount)
  const whole = off - (off % 100)
  return max_deduction_amount ? Math.min(whole, hundredths(max_deduction_amount)) : whole
}
