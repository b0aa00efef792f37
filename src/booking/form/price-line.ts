import type { Amount, Money } from '@/service/money'

/** A line of the price details. Without money or a text, it is the heading of the lines below. */
export interface PriceLine {
  label: string
  money?: Money
  /** Shown instead of the amount while it is unknown. */
  text?: string
  times?: Amount
  /** A discount. */
  taken?: boolean
  /** Adds up the lines above. */
  isSum?: boolean
  note?: string
}
