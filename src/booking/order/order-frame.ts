import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { isZero, type Amount } from '@/service/money'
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

/**
 * The payment deadline of an order with `remaining_time` seconds left. If the time is over, it lies well in the past: the
 * page reloads whenever a deadline passes.
 */
export const payUntilOf = ({ answered, remaining_time }: { answered: number; remaining_time?: Amount }) => {
  const seconds = readAmount(remaining_time)
  if (Number.isNaN(seconds)) return
  // The service rounds the seconds down.
  return seconds > 0 ? answered + (seconds + 1) * 1000 : answered - 60_000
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

interface ButtonOptions {
  texts?: { [Action in OrderAction]?: string }
  /** Without anything due, an unpaid order has no button to pay: the service finishes it itself. */
  due?: Amount
}

/** The buttons for all actions that the order allows and its page handles. */
export const orderButtons = (
  actions: { [Action in OrderAction]?: () => unknown },
  can: (action: OrderAction) => unknown,
  { texts = {}, due }: ButtonOptions = {},
): OrderButton[] =>
  orderActions.flatMap(({ action, text, look }) => {
    const act = actions[action]
    const isAllowed = can(action) && !(action === 'pay' && isZero(due))
    return act && isAllowed ? { text: texts[action] ?? $t(text), look, act } : []
  })
