import type { TextKey } from '@/locales'
import type { OrderAction } from './order-state'

/** What can be done with an order, in the order of the buttons, and how the buttons look. */
export const orderActions: { action: OrderAction; text: TextKey; look?: 'plain' | 'quiet' }[] = [
  { action: 'review', text: 'commentsSendPoints', look: 'quiet' },
  { action: 'cancel', text: 'cancelOrder', look: 'plain' },
  { action: 'bookAgain', text: 'bookingAgain', look: 'quiet' },
  { action: 'refund', text: 'refundWay' },
  { action: 'pay', text: 'toPay' },
]
