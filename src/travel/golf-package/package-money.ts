import { readAmount } from '@/locales/amounts'
import { hundredths, type Amount } from '@/service/money'

/** A point is worth a hundredth of a yuan. Points are spent by the thousand. */
const step = 1000
const wholeSteps = (points: number) => Math.max(0, points - (points % step))

/** Applies the coupon first, then points, down to zero. */
export const packageMoney = (
  price: Amount,
  { coupon, points, held }: { coupon: Amount; points: number; held: Amount | undefined },
) => {
  const full = hundredths(price)
  const couponOff = Math.min(full, hundredths(coupon))
  const maxPoints = wholeSteps(Math.min(readAmount(held || 0), full - couponOff))
  const used = Math.min(points, maxPoints)
  return {
    coupon: couponOff / 100,
    points: used,
    pointsOff: used / 100,
    maxPoints,
    due: (full - couponOff - used) / 100,
  }
}

/** The numbers of points that can be spent, from 0. */
export const pointSteps = (maxPoints: number) =>
  Array.from({ length: maxPoints / step + 1 }, (_, index) => index * step)
