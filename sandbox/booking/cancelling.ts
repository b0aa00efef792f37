import { refuse, type Caller } from '../commands'
import type { Member } from '../members'
import { sayIn } from '../words'
import { refundOf } from './cancel-terms'
import { canCancel, cancel, orderOf, refund } from './lifecycle'
import type { Order, Paid, Vertical } from './order'
import { accepted, reasons } from './words'

/** Cancelling and refunding orders of any vertical. */

/** The refund of a cancelled order, or of an order if it were cancelled now. */
export const refundable = (order: Order, from?: Paid['from']) => {
  const parts = order.stage === 'refundable' ? (order.owed ?? []) : canCancel(order) ? refundOf(order) : []
  return parts.filter(part => !from || part.from === from).reduce((sum, { yuan }) => sum + yuan, 0) / 100
}

/** Orders that can be cancelled without a reason. */
const withoutReason: Vertical[] = ['trip', 'mall']
/** They are ordered, not booked, and the app has a text of its own for them. */
const goods: Vertical[] = ['mall', 'club']

export const cancelFor = (
  { order_id, cancel_remark, type }: { order_id: string; cancel_remark: string; type?: string },
  member: Member,
  { language }: Caller,
) => {
  const say = sayIn(language)
  const order = orderOf(member, order_id)
  if (!order) return refuse(say(reasons.noOrder))
  if (!cancel_remark && type !== '2' && !withoutReason.includes(order.vertical)) return refuse(say(reasons.noReason))
  if (!canCancel(order)) return refuse(say(reasons.noCancel))
  cancel(order)
  return { succeed: 1, reason: goods.includes(order.vertical) ? '' : say(accepted.cancelled), data: [] }
}

export const refundFor = ({ order_id }: { order_id: string }, member: Member, { language }: Caller) => {
  const order = orderOf(member, order_id)
  return order && refund(order) ? { succeed: 1, data: [] } : refuse(sayIn(language)(reasons.noRefund))
}
