import { payMethods } from '@/booking/pay/pay-methods'
import { payOnce, type Outcome } from '@/booking/pay/payer'
import { hundredths, type Amount } from '@/service/money'
import { succeeded } from '@/service/requests'
import { dueOf } from '../../order/ordered-prices'
import { roundPay } from '../../order/pay'
import type { RoundWish } from './round-form'

const [byCard] = payMethods(9)

/**
 * Pays a new order from the stored-value card, as the form promised. Nothing is paid where the order costs something
 * else than the form said, or is not due: its own pages go on then.
 */
export const payByCard = async (
  order_id: string,
  { plan, entries, money }: RoundWish,
  balance: Amount,
): Promise<Outcome | undefined> => {
  const load = async () => {
    const answer = await roundPay.load({ order_id })
    if (!succeeded(answer)) throw new Error(answer.reason)
    return answer.data
  }
  const order = await load().catch(() => undefined)
  if (!order || roundPay.standing(order) !== 'due' || hundredths(dueOf(order)) !== hundredths(money.online)) return
  return payOnce(
    { send: roundPay.send, standing: async () => roundPay.standing(await load()) },
    { orderId: order_id, due: money.online, currency: money.code, proof: [plan.golf_course_id, money.price] },
    { method: byCard!, wallets: { QLM: balance }, password: entries.cardPassword },
  )
}
