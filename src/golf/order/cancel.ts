import { usualCancellation } from '@/booking/order/cancel-commands'
import type { Refund } from '@/booking/order/refund'
import { openPayments } from '@/booking/pay/open-payments'
import { readAmount } from '@/locales/amounts'
import { hundredths, type Amount, type Money } from '@/service/money'
import { noAnswer, succeeded } from '@/service/requests'
import { roundPay } from './pay'
import { askGolfOrder } from './service'

/** Negative amounts are debts, which don't reduce the refund. */
const refunded = (amount?: Amount) => Math.max(0, hundredths(amount))

/** Payment apps charge and refund CNY, even for orders in other currencies. */
const chargedSum = (order_id: string, paid: Money): Money => {
  const charged = openPayments.chargedFor(order_id)
  return charged && charged.code !== paid.code ? { code: charged.code, amount: charged.amount } : paid
}

/** The service only reports refunds to the member's card and balance. Other payments are found in the order. */
const owedFor = async (order_id: string): Promise<Refund | undefined> => {
  const [refund, order] = await Promise.all([
    askGolfOrder('REFUND_INFO_GOLF', { order_id }),
    roundPay.load({ order_id }).catch(noAnswer),
  ])
  if (!succeeded(refund)) return
  const { qlm, balance } = refund.data
  const back = refunded(qlm.money_paid) + refunded(balance.money_paid)
  const { online_paid_amount: amount = '', money_point = 0, currency_code, last_cancel_time: rules } = order?.data ?? {}
  const code = currency_code || 'CNY'
  const points = readAmount(money_point) > 0 && { pointsWorth: { code, amount: money_point }, rules }
  if (!back && Number.isNaN(readAmount(amount))) return { back, amountUnknown: true, ...points }
  if (!back && !readAmount(amount) && !points) return { back, unpaid: true, rules }
  const isComplete = !readAmount(amount) || (code === 'CNY' && hundredths(amount) <= back)
  return { back: back / 100, ...points, ...(!isComplete && { paid: chargedSum(order_id, { code, amount }), rules }) }
}

export const cancelRound = (order_id: string) =>
  usualCancellation(order_id, roundPay, { loadRefund: () => owedFor(order_id), golf: {} })
