import type { TextKey } from '@/locales'

/** The colours of states, by the classes of `kit.css`. */
export const toneClasses = { alert: 'bad', good: 'good', muted: 'second' }
export type Tone = keyof typeof toneClasses

export type OrderAction = 'cancel' | 'pay' | 'refund' | 'review' | 'bookAgain'

/** The tabs of the order list, besides the one for all orders. */
export type StateTab = 'unpaid' | 'ahead' | 'cancelled'

export interface OrderState {
  /** Left out if the service sends a text for the state. */
  name?: TextKey
  tone?: Tone
  tab?: StateTab
  /** The allowed actions. Left out if each order has its own. */
  can?: OrderAction[]
}

/**
 * A vertical's order states by the service's codes, which can be numbers or strings. Used by the order's page and by the
 * order list.
 */
export type OrderStates<State extends OrderState = OrderState> = Record<string | number, State>

/** The buttons of orders, in the order in which they are shown. */
export const orderActions: { action: OrderAction; text: TextKey; look?: 'plain' | 'quiet' }[] = [
  { action: 'review', text: 'commentsSendPoints', look: 'quiet' },
  { action: 'cancel', text: 'cancelOrder', look: 'plain' },
  { action: 'bookAgain', text: 'bookingAgain', look: 'quiet' },
  { action: 'refund', text: 'requestRefund' },
  { action: 'pay', text: 'toPay' },
]
