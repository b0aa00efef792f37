import type { Member } from '../members'
import { refundOf, shareReturned } from './cancel-terms'
import { allOrders, findOrder, type Brings, type Order, type Paid } from './order'
import { giveBack, returnMoney, takeMoney } from './wallets'

/** The lifecycle of orders. */

const timeToConfirm = 60_000

const finish = (order: Order) => {
  order.stage = 'done'
  order.member.finance.total_points += order.earns
}

/** Updates an order to the current time. */
const catchUp = (order: Order) => {
  const now = Date.now()
  if (order.stage === 'unpaid' && now > order.payUntil) cancel(order)
  if (order.stage === 'received' && now > order.confirmed! && !order.balance)
    order.stage = order.withTravel ? 'travelling' : 'ready'
  if (['ready', 'travelling'].includes(order.stage) && now > order.ends) finish(order)
  return order
}

export const orderByNumber = (name: string) => {
  const order = findOrder(name)
  return order && catchUp(order)
}

/** Only finds the member's own orders. */
export const orderOf = (member: Member, name: string) => {
  const order = orderByNumber(name)
  return order?.member === member ? order : undefined
}

export const ordersOf = (member: Member) =>
  allOrders()
    .filter(order => order.member === member)
    .map(catchUp)

const deliver = (order: Order, { money, more }: Brings) => {
  returnMoney(order.member, money)
  more?.()
  finish(order)
}

/** Accepts a part of the payment: the order stays unpaid. */
export const acceptPart = (order: Order, parts: Paid[]) => {
  takeMoney(order.member, parts)
  order.paid = [...order.paid, ...parts.map(part => ({ at: Date.now(), ...part }))]
}

/** Accepts an order that is fully paid or needs no online payment. */
export const accept = (order: Order, paid: Paid[]) => {
  takeMoney(order.member, paid)
  // Combos are confirmed at once, as their codes are valid immediately.
  const confirmed = Date.now() + (order.vertical === 'combo' ? 0 : timeToConfirm)
  const isBalance = order.stage === 'received'
  if (isBalance) Object.assign(order, { price: order.price + order.balance!, balance: undefined })
  const all = [...order.paid.map(part => ({ at: order.paidAt, ...part })), ...paid]
  Object.assign(order, { paid: all, paidAt: Date.now(), stage: 'received', confirmed })
  if (order.brings) deliver(order, order.brings)
}

export const canCancel = ({ stage, cancelTerms }: Order) =>
  stage === 'unpaid' || (['received', 'ready', 'travelling'].includes(stage) && cancelTerms !== 'REFUSE_CANCEL')

const giveBackSpent = (order: Order) => {
  giveBack(order.member, order.spent)
  order.givenBackAt = Date.now()
}

/**
 * Returns points and the coupon at once if the cancellation is free; money is refunded on request. For goods, points are
 * returned together with the money.
 */
export const cancel = (order: Order) => {
  const isFree = order.stage === 'unpaid' || shareReturned(order) > 0
  const comesLater = order.vertical === 'mall' && order.spent.points > 0
  if (isFree && !comesLater) giveBackSpent(order)
  order.owed = refundOf(order)
  order.stage = order.owed.length || (isFree && comesLater) ? 'refundable' : 'cancelled'
}

/** Refunds to the original payment methods. Returns false if there is nothing to refund. */
export const refund = (order: Order) => {
  if (order.stage !== 'refundable') return false
  returnMoney(order.member, order.owed ?? [])
  if (!order.givenBackAt) giveBackSpent(order)
  Object.assign(order, { stage: 'cancelled', refundedAt: Date.now() })
  return true
}
