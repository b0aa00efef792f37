import { readAmount } from '@/locales/amounts'
import { hundredths, fromHundredths, type Amount } from '@/service/money'

/** Points are spent in steps. Each of them is worth a hundredth. */
const step = 1000

interface Reductions {
  count: number
  /** What the coupon takes off. */
  coupon: Amount
  /** Nobody pays less than nothing. */
  points: number
}

/** What tickets cost, and what is taken off. */
export const ticketMoney = (price: Amount, { count, coupon, points }: Reductions) => {
  const total = hundredths(price) * count
  const byCoupon = Math.min(total, hundredths(coupon))
  const byPoints = Math.min(total - byCoupon, points)
  return fromHundredths({ total, coupon: byCoupon, points: byPoints, due: total - byCoupon - byPoints })
}

/** How many points can be used: as many as the member holds, and none that would take nothing off. */
export const pointSteps = (held: Amount | undefined, rest: number) => {
  const most = Math.min(Math.floor(readAmount(held || 0) / step), Math.ceil(hundredths(rest) / step))
  return Array.from({ length: Math.max(0, most) }, (_, place) => (place + 1) * step)
}
