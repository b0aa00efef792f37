import type { IsNew } from '@/booking/order/order-matching'
import { madeFrom, type OrderForm } from '@/booking/order/ordering'
import { latestOrders } from '@/booking/order/service'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import type { Flag } from '@/service/flags'
import { succeeded } from '@/service/requests'
import { timeOfDayIn } from '@/service/time-of-day'
import { asMember } from '../../pages'
import type { GolfOrder } from '../../order/golf-order'
import type { GolfRow } from '../../order/listed'
import { teeTimesOf } from '../../order/ordered-round'
import { roundPay } from '../../order/pay'
import { askGolfOrder, type OrderTaken } from '../../order/service'
import { golfOrderStates } from '../../order/states'
import { playersIn } from '../../tee-times/players'
import type { OrderMoney } from '../price/order-money'
import type { OrderPlan } from '../order-plan'
import { orderRequest, type OrderEntries } from './order-request'

export interface RoundWish {
  plan: OrderPlan
  entries: OrderEntries
  /** An estimate; the service calculates the price. */
  money: OrderMoney
}

/** Identifies a round, as orders contain neither their plan nor the entries of the form. */
interface Round {
  course?: Flag
  /** In Unix seconds. */
  day?: Flag
  players?: number
  starts?: string[]
}

const halfADay = 12 * 3600

/** Courses can write tee times differently, or add them later, so only the time of day is compared, if there is one. */
const timesOfDay = (time: string) => timeOfDayIn(time) ?? []

const matches = (sent: Flag | undefined, wanted: Flag | undefined) =>
  wanted === undefined || Number(sent ?? wanted) === Number(wanted)

const isSame = async (order_id: string, { day, starts = [] }: Round) => {
  const answer = await roundPay.load({ order_id })
  // The row matches but the details are missing; the user decides.
  if (!succeeded(answer)) return true
  const { reservation } = answer.data
  const times = teeTimesOf(answer.data).flatMap(({ time }) => timesOfDay(time))
  return (
    (!reservation.bdate || !day || Math.abs(Number(reservation.bdate) - Number(day)) < halfADay) &&
    (!times.length || starts.every(start => times.includes(start)))
  )
}

const findRound = async (round: Round, isNew: IsNew) => {
  const rows = (await latestOrders<GolfRow>('BALL_ORDER')).filter(
    ({ order_id, golf_course_id, number_of_players, order_status }) =>
      isNew(order_id) &&
      matches(golf_course_id, round.course) &&
      matches(number_of_players, round.players) &&
      golfOrderStates[order_status]?.tab !== 'cancelled',
  )
  for (const { order_id } of rows) if (await isSame(order_id, round)) return String(order_id)
}

export const roundForm: OrderForm<RoundWish, Round, GolfOrder> = {
  kind: 'golf',
  asMember,
  whatOf: ({ plan, entries }) => ({
    course: plan.golf_course_id,
    day: plan.bdate,
    players: playersIn(entries.playInfo),
    starts: [entries.playInfo].flat().flatMap(({ playTeeTime }) => timesOfDay(playTeeTime)),
  }),
  request: ({ plan, entries, money }) => orderRequest(plan, { ...entries, cardPassword: '' }, money)[0],
  make: async ({ plan, entries, money }) => {
    const [fields, way] = orderRequest(plan, entries, money)
    const answer: OrderTaken = await askGolfOrder('GOLF_BEFORE_ORDER', fields, { way })
    const made = madeFrom(answer, answer.ordersId)
    if (!('refused' in made)) return made
    const { status } = answer
    const wrongPassword = status === 'gift_card_pwd_error'
    return { refused: { ...made.refused, wrongPassword, reminder: status === 'need_remind' } }
  },
  find: findRound,
  order: roundPay,
  next: {
    due: order_id => openPage(checkoutPages.golfPay, { order_id }),
    paid: order_id => redirectTo(checkoutPages.golfPaid, { order_id, order_type: 'golf' }),
    booked: order_id => redirectTo(checkoutPages.golfBooked, { order_id }),
  },
}
