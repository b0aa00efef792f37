import type { Money } from '@/service/money'

/** A line of the sheet that explains what an order costs. Without money or a text it heads the lines below it. */
export interface PriceLine {
  label: string
  money?: Money
  /** In place of the money, where that is not known yet. */
  text?: string
  times?: number
  /** Taken off the price. */
  taken?: boolean
  /** What is to be known about it. */
  note?: string
}
