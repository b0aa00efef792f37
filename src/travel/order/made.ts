/*
 * Turns the answer to a new order into the order's ID or a refusal, and tells the user about a
 * refusal.
 */
import type { Made, OrderRefusal } from '@/booking/order/ordering'
import { $t } from '@/locales'
import { ownAnswer, succeeded, type Answer } from '@/service/requests'
import { tellReason } from '@/service/sign-in'

/** What the service says to a new order. */
export const madeFrom = (answer: Answer<{ order_id: string }>): Made => {
  const { data, reason } = ownAnswer(answer)
  if (!succeeded(answer)) return { refused: { reason } }
  // Throws because a success without an ID is neither a usable order nor a refusal.
  if (!data?.order_id) throw new Error('There is an order, but which?')
  return { id: String(data.order_id) }
}

export const tellRefused = ({ reason }: OrderRefusal) => tellReason(reason || $t('systemError'))
