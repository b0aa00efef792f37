import type { TextKey } from '@/locales'

/** What a state says about an order, in the kit's colours. */
export const toneClasses = { alert: 'bad', good: 'good', muted: 'second' }
export type Tone = keyof typeof toneClasses

export type OrderAction = 'cancel' | 'pay' | 'refund' | 'review' | 'bookAgain'

/** The tabs of the order list, beside the one for all. */
export type StateTab = 'unpaid' | 'ahead' | 'cancelled'

export interface OrderState {
  /** Left out where each order brings the word for it. */
  name?: TextKey
  tone?: Tone
  tab?: StateTab
  /** In the order of the buttons. Left out where each order says what can be done. */
  can?: OrderAction[]
}

/**
 * The one table that a vertical keeps of its orders' states, by the service's codes, which come as numbers or as texts.
 * Its detail page and the order list read it.
 */
export type OrderStates<State extends OrderState = OrderState> = Record<string | number, State>

/** What can be done with an order, in the order of the buttons, and how the buttons look. */
export const orderActions: { action: OrderAction; text: TextKey; look?: 'plain' | 'quiet' }[] = [
  { action: 'review', text: 'commentsSendPoints', look: 'quiet' },
  { action: 'cancel', text: 'cancelOrder', look: 'plain' },
  { action: 'bookAgain', text: 'bookingAgain', look: 'quiet' },
  { action: 'refund', text: 'requestRefund' },
  { action: 'pay', text: 'toPay' },
]
