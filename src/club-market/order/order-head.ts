import picture from '@/booking/order/fairway.webp'
import type { OrderHead } from '@/booking/order/order-frame'
import { $t, type TextKey } from '@/locales'
import { is } from '@/service/flags'
import { payModes, type ClubOrder } from '../service'
import { clubOrderStates } from './states'

/** The head of the order page: the state, a hint and the progress. */

interface Progress {
  hint: TextKey
  /** The indices of the steps that are reached. Without it, no steps are shown. */
  reached?: number[]
}

const progress: Partial<Record<string, Progress>> = {
  1: { hint: 'MEMBERSHIP_ORDER_STATUS1' },
  2: { hint: 'MEMBERSHIP_ORDER_STATUS1', reached: [0, 1] },
  3: { hint: 'MEMBERSHIP_ORDER_STATUS3', reached: [0, 2] },
  4: { hint: 'MEMBERSHIP_ORDER_STATUS4', reached: [0, 1] },
  5: { hint: 'MEMBERSHIP_ORDER_STATUS2' },
  6: { hint: 'MEMBERSHIP_ORDER_STATUS3' },
}

const stepsOf = ({ pay_mode, order_status }: ClubOrder): TextKey[] =>
  is(pay_mode, payModes.deposit)
    ? [
        'MEMBERSHIP_DEPOSIT_PAID',
        is(order_status, 4) ? 'MEMBERSHIP_BALANCE_PAID' : 'MEMBERSHIP_PAY_BALANCE',
        'TRANSACTION_COMPLETION',
      ]
    : ['MEMBERSHIP_SUBMIT_ORDER', 'ORDER_STATUS_PROCESSING', 'TRANSACTION_COMPLETION']

export const headOf = (order: ClubOrder): OrderHead => {
  const { hint, reached } = progress[order.order_status] ?? {}
  return {
    state: order.order_status_name,
    tone: clubOrderStates[order.order_status]?.tone,
    hint: hint && $t(hint),
    steps: reached && stepsOf(order).map((text, place) => ({ text: $t(text), reached: reached.includes(place) })),
    picture,
  }
}
