import { hundredths, fromHundredths, dropFraction, type Amount } from '@/service/money'
import { chargedExtras, timesCharged } from './extras'
import type { OrderMethod } from './order-methods'
import type { Extra, OrderPlan } from '../order-plan'
import { pricesOf, type OrderPrices } from './order-prices'

/** The member's choices that affect the price. */
export interface Wish {
  method: OrderMethod
  /** In all tee times together. */
  players: number
  /** The number of players who get the card's price. */
  onCard: number
  /** The coupon's discount. */
  coupon?: Amount
  usePoints: boolean
  ticked: Extra['name_id'][]
}

// All amounts are in hundredths until they are returned.

const partsOf = ({ kind, price, inAdvance, deposit, fee }: OrderPrices, players: number) => {
  const whole = { deposit: dropFraction(deposit * players), fee: dropFraction(fee * players) }
  const later = (price - inAdvance) * players
  return {
    fee: { deposit: 0, fee: fee * players, online: fee * players, atCourse: price * players },
    deposit: { ...whole, online: whole.deposit + whole.fee, atCourse: later },
    part: { deposit: 0, fee: 0, online: inAdvance * players, atCourse: later },
    full: { deposit: 0, fee: 0, online: price * players, atCourse: 0 },
  }[kind]
}

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)

/** Coupons and points don't apply to deposits, nor if nothing is due online. Points only pay what the rest leaves. */
const discountsOf = (
  prices: OrderPrices,
  online: number,
  points: Amount,
  { method, players, onCard, coupon, usePoints }: Wish,
) => {
  const counts = prices.kind !== 'deposit' && online > 0
  const full = prices.kind === 'full'
  const others = {
    coupon: counts ? hundredths(coupon) : 0,
    card: full && method !== 'normal' ? prices.cardDiscount * Math.min(players, onCard) : 0,
    level: full && method === 'normal' ? prices.levelDiscount * players : 0,
  }
  const isRestDue = counts && online > sum(Object.values(others))
  return { ...others, points: usePoints && isRestDue ? hundredths(points) : 0 }
}

/** The price per player. Includes the card discount only if the card covers all players. */
const priceForOne = ({ kind, price, cardDiscount, levelDiscount }: OrderPrices, { method, players, onCard }: Wish) => {
  if (kind !== 'full') return price
  if (method === 'normal') return price - levelDiscount
  return players > onCard ? price : price - cardDiscount
}

/** The amounts of an order, which are 0 without players. */
export const orderMoney = (plan: OrderPlan, wish: Wish) => {
  const { players } = wish
  const prices = pricesOf(plan)
  const parts = partsOf(prices, players)
  const discounts = discountsOf(prices, parts.online, plan.point_amount.point_money, wish)
  const price = Math.max(0, parts.online - sum(Object.values(discounts)))
  const extras = chargedExtras(plan, players, wish.ticked)
  const onTop = sum(extras.map(extra => hundredths(extra.surcharge_price) * timesCharged(extra, players)))
  return {
    kind: prices.kind,
    isPriced: prices.price > 0,
    code: prices.code,
    /** Groups pay their fee in CNY. */
    onlineCode: prices.kind === 'fee' ? 'CNY' : prices.code,
    ...fromHundredths({
      /** Due now. */
      online: price + onTop,
      /** Due now without extras, as sent with card orders. */
      price,
      atCourse: parts.atCourse,
      deposit: parts.deposit,
      fee: parts.fee,
      /** For one player, without extras, coupon and points. */
      forOne: priceForOne(prices, wish),
      /** Before discounts. */
      total: prices.price * players + onTop,
    }),
    discounts: fromHundredths(discounts),
    extras,
  }
}

export type OrderMoney = ReturnType<typeof orderMoney>
