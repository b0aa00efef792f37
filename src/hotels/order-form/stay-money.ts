import { couponWorth } from '@/booking/form/coupon-worth'
import type { Coupon } from '@/service/finance'
import { hundredths, fromHundredths } from '@/service/money'
import type { RoomPrice } from './room-price'

type Prices = Pick<RoomPrice['plan_info'], 'package_total_price' | 'qlm_discount_price_per_room'>

export interface StayChoices {
  rooms: number
  /** The prepaid card pays on the form. */
  byCard: boolean
  coupon?: Coupon
}

/** The price of a stay, in CNY. */
export const stayMoney = (plan: Prices, { rooms, byCard, coupon }: StayChoices) => {
  const total = hundredths(plan.package_total_price) * rooms
  const off = coupon ? hundredths(couponWorth(coupon, total / 100)) : 0
  const card = byCard ? hundredths(plan.qlm_discount_price_per_room) * rooms : 0
  return fromHundredths({
    /** Before discounts. */
    total,
    coupon: off,
    card,
    reduced: off + card,
    due: Math.max(0, total - off - card),
    /** The amount due on the pay page, which gives no card discount. */
    regular: Math.max(0, total - off),
  })
}

export type StayMoney = ReturnType<typeof stayMoney>
