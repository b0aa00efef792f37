import type { Tone } from './order-state'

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
