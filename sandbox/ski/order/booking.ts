import type { Coupon } from '@/service/finance'
import { hundredths } from '@/service/money'
import { couponOff } from '../../booking/coupon-off'
import type { Order } from '../../booking/order'
import type { Ticket } from '../tickets'

export interface SkiBooking extends Order {
  ticket: Ticket
  count: number
  off: { coupon: number; points: number }
  contact: { name: string; phone: string; email: string }
}

interface Wish {
  count: number
  coupon?: Coupon
  points: number
}

/** The total, the discounts and the amount due, in hundredths. A point is worth one. Percentage coupons apply to one ticket. */
export const quote = ({ price }: Ticket, { count, coupon, points }: Wish) => {
  const total = hundredths(price) * count
  const byCoupon = coupon ? Math.min(total, couponOff(coupon, hundredths(price))) : 0
  const byPoints = Math.min(total - byCoupon, points)
  return { total, off: { coupon: byCoupon, points: byPoints }, due: total - byCoupon - byPoints }
}
