import { hundredths, type Amount } from '@/service/money'

/** 1000 points are worth 10 units of money: a point is a hundredth. They are spent by the thousand. */
const step = 1000
const wholeSteps = (points: number) => Math.max(0, points - (points % step))

/** What is left to pay. Neither a coupon nor points take off more than there is. */
export const packageMoney = (
  price: Amount,
  { coupon, points, held }: { coupon: Amount; points: number; held: number },
) => {
  const full = hundredths(price)
  const couponOff = Math.min(full, hundredths(coupon))
  const most = wholeSteps(Math.min(held, full - couponOff))
  const used = Math.min(points, most)
  return { coupon: couponOff / 100, points: used, pointsOff: used / 100, most, due: (full - couponOff - used) / 100 }
}

/** What can be spent, from nothing up. */
export const pointSteps = (most: number) => Array.from({ length: most / step + 1 }, (_, place) => place * step)
