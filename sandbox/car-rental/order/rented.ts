import { hundredths } from '@/service/money'
import { allOrders, type Order } from '../../booking/order'
import type { costOf } from '../cost'
import type { CarOffer } from '../offers'

/** The contact details from the booking form. */
export interface Entered {
  name: string
  email: string
  phone: string
  local: string
  flight: string
  remark: string
}

/** An order of a rental car, with the offer and the price at the time of booking. */
export interface RentedCar extends Order {
  vertical: 'rental'
  chinese: boolean
  offer: CarOffer
  cost: ReturnType<typeof costOf>
  entered: Entered
}

export const isRented = (order: Order): order is RentedCar => order.vertical === 'rental'

/** Ordered offers stay available after their price has expired. */
export const orderOfOffer = (reference: string) =>
  allOrders()
    .filter(isRented)
    .find(({ offer }) => offer.reference === reference)

export const isSamePrice = (one: number | string, other: number | string) => hundredths(one) === hundredths(other)
