import type { Customer } from '../customer'
import { convert, shareOf } from '../money'
import type { DayPlan } from './plans'

/** Prices and discounts of a plan for one player, in one currency. */
export interface PlanPrices {
  price: number
  /** The discount for the member's level. */
  levelDiscount: number
  /** The discount for points. */
  pointsDiscount: number
  /** The price less both discounts. */
  reduced: number
  fee: number
  deposit: number
  /** The discount for the prepaid card. */
  cardDiscount: number
}

/** For one round. A thousand points are worth CNY 10. */
const maxPoints = 5000

const pointsWorth = ({ member }: Customer, { course, offer }: DayPlan) =>
  offer.pay === 'ahead' && course.id % 3 === 1
    ? Math.floor(Math.min(member?.finance.total_points ?? 0, maxPoints) / 1000) * 10
    : 0

export const planPrices = (plan: DayPlan, customer: Customer, currency: string): PlanPrices => {
  const { pay } = plan.offer
  const price = convert(plan.price, plan.course.country.currency, currency)
  const part = (share: number) => shareOf(price, share, currency)
  const inAdvance = pay === 'ahead' || pay === 'partly'
  const levelDiscount = inAdvance ? part(customer.member?.levelDiscount ?? 0) : 0
  const pointsDiscount = convert(pointsWorth(customer, plan), 'CNY', currency)
  return {
    price,
    levelDiscount,
    pointsDiscount,
    reduced: shareOf(price - levelDiscount - pointsDiscount, 1, currency),
    fee: pay === 'fee' || pay === 'deposit' ? part(0.06) : 0,
    deposit: pay === 'deposit' ? part(0.25) : 0,
    cardDiscount: plan.course.cardPartner && pay === 'ahead' ? part(0.15) : 0,
  }
}
