import { $t } from '@/locales'
import { numberText, readAmount } from '@/locales/amounts'
import { percentText } from '@/locales/percent'
import type { Coupon } from '@/service/finance'
import { is } from '@/service/flags'
import { hundredths, dropFraction, type Amount } from '@/service/money'

/** The discount of a coupon: its amount, or a share of the price in whole units, up to the coupon's limit. */
export const couponWorth = (
  {
    type,
    amount_show,
    precent_amount,
    max_deduction_amount,
  }: Pick<Coupon, 'type' | 'amount_show' | 'precent_amount' | 'max_deduction_amount'>,
  price: Amount,
) => {
  if (is(type, 1)) return readAmount(amount_show)
  const base = hundredths(precent_amount)
  if (!(base > 0)) return 0
  const worth = dropFraction((hundredths(price) * (base - hundredths(amount_show))) / base)
  return Math.min(worth, hundredths(max_deduction_amount) || Infinity) / 100
}

/**
 * The rate of a coupon. Chinese names the share that is left to pay, "8折"; other languages the discount, "−20%".
 * `parts` is the rate's denominator; where it doesn't fit, 85 is taken for 85 of 100.
 */
export const rateText = (rate: Amount, parts: Amount = 10) => {
  const unit = $t('fold')
  if (!unit.includes('%')) return numberText(rate) + unit
  const left = readAmount(rate)
  const whole = [readAmount(parts), 10, 100].find(whole => left <= whole)
  return whole ? `−${percentText(100 - (100 * left) / whole)}` : ''
}

type Fitting = Pick<Coupon, 'type' | 'precent_amount'> & Partial<Pick<Coupon, 'currency_code'>>

/** Cash coupons need a price in their currency. Percentage coupons fit any price, unless their denominator is missing. */
export const couponFits = ({ type, currency_code, precent_amount }: Fitting, code?: string) =>
  is(type, 1) ? !code || (currency_code || 'CNY') === code : Number(precent_amount) > 0
