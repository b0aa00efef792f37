import type { Coupon } from '@/service/finance'
import { hundredths } from '@/service/money'

/** The discount in hundredths: the coupon's amount, or a share of the price in whole units, up to the coupon's limit. */
export const couponOff = ({ type, amount_show, precent_amount, max_deduction_amount }: Coupon, price: number) => {
  if (Number(type) === 1) return hundredths(amount_show)
  const whole = Number(precent_amount)
  const off = Math.floor((price * (whole - Number(amount_show))) / whole)
  const rounded = off - (off % 100)
  return max_deduction_amount ? Math.min(rounded, hundredths(max_deduction_amount)) : rounded
}
