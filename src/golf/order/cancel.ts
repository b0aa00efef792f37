import { golfCancellation } from '@/booking/order/cancel-commands'
import { hundredths } from '@/service/money'
import { askGolfOrder } from './service'

/** What was paid for a round and comes back once it is cancelled; nothing where the service does not tell. */
const paidFor = async (order_id: string) => {
  const { succeed, data } = await askGolfOrder('REFUND_INFO_GOLF', { order_id })
  if (!Number(succeed)) return
  const parts = [data?.qlm, data?.balance, data?.third_party].map(part => Math.max(0, hundredths(part?.money_paid)))
  return parts.reduce((sum, part) => sum + part, 0) / 100
}

export const cancelRound = (order_id: string) => golfCancellation(order_id, () => paidFor(order_id))
