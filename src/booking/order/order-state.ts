import type { TextKey } from '@/locales'

export type OrderAction = 'cancel' | 'pay' | 'refund' | 'review' | 'bookAgain'

/** The tabs of the order list, beside the one for all. */
export type StateTab = 'unpaid' | 'ahead' | 'cancelled'

export interface OrderState {
  /** Left out where each order brings the word for it. */
  name?: TextKey
  tone?: 'alert' | 'good' | 'muted'
  tab?: StateTab
  /** In the order of the buttons. Left out where each order says what can be done. */
  can?: OrderAction[]
}

/**
 * The one table that a vertical keeps of its orders' states, by the service's codes, which come as numbers or as texts.
 * Its detail page and the order list read it.
 */
export type OrderStates<State extends OrderState = OrderState> = Record<string | number, State>
