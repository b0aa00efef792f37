/*
 * Turns a chosen offer and stay into a stored hotel order. `bookStay` prices the stay for its
 * number of rooms, adds the deadline, the times of the stay and the defaults, and passes the
 * result to `keepOrder`. `isStay` later tells such an order from those of other verticals.
 */
import { hundredths } from '@/service/money'
import { couponOff } from '../../booking/coupon-off'
import { keepOrder, type Order } from '../../booking/order'
import { costOf, type Offer, type Stay } from '../stay-cost'
import { hotelOrderAnswers } from './row'

export interface HotelBooking extends Order {
  offer: Offer
  stay: Stay
  guests: string[]
  contact: { name: string; phone: string; email: string }
  /** The expected time of arrival. */
  arrival: string
  /** The discount for paying from the prepaid card right away, and the discount actually given. In CNY. */
  cardOff: number
  cardTook: number
}

export const isStay = (order: Order | undefined): order is HotelBooking => order?.vertical === 'hotel'

const halfAnHour = 30 * 60_000

type Entered = Pick<HotelBooking, 'member' | 'offer' | 'stay' | 'guests' | 'contact' | 'arrival'> &
  Partial<Pick<HotelBooking, 'made' | 'payUntil' | 'stage' | 'paid' | 'confirmed' | 'owed' | 'spent'>>

/** Calculates the price itself instead of trusting the app. */
export const bookStay = ({ made = Date.now(), spent = { points: 0 }, ...entered }: Entered) => {
  const { offer, stay } = entered
  const { total, cardOff } = costOf(offer, stay, true)
  // The sum is done in hundredths and divided only at the end: 199.5 for 2 rooms gives 19950 * 2 =
  // 39900, so 399 before the coupon.
  const whole = hundredths(total) * stay.rooms
  const price = Math.max(0, whole - (spent.coupon ? couponOff(spent.coupon, whole) : 0)) / 100
  const [first, last] = [stay.nights[0]!, stay.nights.at(-1)!]
  // Hour 36 of the last night rolls over to noon on the day of departure. `entered` comes last, so
  // a given stage or deadline replaces the default.
  return keepOrder<HotelBooking>({
    vertical: 'hotel',
    made,
    payUntil: made + halfAnHour,
    begins: new Date(first).setHours(15),
    ends: new Date(last).setHours(36),
    currency: 'CNY',
    total: price,
    price,
    cancelTerms: offer.plan.cancel,
    earns: 0,
    spent,
    answers: hotelOrderAnswers,
    cardOff: cardOff * stay.rooms,
    cardTook: 0,
    ...entered,
  })
}
