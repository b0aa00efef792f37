/*
 * Tells the general ordering code how a golf order is made, found again, paid and followed by a
 * page. A wish is reduced to its course, plan and starts, and these are what an existing order is
 * compared with. The search goes through the latest orders and loads the details of likely ones,
 * as the comparison needs the plan and tee times.
 */
import type { OrderForm } from '@/booking/order/ordering'
import { latestOrders } from '@/booking/order/service'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import { ownAnswer, succeeded } from '@/service/requests'
import type { GolfOrder } from '../../order/golf-order'
import type { GolfRow } from '../../order/listed'
import { teeTimesOf } from '../../order/ordered-round'
import { roundPay } from '../../order/pay'
import { askGolfOrder, type OrderTaken } from '../../order/service'
import { golfOrderStates } from '../../order/states'
import { startsIn } from '../../tee-times/play-info'
import type { OrderMoney } from '../price/order-money'
import type { OrderPlan } from '../order-plan'
import { orderRequest, type OrderEntries } from './order-request'

export interface RoundWish {
  plan: OrderPlan
  entries: OrderEntries
  /** Only an estimate: what the order costs is the service's to say. */
  money: OrderMoney
}

/** Which plan, and who starts when. */
interface Round {
  course: number
  plan: number
  starts: string
}

/**
 * A status that is not in the table does not count as cancelled.
 */
const isOff = (status: number | string) => golfOrderStates[status]?.tab === 'cancelled'

/**
 * Starts are compared as text, so format and order must match those of `startsIn`. Two players at
 * 08:00 and one at 08:10 read '08:00 2,08:10 1'.
 */
const isSame = async (order_id: string, { plan, starts }: Round) => {
  const answer = await roundPay.load({ order_id })
  // Throws instead of returning false, so that an order that couldn't be read is not taken for a
  // different one.
  if (!succeeded(answer)) throw new Error(answer.reason)
  const { reservation, order_status } = answer.data
  const found = teeTimesOf(answer.data).map(({ time, count }) => `${time} ${count}`)
  return Number(reservation.id) === Number(plan) && !isOff(order_status) && found.join() === starts
}

/** The list does not name the plan: the orders for the same course are looked at one by one. */
const findRound = async (round: Round) => {
  const orders = await latestOrders<GolfRow>('BALL_ORDER')
  for (const { order_id, order_status, golf_course_id } of orders) {
    // A row without a course can't be ruled out, so it is looked at too. Cancelled orders and
    // other courses are skipped without a request. Both ids are made numbers, as either may come
    // as text.
    const mayBe = !isOff(order_status) && (!golf_course_id || Number(golf_course_id) === Number(round.course))
    if (mayBe && (await isSame(order_id, round))) return order_id
  }
}

export const roundForm: OrderForm<RoundWish, Round, GolfOrder> = {
  kind: 'golf',
  whatOf: ({ plan, entries }) => ({
    course: plan.golf_course_id,
    plan: plan.id,
    starts: startsIn(entries.playInfo),
  }),
  make: async ({ plan, entries, money }) => {
    const [fields, way] = orderRequest(plan, entries, money)
    const answer: OrderTaken = ownAnswer(await askGolfOrder('GOLF_BEFORE_ORDER', fields, way))
    // Success needs an order id as well; an answer without one is handled as a refusal, whose
    // status tells a wrong password from a reminder.
    if (answer.ordersId && succeeded(answer)) return { id: answer.ordersId }
    const { status, reason } = answer
    return { refused: { reason, wrongPassword: status === 'gift_card_pwd_error', reminder: status === 'need_remind' } }
  },
  find: findRound,
  order: roundPay,
  next: {
    due: order_id => openPage(checkoutPages.golfPay, { order_id }),
    paid: order_id => redirectTo(checkoutPages.golfPaid, { order_id, order_type: 'golf' }),
    booked: order_id => redirectTo(checkoutPages.golfBooked, { order_id }),
  },
}
