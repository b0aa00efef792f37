import type { PayableOrder } from '@/booking/pay/usual-pay'
import type { CancelType } from '@/golf/course'
import { addDays, dayText, today } from '@/service/days'
import { timeText } from '@/service/time-text'
import { forMembers, refuse } from '../commands'
import { members } from '../members'
import { sayIn, type Text } from '../words'
import { orderOf } from './lifecycle'
import { dueOnline, keepOrder, type Order, type Stage, type OrderAnswers, type Vertical } from './order'
import { codeOf } from './stages'
import { reasons } from './words'

/** Helpers for the rows, records and samples of orders, for all verticals. */

export const flag = (set: boolean) => (set ? 1 : 0)
export const toPay = ({ stage }: Order) => flag(stage === 'unpaid')
export const secondsLeft = ({ payUntil }: Order) => Math.max(0, Math.floor((payUntil - Date.now()) / 1000))
export const begin = ({ begins }: Order) => dayText(new Date(begins))
export const end = ({ ends }: Order) => dayText(new Date(ends))

export const buttons = {
  pay: 'toPay',
  cancel: 'cancelOrder',
  again: 'bookingAgain',
} satisfies Record<string, Text>

export const madeAt = ({ made }: Order) => timeText(new Date(made), 'YYYY-MM-DD HH:mm')
export const priceOf = ({ currency, total }: Order) => ({ currency_code: currency, total_amount: total })

export const dueRow = (order: Order) => ({ currency_code: order.currency, amount: dueOnline(order) })

/** The payment fields in the records of all orders. */
export const payable = (order: Order) => ({
  order_id: order.id,
  order_status: codeOf(order),
  total_amount: order.total,
  due_amount: dueOnline(order),
})

/** Answers with one of the member's orders. */
export const answerFor = <Record extends PayableOrder>(vertical: Vertical) =>
  forMembers(({ order_id }: { order_id: string }, member, { language }) => {
    const order = orderOf(member, order_id)
    const say = sayIn(language)
    if (order?.vertical !== vertical) return refuse(say(reasons.noOrder))
    return { succeed: 1, data: order.answers.record!(order, say) as Record }
  })

const minute = 60_000
const hour = 60 * minute

export interface Sample {
  vertical: Exclude<Vertical, 'golf'>
  stage: Stage
  /** Days until it begins. */
  in: number
  /** Its length in days. */
  days: number
  /** The hour at which it begins. */
  at?: number
  /** The part paid online. */
  price: number
  /** Default: `price`. */
  total?: number
  /** Hours since it was ordered. */
  made: number
  /** Default: the first member. */
  member?: 1 | 2
}

/** The time to pay in milliseconds; for all others, it is 72 hours. */
const timeToPay: Partial<Record<Vertical, number>> = { hotel: 100 * minute, combo: 95 * minute, ski: 95 * minute }

export const sampleOrder = ({
  vertical,
  stage,
  in: ahead,
  days,
  at = 10,
  price,
  total = price,
  made,
  member = 1,
}: Sample) => {
  const paid = stage === 'unpaid' || stage === 'cancelled' ? [] : [{ from: 'outside' as const, yuan: price * 100 }]
  const ordered = Date.now() - made * hour
  return {
    member: members[member - 1]!,
    vertical,
    stage,
    made: ordered,
    payUntil: ordered + (timeToPay[vertical] ?? 72 * hour),
    confirmed: paid.length ? ordered + (stage === 'received' ? 72 * hour : 0) : undefined,
    begins: addDays(today(), ahead).setHours(at),
    ends: addDays(today(), ahead + days).setHours(Math.max(at, 12)),
    currency: 'CNY',
    total,
    price,
    paid,
    owed: stage === 'refundable' ? paid : undefined,
    cancelTerms: 'CONDITION_CANCEL' as CancelType,
    spent: { points: 0 },
    earns: 0,
  }
}

export const keepSample = (sample: Sample, answers: OrderAnswers) => keepOrder({ ...sampleOrder(sample), answers })
