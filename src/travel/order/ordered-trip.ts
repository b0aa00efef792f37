/*
 * Prepares a plain package order for its page: the head with its steps, the available actions and
 * the cancellation. The head's tone and the actions come from the same state, found by `stateOf`,
 * which has a fallback for unknown codes. Cancelling goes by the amount paid instead, since an
 * order in the unpaid tab may already have its deposit paid.
 */
import { tripPay } from './pay'
import { refundOrUnknown, usualCancellation } from '@/booking/order/cancel-commands'
import type { CancelledOrder } from '@/booking/order/cancelling'
import type { OrderHead } from '@/booking/order/order-frame'
import type { OrderAction, OrderState } from '@/booking/order/order-state'
import { $t, type TextKey } from '@/locales'
import { readAmount } from '@/locales/amounts'
import type { TripOrder } from '../service'
import { travelOrderStates } from './states'

/** Orders in an unknown state can still be cancelled. */
const unknown: OrderState = { tone: 'muted', can: ['cancel'] }
export const stateOf = ({ order_status }: TripOrder) => travelOrderStates.TRIP[order_status] ?? unknown

/** Only orders whose deposit is due or paid show steps. */
const firstSteps: Record<string, TextKey> = { 1: 'toPayTheDeposit', 2: 'TheDepositPaid' }
/**
 * The first step depends on the state and is the only one marked as reached. State 3 has no entry,
 * so it gets no steps.
 */
const stepsOf = ({ order_status }: TripOrder) => {
  const first = firstSteps[order_status]
  if (!first) return
  return ([first, 'payTheBalance', 'bookingSucceed'] as const).map((text, index) => ({
    text: $t(text),
    reached: !index,
  }))
}

export const headOf = (order: TripOrder): OrderHead => ({
  state: order.order_status_str,
  tone: stateOf(order).tone,
  hint: order.order_description,
  steps: stepsOf(order),
  picture: order.tourism_info?.img,
})

/**
 * Gives undefined, not false, for a state without `can`, such as 7. State 3 allows paying, but not
 * with '0.00' due.
 */
export const can = (order: TripOrder, action: OrderAction) =>
  stateOf(order).can?.includes(action) && (action !== 'pay' || readAmount(order.due_amount) > 0)

/** The sheet shows the cancellation rules and doesn't ask for a reason. */
export const cancelTrip = ({ order_id, paid_amount, cancel_rule }: TripOrder): CancelledOrder => ({
  ...usualCancellation(order_id, tripPay),
  unpaid: !readAmount(paid_amount),
  withoutReason: true,
  // The rules come with the order, so they are added to the loaded refund.
  loadRefund: async () => ({ ...(await refundOrUnknown(order_id)), rules: cancel_rule }),
})
