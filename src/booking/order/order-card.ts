import type { Money } from '@/service/money'
import type { OrderAction } from './order-state'

/** Left out where there is no text. */
export interface Fact {
  label?: string
  text?: string | number
}

/** What a card tells of an order, whatever was ordered. */
export interface OrderCard {
  /** The service's word for its state; rented cars come without. */
  word?: string
  made: string
  picture: string
  title: string
  facts: Fact[]
  price: Money
  /** What is to be paid online, where the service tells it apart from the price. */
  due?: Money
  /** Until then, in milliseconds. */
  payUntil?: number
  /** What the order itself allows or forbids. For the rest, its state decides. */
  can?: Partial<Record<OrderAction, boolean>>
  /** The service's words for it. */
  words?: Partial<Record<OrderAction, string>>
}
