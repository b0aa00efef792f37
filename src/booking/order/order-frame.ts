import { $t } from '@/locales'
import { orderActions, type OrderAction, type Tone } from './order-state'

/** The state of an order at the top of its page. */
export interface OrderHead {
  state: string
  tone?: Tone
  hint?: string
  /** The payment deadline in milliseconds since 1970. */
  payUntil?: number
  steps?: OrderStep[]
  picture?: string
}

export interface OrderStep {
  text: string
  reached: boolean
}

export interface OrderButton {
  text: string
  look?: 'plain' | 'quiet'
  act: () => unknown
}

/** The buttons for all actions that the order allows and its page handles. */
export const orderButtons = (
  actions: { [Action in OrderAction]?: () => unknown },
  can: (action: OrderAction) => unknown,
  buttonTexts: { [Action in OrderAction]?: string } = {},
): OrderButton[] =>
  orderActions.flatMap(({ action, text, look }) => {
    const act = actions[action]
    return act && can(action) ? { text: buttonTexts[action] ?? $t(text), look, act } : []
  })
