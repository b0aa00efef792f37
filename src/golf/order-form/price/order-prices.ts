import { readAmount } from '@/locales/amounts'
import { is } from '@/service/flags'
import { hundredths } from '@/service/money'
import type { OrderPlan } from '../order-plan'

/** At the course with a fee online, at the course with a deposit online, partly online, or all online. */
type PayKind = 'fee' | 'deposit' | 'part' | 'full'

export const payKind = ({
  is_fee,
  is_cash,
  deposit,
  fee_cash_adv,
  prepay_price_advpay,
  show_price,
}: OrderPlan): PayKind => {
  if (is(is_fee, 1)) return 'fee'
  if (is(is_cash, 1) && (readAmount(deposit) > 0 || readAmount(fee_cash_adv) > 0)) return 'deposit'
  return readAmount(prepay_price_advpay) < readAmount(show_price) ? 'part' : 'full'
}

/** Prices for one player in hundredths, in the course's currency if the plan has them, or else in the member's. */
export const pricesOf = (plan: OrderPlan) => {
  const kind = payKind(plan)
  const local =
    kind !== 'fee' && readAmount(plan.local_currency_price?.show_price) ? plan.local_currency_price : undefined
  const from = local ?? plan
  const price = hundredths(from.show_price)
  return {
    kind,
    code: local ? plan.local_currency : plan.currency_code,
    price,
    inAdvance: hundredths(from.prepay_price_advpay),
    deposit: hundredths(from.deposit),
    /** The booking fee. Groups pay it in CNY. */
    fee: hundredths(kind === 'fee' ? plan.fee_advpay : from.fee_cash_adv),
    cardDiscount: hundredths(from.qlm_discount_money),
    /** Only local prices can include one for the member's level. */
    levelDiscount:
      local && is(plan.is_member_level_discount, 1) && readAmount(local.level_price) > 0
        ? price - hundredths(local.level_price)
        : 0,
  }
}

export type OrderPrices = ReturnType<typeof pricesOf>
