import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import type { Coupon } from '@/service/finance'
import { is } from '@/service/flags'
import { hundredths, dropFraction, type Amount } from '@/service/money'

/** What a coupon takes off a price: its amount, or the share that it leaves unpaid, in whole units and up to its limit. */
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

/** What follows the rate of a coupon: 9 is "9/10 of the price", or 9折, where the service counts in tenths. */
export const rateUnit = (parts: Amount = 10) => $t('fold').replace('10', String(Number(parts)))

type Fitting = Pick<Coupon, 'type' | 'precent_amount'> & Partial<Pick<Coupon, 'currency_code'>>

/** A cash coupon takes nothing off a price in another currency. A share can be taken of any price, if it says of how many parts. */
export const couponFits = ({ type, currency_code, precent_amount }: Fitting, code?: string) =>
  is(type, 1) ? !code || (currency_code || 'CNY') === code : Number(precent_amount) > 0
