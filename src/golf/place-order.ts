import { teeTimePay } from '@/checkout/tee-time-pay'
import { askOrders } from '@/orders/service'
import { succeeded } from '@/service/requests'
import type { OrderMoney } from './order-money'
import type { OrderPlan } from './order-plan'
import { orderRequest, type OrderEntries } from './order-request'
import { askGolfOrder, type OrderTaken } from './order-service'
import { playersIn } from './play-info'

/** In seconds. An older order was made for its own sake. */
const justNow = 600

/** An order that was made though no answer came: the latest one, if it is for as many players of the same plan. */
const findLost = async ({ id }: OrderPlan, { playInfo }: OrderEntries, known: string): Promise<OrderTaken | undefined> => {
  const { data } = await askOrders('GET_ORDER_LISTS', { page: 1, rows: 20, order_types: 'BALL_ORDER' })
  const order = data.list[0] && await teeTimePay.load(data.list[0])
  if (!order || order.order_id === known || Date.now() / 1000 - order.order_time > justNow) return
  const { id: ordered, number_of_players } = order.reservation
  return ordered === id && number_of_players === playersIn(playInfo) ? { succeed: 1, ordersId: order.order_id } : undefined
}

/**
 * Makes each order once: while nothing is changed, the next try gets the one that exists. Gives nothing, or fails,
 * where no answer came and no order is found.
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
    if (wished === wish) return { succeed: 1, ordersId: placed }

    const lookUp = () => findLost(plan, entries, placed)
    const send = async () => {
      unsure = wished
      const answer = await askGolfOrder('GOLF_BEFORE_ORDER', fields, way)
      unsure = ''
      return answer
    }
    const taken = wished === unsure && await lookUp() || await send().catch(lookUp)
    if (taken?.ordersId && succeeded(taken)) [placed, wish, unsure] = [taken.ordersId, wished, '']
    return taken
  }
}
