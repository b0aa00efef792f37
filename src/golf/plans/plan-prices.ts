import { readAmount } from '@/locales/amounts'
import { is } from '@/service/flags'
import { hundredths, type Amount, type Money } from '@/service/money'
import type { Plan } from '../course'

interface PlanPrices {
  main: Money
  /** The icon of the member level with this price. */
  levelIcon?: string
  /** The approximate price in the member's currency. */
  about?: Money
  before?: Money
  /** For holders of the prepaid card. */
  card?: Money
  /** The booking fee, with or without a deposit. */
  fee?: Money
  /** The price less the coupon that the round earns. */
  rebate?: Money
}

const minus = (amount: Amount, taken: Amount) => (hundredths(amount) - hundredths(taken)) / 100

/** Ignores a record without a price. */
const localOf = ({ local_currency_price: local }: Plan) => (readAmount(local?.show_price) > 0 ? local : undefined)
/** The member's price in their currency. */
const reduced = ({ member_level_price: level, show_price }: Plan) =>
  readAmount(level.level_price) > 0 ? level.level_price : show_price

const priceOf = (plan: Plan, localCode: string): Pick<PlanPrices, 'main' | 'levelIcon' | 'about'> => {
  const { currency_code: code, member_level_price: level } = plan
  const local = localOf(plan)
  const forLevel = is(plan.is_member_level_discount, 1) && (!!local || readAmount(level.level_price) > 0)
  const levelIcon = forLevel ? level.level_icon : undefined
  if (!local) return { main: { code, amount: forLevel ? level.level_price : plan.show_price }, levelIcon }
  return {
    main: { code: localCode, amount: forLevel ? local.level_price : local.show_price },
    levelIcon,
    about: { code, amount: reduced(plan) },
  }
}

const cardPrice = (plan: Plan, localCode: string) => {
  if (!Number(plan.is_qlm_discount)) return
  const amount = localOf(plan)?.qlm_price ?? 0
  return readAmount(amount) > 0
    ? { code: localCode, amount }
    : { code: plan.currency_code, amount: minus(plan.show_price, plan.qlm_discount_money) }
}

const feeOf = (plan: Plan, localCode: string) => {
  const { deposit, fee_cash_adv, currency_code: code } = plan
  if (!(readAmount(deposit) > 0 || readAmount(fee_cash_adv) > 0)) return
  const local = localOf(plan)
  const fee = local ? { code: localCode, amount: local.fee_cash_adv ?? 0 } : { code, amount: fee_cash_adv }
  return Math.trunc(readAmount(fee.amount)) ? fee : undefined
}

/** Earned coupons are in CNY, so prices in other currencies have no rebate. */
const rebateOf = ({ give_coupon_info: [coupon], currency_code: code, show_price }: Plan) =>
  coupon && is(coupon.type_id, 1) && code === 'CNY'
    ? { code, amount: minus(show_price, coupon.total_value) }
    : undefined

/** The prices of a plan. `localCode` is the currency of its local prices. */
export const planPrices = (plan: Plan, localCode: string): PlanPrices => ({
  ...priceOf(plan, localCode),
  before:
    readAmount(plan.special_original_price) > 0 ? { code: 'CNY', amount: plan.special_original_price } : undefined,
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

/** The price details of a plan that is paid in advance. */
export const priceDetails = (plan: Plan, localCode: string): PriceDetails => {
  const { member_level_price: level, currency_code: own } = plan
  const local = localOf(plan)
  const code = local ? localCode : own
  const concession = local ? minus(local.show_price, local.level_price) : level.concessions
  const forLevel = is(plan.is_member_level_discount, 1) && readAmount(level.concessions) > 0
  return {
    playFee: { code, amount: local ? local.prepay_price : plan.prepay_price },
    points: readAmount(plan.point_money) > 0 ? { code: own, amount: plan.point_money } : undefined,
    levelDiscount: forLevel ? { code, amount: concession ?? 0 } : undefined,
    total: { code, amount: local ? local.level_price : reduced(plan) },
  }
}
