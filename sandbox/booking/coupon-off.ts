import type { Coupon } from '@/service/finance'
import { hundredths } from '@/service/money'

/** The discount in hundredths: the coupon's amount, or a share of the price in whole units, up to the coupon's limit. */
export const couponOff = ({ type, amount_show, precent_amount, max_deduction_amount }: Coupon, price: number) => {
  if (type === 1) return hundredths(amount_show)
  const off = Math.floor((price * (precent_amount - amount_show)) / precent_amount)
  const whole = off - (off % 100)
  return max_deduction_amount ? Math.min(whole, hundredths(max_deduction_amount)) : whole
}
