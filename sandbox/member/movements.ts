/*
 * Turns orders into dated rows of money or points, and supplies the labels and times that the logs
 * show. Each order yields its own rows from its payments, refunds and earnings, which are then
 * merged and sorted latest first. Money rows also get a running balance, worked out backwards from
 * what the member holds now.
 */
import { timeText } from '@/service/time-text'
import { ordersOf } from '../booking/lifecycle'
import type { Order, Paid } from '../booking/order'
import { heldBy } from '../booking/wallets'
import { verticals } from '../invoices/words'
import type { Member } from '../members'
import type { Say, Words } from '../words'

/** The transactions of money and points, derived from the member's orders so that the logs always match them. */

export interface Movement {
  kind: 'spent' | 'returned' | 'received'
  order: Order
  at: number
  /** In hundredths of CNY or in points. Negative if spent. */
  sum: number
  /** The balance afterwards. */
  left: number
}

type Moved = Omit<Movement, 'left'>
/**
 * Rows of the same moment are ordered by order id, the higher one first.
 */
const latestFirst = (one: Moved, other: Moved) => other.at - one.at || Number(other.order.id) - Number(one.order.id)

const moneyOf = (order: Order, wallet: Paid['from']): Moved[] => {
  // Orders without a paidAt use the time they were made. A payment part with its own time keeps
  // that one.
  const { made, paidAt = made, refundedAt, paid, owed = [], brings, stage } = order
  const partsOf = (parts: Paid[], kind: Movement['kind'], at: number, sign: 1 | -1) =>
    parts.filter(({ from }) => from === wallet).map(({ yuan }) => ({ kind, order, at, sum: sign * yuan }))
  // Money owed counts only once it is refunded, and money brought only once the order is done.
  // Parts paid from elsewhere, such as 'outside', match neither wallet and leave no row.
  return [
    ...paid.flatMap(part => partsOf([part], 'spent', part.at ?? paidAt, -1)),
    ...partsOf(refundedAt ? owed : [], 'returned', refundedAt ?? 0, 1),
    ...partsOf((stage === 'done' && brings?.money) || [], 'received', paidAt, 1),
  ]
}

export const moneyMoved = (member: Member, wallet: 'balance' | 'card'): Movement[] => {
  let held = heldBy(member)[wallet]
  return ordersOf(member)
    .flatMap(order => moneyOf(order, wallet))
    .sort(latestFirst)
    .map(moved => {
      // Needs the rows latest first. With 30,000 held now and a latest row of -10,000, that row
      // shows 30,000 and the next older one 40,000.
      const left = held
      held -= moved.sum
      return { ...moved, left }
    })
}

const pointsOf = (order: Order): Moved[] => {
  const { made, ends, spent, givenBackAt, stage, earns } = order
  const moved: Moved[] = [
    { kind: 'spent', order, at: made, sum: -spent.points },
    { kind: 'returned', order, at: givenBackAt ?? 0, sum: givenBackAt ? spent.points : 0 },
    { kind: 'received', order, at: ends, sum: stage === 'done' ? earns : 0 },
  ]
  // Drops the rows that did not happen, including those whose time is only the placeholder 0.
  return moved.filter(({ sum }) => sum)
}
export const pointsMoved = (member: Member) => ordersOf(member).flatMap(pointsOf).sort(latestFirst)

const refund: Words = [
  'Refund',
  '退款',
  'Erstattung',
  '返金',
  '환불',
  'คืนเงิน',
  'Remboursement',
  'Reembolso',
  'Återbetalning',
  'Terugbetaling',
  'Hoàn tiền',
  'Bayaran balik',
  'Pengembalian dana',
]

export const nameOf = (order: Order, say: Say) => order.answers.name?.(order, say) ?? say(verticals[order.vertical])
/** The kind of a booking, or the name of any other order. */
export const labelOf = ({ kind, order }: Pick<Movement, 'kind' | 'order'>, say: Say) => {
  // Checked first, so returned money reads as a refund whatever the order was for.
  if (kind === 'returned') return say(refund)
  return order.vertical === 'account' ? nameOf(order, say) : say(verticals[order.vertical])
}
export const momentOf = (at: number) => timeText(new Date(at), 'YYYY-MM-DD HH:mm')
