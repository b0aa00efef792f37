import { readAmount } from '@/locales/amounts'
import { hundredths, fromHundredths, type Amount } from '@/service/money'

/** Points are spent in steps of 1000. One point is worth 0.01. */
const step = 1000

interface Reductions {
  count: number
  /** The coupon's discount. */
  coupon: Amount
  points: number
}

/** The total, the discounts and the amount due, which is never negative. */
export const ticketMoney = (price: Amount, { count, coupon, points }: Reductions) => {
  const total = hundredths(price) * count
  const byCoupon = Math.min(total, hundredths(coupon))
  const byPoints = Math.min(total - byCoupon, points)
  return fromHundredths({ total, coupon: byCoupon, points: byPoints, due: total - byCoupon - byPoints })
}

/** The numbers of points to choose from, limited by the member's points and by the price. */
export const pointSteps = (held: Amount | undefined, rest: number) => {
  const maxSteps = Math.min(Math.floor(readAmount(held || 0) / step), Math.ceil(hundredths(rest) / step))
  return Array.from({ length: Math.max(0, maxSteps) }, (_, index) => (index + 1) * step)
}
