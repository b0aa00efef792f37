import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { hundredths, type Amount, type Money } from '@/service/money'
import type { PriceLine } from '../form/price-line'
import type { Bill, Subject } from './pay-page'

/**
 * The sum already paid, for records without a field for it: the price minus the sum due and the discounts. NaN if the sum
 * due is unknown.
 */
export const paidOf = (total: Amount, due: Amount | undefined, ...discounts: (Amount | undefined)[]) =>
  Number.isNaN(readAmount(due))
    ? NaN
    : [due, ...discounts].reduce<number>((rest, amount) => rest - hundredths(amount), hundredths(total)) / 100

/** A line with the whole price, unless all of it is due or the price is unknown. */
export const totalIfDifferent = (due: Money, total: Money): PriceLine | undefined =>
  !hundredths(total.amount) || (total.code === due.code && hundredths(total.amount) === hundredths(due.amount))
    ? undefined
    : { label: $t('totalOrder'), money: total }

/** If only a part of the price is due: the whole price, the sum already paid and what is paid later. */
export const partsOf = ({ total, paid, later = [] }: Subject, { due, currency: code }: Bill): PriceLine[] => {
  const before = hundredths(paid)
  if (!(before > 0)) return total ? [total, ...later] : later
  const whole = $t(later.length ? 'onlinePay' : 'totalOrder')
  return [
    total ?? { label: whole, money: { code, amount: (hundredths(due) + before) / 100 } },
    { label: $t('amountPaid'), money: { code, amount: paid! } },
    ...later,
  ]
}
