import { couponWorth } from '@/booking/form/coupon-worth'
import { readAmount } from '@/locales/amounts'
import type { Coupon, MemberFinance } from '@/service/finance'
import { is } from '@/service/flags'
import { hundredths, dropFraction, type Amount } from '@/service/money'
import type { OfferedPlan, OrderPlan } from '../order-plan'
import { pricesOf } from './order-prices'

/** With the stored-value card, which also pays the order; with the entitlement card; or without a card. */
export type OrderMethod = 'qlm' | 'qlmEntitle' | 'normal'

/** The methods for a plan, with the default first. */
export const orderMethods = ({
  data: plan,
  qlm_info: card,
  qlm_entitlement_card: entitlement,
}: OfferedPlan): OrderMethod[] => {
  const hasCardPrice = !is(plan.is_fee, 1) && is(card.is_qlm_discount, 1) && readAmount(card.qlm_discount_money) > 0
  const methods: OrderMethod[] = []
  if (hasCardPrice && is(entitlement.card_status, 1)) methods.push('qlmEntitle')
  if (hasCardPrice && is(card.is_qlm_user, 1) && Math.trunc(readAmount(card.balance)) > 0) methods.push('qlm')
  return [...methods, 'normal']
}

/** The number of players who get the card's price: none until the member's finance has loaded. */
export const playersOnCard = (method: OrderMethod, finance?: Pick<MemberFinance, 'qlm' | 'qlm_entitlement_card'>) => {
  if (method === 'normal') return 0
  return Number((method === 'qlm' ? finance?.qlm.qlm_max_num : finance?.qlm_entitlement_card.max_player) ?? 0)
}

/** Percentage coupons apply to the price of one player, in the currency of the order. */
export const couponBase = (plan: OrderPlan, method: OrderMethod) => {
  const { price, cardDiscount } = pricesOf(plan)
  return (price - (method === 'normal' ? 0 : cardDiscount)) / 100
}

/** Converts the coupon's limit at the ratio of the plan's prices. 0 if that can't be done; the service still applies it. */
const limitOf = ({ max_deduction_amount: limit, currency_code }: Coupon, plan: OrderPlan) => {
  const { code, price } = pricesOf(plan)
  const own = currency_code || 'CNY'
  if (own === code) return limit
  return own === plan.currency_code ? Math.trunc((readAmount(limit) * price) / hundredths(plan.show_price)) || 0 : 0
}

export const couponOff = (coupon: Coupon, plan: OrderPlan, method: OrderMethod) =>
  couponWorth({ ...coupon, max_deduction_amount: limitOf(coupon, plan) }, couponBase(plan, method))

/** The card pays in whole units of CNY. For other currencies, the service checks the balance. */
export const cardCovers = (balance: Amount, { online, onlineCode }: { online: Amount; onlineCode: string }) =>
  onlineCode !== 'CNY' || dropFraction(hundredths(balance)) >= hundredths(online)
