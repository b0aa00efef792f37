import type { TextKey } from '@/locales'

export type OrderAction = 'cancel' | 'pay' | 'refund' | 'review' | 'bookAgain'

/** The tabs of the order list, beside the one for all. */
export type StateTab = 'unpaid' | 'ahead' | 'cancelled'

export interface OrderState {
  /** Left out where the service tells it. */
  name?: TextKey
  tone?: 'alert' | 'good' | 'muted'
  tab?: StateTab
  /** What can be done, in the order of the buttons. */
  can: OrderAction[]
}

/** The one table that a vertical keeps of its orders' states, by the service's codes. Its detail page and the order list read it. */
export type OrderStates<State extends OrderState = OrderState> = Record<string, State>

/** Codes come as numbers or as texts. One that the table lacks allows nothing. */
export const stateIn = <State extends OrderState>(states: OrderStates<State>, code: string | number): State | { can: [] } & Partial<State> =>
  states[code] ?? { can: [] } as { can: [] } & Partial<State>
