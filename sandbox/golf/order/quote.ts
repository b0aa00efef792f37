/*
 * Calculates what an order costs, what is due online and what is left for the course. quote picks
 * the currency, gets the terms for one player from termsIn, and combines the discounts, the extras
 * and the amount due now. Terms hold plain currency units, so they pass through hundredths before
 * any sum. The functions change neither the plan nor the wish, so a quote can be made before the
 * order is accepted.
 */
import type { Coupon } from '@/service/finance'
import { hundredths } from '@/service/money'
import { couponOff } from '../../booking/coupon-off'
import type { Customer } from '../../customer'
import type { DayPlan } from '../plans'
import { timesFor } from './extras'
import { orderCurrency, pointsFor, termsIn } from './terms'

export interface GolfWish {
  players: number
  card?: 'value' | 'entitlement'
  coupon?: Coupon
  usePoints: boolean
  /** The ids of the chosen optional extras. */
  chosen: number[]
}

type Terms = ReturnType<typeof termsIn>

// All amounts below are in hundredths.

const wholeUnits = (sum: number) => sum - (sum % 100)

/**
 * Fees of group plans are taken in CNY whatever currency the terms have. For a deposit plan both
 * parts are cut to whole units separately: two players at 12.35 deposit and 3.45 fee owe 24 + 6 =
 * 30, while cutting the sum would give 31. Plans paid at the course have inAdvance 0 and so owe
 * nothing now.
 */
const dueNow = (plan: DayPlan, customer: Customer, { inAdvance, deposit, fee }: Terms, players: number) => {
  if (plan.offer.pay === 'fee') return hundredths(termsIn('CNY', plan, customer).fee) * players
  if (plan.offer.pay === 'deposit')
    return wholeUnits(hundredths(deposit) * players) + wholeUnits(hundredths(fee) * players)
  return hundredths(inAdvance) * players
}

/** Percentage coupons apply to the price of one player. */
const couponBase = ({ price, cardDiscount }: Terms, card: GolfWish['card']) =>
  hundredths(price) - (card ? hundredths(cardDiscount) : 0)

/** Converts the coupon's limit at the ratio of the plan's prices in both currencies. */
const couponDiscount = (coupon: Coupon, plan: DayPlan, customer: Customer, terms: Terms, card: GolfWish['card']) => {
  // If the plan costs 800 in the coupon's currency and 16000 in the order's, a limit of 50 becomes
  // 1000. The limit is set on a copy, so the member's own coupon keeps its value.
  const { price } = termsIn(coupon.currency_code, plan, customer)
  const max_deduction_amount = Math.trunc((Number(coupon.max_deduction_amount) * terms.price) / price)
  return couponOff({ ...coupon, max_deduction_amount }, couponBase(terms, card))
}

const playersOnCard = (card: GolfWish['card'], { member }: Customer) =>
  (card === 'value' ? member?.finance.qlm.qlm_max_num : member?.finance.qlm_entitlement_card.max_player) ?? 0

const discountsOf = (
  plan: DayPlan,
  customer: Customer,
  terms: Terms,
  { players, card, coupon, usePoints }: GolfWish,
) => {
  const { price, levelPrice, cardDiscount } = terms
  const { pay } = plan.offer
  const allNow = pay === 'ahead'
  // Card and level discounts exclude each other, and both need a plan paid fully in advance. The
  // card counts for no more players than it covers: four players with a card for two get its
  // discount twice. A coupon also works on partly prepaid plans.
  return {
    coupon: coupon && (allNow || pay === 'partly') ? couponDiscount(coupon, plan, customer, terms, card) : 0,
    points: allNow && usePoints ? hundredths(pointsFor(plan, customer).worth) : 0,
    card: allNow && card ? hundredths(cardDiscount) * Math.min(players, playersOnCard(card, customer)) : 0,
    level: allNow && !card ? (hundredths(price) - hundredths(levelPrice)) * players : 0,
  }
}

const extrasTaken = ({ extras }: Terms, { players, chosen }: GolfWish) =>
  extras
    .filter(extra => !extra.optional || chosen.includes(extra.id))
    .map(extra => ({ ...extra, times: timesFor(extra, players) }))
    .filter(({ times }) => times > 0)

/** The amounts of an order, calculated without trusting any amounts from the app. */
export const quote = (plan: DayPlan, customer: Customer, wish: GolfWish) => {
  const { pay } = plan.offer
  const courseCurrency = orderCurrency(plan, customer)
  const terms = termsIn(courseCurrency, plan, customer)
  const off = discountsOf(plan, customer, terms, wish)
  const extras = extrasTaken(terms, wish)
  const onTop = extras.reduce((sum, { price, times }) => sum + hundredths(price) * times, 0)
  const now = dueNow(plan, customer, terms, wish.players)
  // Discounts can't push this below zero or eat into the extras, which are added afterwards. With
  // 5000 due, a coupon of 8000 and extras of 2000, online is 2000.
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
    // A deposit and its fee are added to the amount due at the course.
    total: price * wish.players + onTop + (pay === 'deposit' ? now : 0),
  }
}

export type Quote = ReturnType<typeof quote>
