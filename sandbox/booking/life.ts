import type { Member } from '../members'
import { refundOf, shareReturned } from './cancel-terms'
import { allOrders, findOrder, type Brings, type Order, type Paid } from './order'
import { giveBack, returnMoney, takeMoney } from './purse'

/** How orders go on: by what is done with them, and by the clock. */

const timeToConfirm = 60_000

const finish = (order: Order) => {
  order.stage = 'done'
  order.member.finance.total_points += order.earns
}

/** What has come about since somebody last looked. */
const catchUp = (order: Order) => {
  const now = Date.now()
  if (order.stage === 'unpaid' && now > order.payUntil) cancel(order)
  if (order.stage === 'received' && now > order.confirmed! && !order.balance)
    order.stage = order.withTravel ? 'travelling' : 'ready'
  if (['ready', 'travelling'].includes(order.stage) && now > order.ends) finish(order)
  return order
}

export const orderNamed = (name: string) => {
  const order = findOrder(name)
  return order && catchUp(order)
}

/** Nobody hears of somebody else's order. */
export const orderOf = (member: Member, name: string) => {
  const order = orderNamed(name)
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

/** Some of the money has come, and the order waits for the rest. */
export const takePart = (order: Order, parts: Paid[]) => {
  takeMoney(order.member, parts)
  order.paid = [...order.paid, ...parts.map(part => ({ at: Date.now(), ...part }))]
}

/** Takes the order on: it is paid, or there is nothing to pay online. */
export const accept = (order: Order, paid: Paid[]) => {
  takeMoney(order.member, paid)
  // Of a combo there is nothing to arrange: its codes hold at once.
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
 * Points and the coupon come back at once, unless it is too late; money, when it is asked for. What was paid for goods
 * comes back in one, points and money.
 */
export const cancel = (order: Order) => {
  const isFree = order.stage === 'unpaid' || shareReturned(order) > 0
  const comesLater = order.vertical === 'mall' && order.spent.points > 0
  if (isFree && !comesLater) giveBackSpent(order)
  order.owed = refundOf(order)
  order.stage = order.owed.length || (isFree && comesLater) ? 'refundable' : 'cancelled'
}

/** To where the money came from. False where none is owed. */
export const refund = (order: Order) => {
  if (order.stage !== 'refundable') return false
  returnMoney(order.member, order.owed ?? [])
  if (!order.givenBackAt) giveBackSpent(order)
  Object.assign(order, { stage: 'cancelled', refundedAt: Date.now() })
  return true
}
