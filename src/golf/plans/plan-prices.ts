import { is } from '@/service/flags'
import { hundredths, type Amount, type Money } from '@/service/money'
import type { Plan } from '../course'

interface PlanPrices {
  main: Money
  /** The mark of the member level that has this price. */
  levelIcon?: string
  /** Roughly the same in the currency that the member has chosen. */
  about?: Money
  before?: Money
  /** For holders of the prepaid card. */
  card?: Money
  /** For the booking alone, beside a deposit or by itself. */
  fee?: Money
  /** What is left once the coupon that the round earns has been spent. */
  rebate?: Money
}

const less = (amount: Amount, taken: Amount) => (hundredths(amount) - hundredths(taken)) / 100

const priceOf = (
  { local_currency_price: local, member_level_price: level, ...plan }: Plan,
  localCode: string,
): Pick<PlanPrices, 'main' | 'levelIcon' | 'about'> => {
  const code = plan.currency_code
  const forLevel = is(plan.is_member_level_discount, 1) && (!!local || level.level_price > 0)
  const levelIcon = forLevel ? level.level_icon : undefined
  if (!local) return { main: { code, amount: forLevel ? level.level_price : plan.show_price }, levelIcon }
  return {
    main: { code: localCode, amount: forLevel ? local.level_price : local.show_price },
    levelIcon,
    about: { code, amount: level.level_price },
  }
}

const cardPrice = (
  { is_qlm_discount, local_currency_price: local, currency_code: code, show_price, qlm_discount_money }: Plan,
  localCode: string,
) => {
  if (!Number(is_qlm_discount)) return
  return local?.qlm_price
    ? { code: localCode, amount: local.qlm_price }
    : { code, amount: less(show_price, qlm_discount_money) }
}

const feeOf = (
  { deposit, fee_cash_adv, local_currency_price: local, currency_code: code }: Plan,
  localCode: string,
) => {
  if (!(deposit > 0 || fee_cash_adv > 0)) return
  const fee = local ? { code: localCode, amount: local.fee_cash_adv ?? 0 } : { code, amount: fee_cash_adv }
  return Math.trunc(Number(fee.amount)) ? fee : undefined
}

const rebateOf = ({ give_coupon_info: [coupon], currency_code: code, show_price }: Plan) =>
  coupon && is(coupon.type_id, 1) ? { code, amount: less(show_price, coupon.total_value) } : undefined

/** What a plan costs. `localCode` is the currency of the course, in which its local prices are meant. */
export const planPrices = (plan: Plan, localCode: string): PlanPrices => ({
  ...priceOf(plan, localCode),
  before: plan.special_original_price > 0 ? { code: 'CNY', amount: plan.special_original_price } : undefined,
  card: cardPrice(plan, localCode),
  fee: feeOf(plan, localCode),
  rebate: rebateOf(plan),
})

interface PriceDetails {
  playFee: Money
  points?: Money
  levelDiscount?: Money
  total: Money
}

/** How the price of a plan that is paid in advance comes about. */
export const priceDetails = (plan: Plan, localCode: string): PriceDetails => {
  const { local_currency_price: local, member_level_price: level, currency_code: own } = plan
  const code = local ? localCode : own
  const concession = local ? less(local.show_price, local.level_price) : level.concessions
  const forLevel = is(plan.is_member_level_discount, 1) && Number(level.concessions) > 0
  return {
    playFee: { code, amount: local ? local.prepay_price : plan.prepay_price },
    points: plan.point_money > 0 ? { code: own, amount: plan.point_money } : undefined,
    levelDiscount: forLevel ? { code, amount: concession ?? 0 } : undefined,
    total: { code, amount: local ? local.level_price : level.level_price },
  }
}
