import { teeTimePay } from '../order/pay'
import { askOrders } from '@/orders/service'
import { hundredths } from '@/service/money'
import { ownAnswer, succeeded } from '@/service/requests'
import type { GolfOrder } from '../order/golf-order'
import type { OrderMoney } from './order-money'
import type { OrderPlan } from './order-plan'
import { orderRequest, type OrderEntries } from './order-request'
import { askGolfOrder, type OrderTaken } from '../order/service'
import { golfOrderStates } from '../order/states'
import { dueOf } from '../order/ordered-prices'
import { teeTimesOf } from '../order/ordered-round'
import { startsIn } from '../tee-times/play-info'

/** In seconds. An older order was made for its own sake. */
const justNow = 600

/** Cancelled by somebody, or because nobody paid. */
const isOff = ({ order_status }: GolfOrder) => golfOrderStates[order_status]?.tab === 'cancelled'

const isGone = async (order_id: string) => {
  const order = await teeTimePay.load({ order_id }).catch(() => undefined)
  return !!order && isOff(order)
}

/** Whether an order is what was wished for. One that is paid already was another one. */
const isWished = (order: GolfOrder, plan: OrderPlan, { playInfo }: OrderEntries, { online }: OrderMoney) =>
  order.reservation.id === plan.id &&
  !isOff(order) &&
  hundredths(dueOf(order)) === hundredths(online) &&
  teeTimesOf(order)
    .map(({ time, count }) => `${time} ${count}`)
    .join() === startsIn(playInfo)

/** An order that was made though no answer came can only be the latest one. */
const findLost = async (
  plan: OrderPlan,
  entries: OrderEntries,
  money: OrderMoney,
  known: string,
): Promise<OrderTaken | undefined> => {
  const { data } = await askOrders('GET_ORDER_LISTS', { page: 1, rows: 20, order_types: 'BALL_ORDER' })
  const order = data.list[0] && (await teeTimePay.load(data.list[0]))
  if (!order || order.order_id === known || Date.now() / 1000 - order.order_time > justNow) return
  return isWished(order, plan, entries, money) ? { succeed: 1, ordersId: order.order_id } : undefined
}

/**
 * Makes each order once: while nothing is changed, the next try gets the one that exists, unless it was cancelled
 * meanwhile. Gives nothing, or fails, where no answer came and no order is found.
 */
export const createPlacing = () => {
  let placed = ''
  /** All that was ordered with it. */
  let wish = ''
  /** What may have been ordered: no answer came. */
  let unsure = ''

  return async (plan: OrderPlan, entries: OrderEntries, money: OrderMoney): Promise<OrderTaken | undefined> => {
    const [fields, way] = orderRequest(plan, entries, money)
    const wished = JSON.stringify({ ...fields, gift_card_pwd: '', check_type: '' })
    if (wished === wish && !(await isGone(placed))) return { succeed: 1, ordersId: placed }

    const lookUp = () => findLost(plan, entries, money, placed)
    const send = async () => {
      unsure = wished
      const answer = ownAnswer(await askGolfOrder('GOLF_BEFORE_ORDER', fields, way))
      unsure = ''
      return answer
    }
    const taken = (wished === unsure && (await lookUp())) || (await send().catch(lookUp))
    if (taken?.ordersId && succeeded(taken)) [placed, wish, unsure] = [taken.ordersId, wished, '']
    return taken
  }
}
