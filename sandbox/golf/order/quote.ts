import type { Coupon } from '@/service/finance'
import { hundredths } from '@/service/money'
import { couponOff } from '../../booking/coupon-off'
import type { Customer } from '../../customer'
import type { DayPlan } from '../plans'
import { timesFor } from './extras'
import { orderCurrency, pointsFor, termsIn } from './terms'

export interface GolfWish {
  players: number
  /** The card that the order is made with. */
  card?: 'value' | 'entitlement'
  coupon?: Coupon
  usePoints: boolean
  /** The extras that were chosen, by their numbers. */
  chosen: number[]
}

type Terms = ReturnType<typeof termsIn>

/** All sums are in hundredths. */

const cut = (sum: number) => sum - (sum % 100)

const dueNow = (plan: DayPlan, customer: Customer, { inAdvance, deposit, fee }: Terms, players: number) => {
  if (plan.offer.pay === 'fee') return hundredths(termsIn('CNY', plan, customer).fee) * players
  if (plan.offer.pay === 'deposit') return cut(hundredths(deposit) * players) + cut(hundredths(fee) * players)
  return hundredths(inAdvance) * players
}

/** A share is reckoned from the price of one player, in the currency of the order. */
const couponBase = ({ price, cardDiscount }: Terms, card: GolfWish['card']) =>
  hundredths(price) - (card ? hundredths(cardDiscount) : 0)

/** A coupon's limit is in its own currency, and changes at the rate of the plan's prices. */
const byCoupon = (coupon: Coupon, plan: DayPlan, customer: Customer, terms: Terms, card: GolfWish['card']) => {
  const { price } = termsIn(coupon.currency_code, plan, customer)
  const max_deduction_amount = Math.trunc((coupon.max_deduction_amount * terms.price) / price)
  return couponOff({ ...coupon, max_deduction_amount }, couponBase(terms, card))
}

const playersOnCard = (card: GolfWish['card'], { member }: Customer) =>
  (card === 'value' ? member?.finance.qlm.qlm_max_num : member?.finance.qlm_entitlement_card.max_player) ?? 0

const takenOff = (plan: DayPlan, customer: Customer, terms: Terms, { players, card, coupon, usePoints }: GolfWish) => {
  const { price, levelPrice, cardDiscount } = terms
  const { pay } = plan.offer
  const allNow = pay === 'ahead'
  return {
    coupon: coupon && (allNow || pay === 'partly') ? byCoupon(coupon, plan, customer, terms, card) : 0,
    points: allNow && usePoints ? hundredths(pointsFor(plan, customer).worth) : 0,
    card: allNow && card ? hundredths(cardDiscount) * Math.min(players, playersOnCard(card, customer)) : 0,
    level: allNow && !card ? (hundredths(price) - hundredths(levelPrice)) * players : 0,
  }
}

const extrasTaken = ({ extras }: Terms, { players, chosen }: GolfWish) =>
  extras
    .filter(extra => !extra.chosen || chosen.includes(extra.id))
    .map(extra => ({ ...extra, times: timesFor(extra, players) }))
    .filter(({ times }) => times > 0)

/** What an order comes to, by the plan and by what the member holds: none of it is taken from what the app says. */
export const quote = (plan: DayPlan, customer: Customer, wish: GolfWish) => {
  const { pay } = plan.offer
  const courseCurrency = orderCurrency(plan, customer)
  const terms = termsIn(courseCurrency, plan, customer)
  const off = takenOff(plan, customer, terms, wish)
  const extras = extrasTaken(terms, wish)
  const onTop = extras.reduce((sum, { price, times }) => sum + hundredths(price) * times, 0)
  const now = dueNow(plan, customer, terms, wish.players)
  const withoutExtras = Math.max(0, now - off.coupon - off.points - off.card - off.level)
  const price = hundredths(terms.price)
  return {
    currency: pay === 'fee' ? 'CNY' : courseCurrency,
    courseCurrency,
    terms,
    off,
    extras,
    withoutExtras,
    online: withoutExtras + onTop,
    atCourse: (price - hundredths(terms.inAdvance)) * wish.players,
    /** A deposit and its fee come on top of what is due at the course. */
    total: price * wish.players + onTop + (pay === 'deposit' ? now : 0),
  }
}

export type Quote = ReturnType<typeof quote>
