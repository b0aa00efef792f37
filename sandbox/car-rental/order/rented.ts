import { hundredths } from '@/service/money'
import { allOrders, type Order } from '../../booking/order'
import type { costOf } from '../cost'
import type { CarOffer } from '../offers'

/** Whoever booked it, and drives. */
export interface Entered {
  name: string
  email: string
  phone: string
  local: string
  flight: string
  remark: string
}

/** An order of a rented car: the offer as it was then, at the price of then. */
export interface RentedCar extends Order {
  vertical: 'rental'
  chinese: boolean
  offer: CarOffer
  cost: ReturnType<typeof costOf>
  entered: Entered
}

export const isRented = (order: Order): order is RentedCar => order.vertical === 'rental'

/** What was ordered can be looked at for good, long after its price has ended. */
export const rentedAs = (reference: string) =>
  allOrders()
    .filter(isRented)
    .find(({ offer }) => offer.reference === reference)

export const isSamePrice = (one: number | string, other: number | string) => hundredths(one) === hundredths(other)
