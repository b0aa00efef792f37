import { $t } from '@/locales'
import { orderActions, type OrderAction, type Tone } from './order-state'

/** How an order stands, at the top of its page. */
export interface OrderHead {
  state: string
  tone?: Tone
  hint?: string
  /** It has to be paid by then, in milliseconds since 1970. */
  payUntil?: number
  steps?: OrderStep[]
  /** What was ordered. */
  picture?: string
}

/** One step on an order's way, reached or not. */
export interface OrderStep {
  text: string
  reached: boolean
}

export interface OrderButton {
  text: string
  look?: 'plain' | 'quiet'
  act: () => unknown
}

/** The buttons for what can be done with an order, as far as its page knows a way. */
export const orderButtons = (
  ways: { [Action in OrderAction]?: () => unknown },
  can: (action: OrderAction) => unknown,
  words: { [Action in OrderAction]?: string } = {},
): OrderButton[] =>
  orderActions.flatMap(({ action, text, look }) => {
    const act = ways[action]
    return act && can(action) ? { text: words[action] ?? $t(text), look, act } : []
  })
