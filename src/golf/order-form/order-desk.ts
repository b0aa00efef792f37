import type { Refusal } from '@/booking/pay/pay-page'
import { payMethods } from '@/booking/pay/pay-methods'
import { createPayer } from '@/booking/pay/payer'
import { teeTimePay } from '../order/pay'
import { succeeded } from '@/service/requests'
import type { Amount } from '@/service/money'
import type { OrderMoney } from './order-money'
import type { OrderPlan } from './order-plan'
import type { OrderEntries } from './order-request'
import { createPlacing } from './place-order'
import { playInfo } from '../tee-times/play-info'

/** What became of a wish to book. */
export type Booked =
  /** There is an order: nothing is due online, it is still to be paid, or the card has paid it. */
  | { kind: 'free' | 'due' | 'paid'; id: string }
  /** There is none, or none before the reason was read. */
  | { kind: 'refused' | 'reminded'; refusal: Refusal }
  /** There is one, but the card did not pay it. */
  | { kind: 'unpaid'; refusal: Refusal | undefined }
  /** No answer came. */
  | { kind: 'unknown' }

const payerOf = (order_id: string) =>
  createPayer({
    send: teeTimePay.send,
    isPaid: async () => {
      const order = await teeTimePay.load({ order_id })
      return !!order && teeTimePay.isPaid(order)
    },
  })

const [byCard] = payMethods(9)

/** Makes the order, and pays it where it is made with the stored-value card. Trying again pays the order that exists. */
export const createDesk = () => {
  const place = createPlacing()
  const payers = new Map<string, ReturnType<typeof payerOf>>()

  const pay = async (
    id: string,
    plan: OrderPlan,
    money: OrderMoney,
    password: string,
    balance: Amount,
  ): Promise<Booked> => {
    if (!payers.has(id)) payers.set(id, payerOf(id))
    const bill = { orderId: id, itemId: plan.golf_course_id, due: money.price, currency: money.code }
    const outcome = await payers.get(id)!(bill, { method: byCard!, wallets: { QLM: balance }, password })
    if (outcome?.kind === 'paid') return { kind: 'paid', id }
    if (outcome?.kind === 'failed') return { kind: 'unpaid', refusal: outcome.refusal }
    return outcome?.kind === 'unknown' ? { kind: 'unknown' } : { kind: 'due', id }
  }

  return async (plan: OrderPlan, entries: OrderEntries, money: OrderMoney, balance: Amount): Promise<Booked> => {
    const taken = await place(plan, entries, money).catch(() => undefined)
    if (!taken) return { kind: 'unknown' }
    const { ordersId: id, status, reason } = taken
    if (!id || !succeeded(taken))
      return {
        kind: status === 'need_remind' ? 'reminded' : 'refused',
        refusal: { reason, wrongPassword: status === 'gift_card_pwd_error' },
      }
    playInfo.remove()
    if (!money.online) return { kind: 'free', id }
    return entries.method === 'qlm' ? pay(id, plan, money, entries.cardPassword, balance) : { kind: 'due', id }
  }
}
