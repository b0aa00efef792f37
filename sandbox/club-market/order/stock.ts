/*
 * Defines a club order and counts what is left of a plan. The count is made afresh from the kept
 * orders: a stock of 8 with one order for 2 and a cancelled one for 3 leaves 6. It never drops
 * below 0.
 */
import { allOrders, type Order } from '../../booking/order'
import type { Offer, Plan } from '../memberships'

/** An order of memberships. */
export interface ClubBooking extends Order {
  offer: Offer
  quantity: number
  contact: { name: string; phone: string; email: string }
}

const isClub = (order: Order): order is ClubBooking => order.vertical === 'club'
const givenBack = ['refundable', 'cancelled']

/** The number in stock. Cancelled orders don't count. */
export const left = ({ id, stock }: Plan) =>
  allOrders()
    .filter(isClub)
    .filter(({ offer, stage }) => offer.plan.id === id && !givenBack.includes(stage))
    .reduce((rest, { quantity }) => Math.max(0, rest - quantity), stock)
