import type { Customer } from '../../customer'
import { planPrices } from '../plan-prices'
import { localCurrency } from '../plan-record'
import type { DayPlan } from '../plans'
import { convert, shareOf } from '../../money'
import { extrasOf } from './extras'

/** Prices, discounts and extras of a plan for one player, in one currency. */
export const termsIn = (currency: string, plan: DayPlan, customer: Customer) => {
  const { pay } = plan.offer
  const { price, deposit, fee, cardDiscount, levelDiscount } = planPrices(plan, customer, currency)
  return {
    currency,
    price,
    inAdvance: pay === 'ahead' ? price : pay === 'partly' ? shareOf(price, 0.3, currency) : 0,
    deposit,
    fee,
    cardDiscount,
    levelPrice: pay === 'ahead' ? shareOf(price - levelDiscount, 1, currency) : price,
    extras: extrasOf(plan.course, plan.offer).map(extra => ({
      ...extra,
      price: convert(extra.price, 'CNY', currency),
    })),
  }
}

/** The course's currency for customers who see prices in it, and for all group bookings. */
export const orderCurrency = ({ course, offer }: DayPlan, customer: Customer) =>
  offer.pay === 'fee' ? course.country.currency : localCurrency(course, customer)

/** The points that a member may spend on a round; 100 are worth one CNY. */
export const pointsFor = (plan: DayPlan, customer: Customer) => {
  const worth = planPrices(plan, customer, 'CNY').pointsDiscount
  return { points: worth * 100, worth: convert(worth, 'CNY', orderCurrency(plan, customer)) }
}

export const maxPlayers = 4
