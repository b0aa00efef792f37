import { is, type Flag } from '@/service/flags'
import type { Amount, Money } from '@/service/money'
import type { OrderAction } from './order-state'

/** Left out where there is no text. */
export interface Fact {
  label?: string
  text?: string | number
}

/** What was ordered, in short. */
export interface OrderSummary {
  picture: string
  title: string
  facts: Fact[]
}

/** What a card tells of an order, whatever was ordered. */
export interface OrderCard extends OrderSummary {
  /** The service's word for its state; rented cars come without. */
  stateText?: string
  orderedAt: string
  price: Money
  /** What is to be paid online, where the service tells it apart from the price. */
  due?: Money
  /** Until then, in milliseconds. */
  payUntil?: number
  /** What the order itself allows or forbids. For the rest, its state decides. */
  can?: Partial<Record<OrderAction, boolean>>
  /** The service's words for it. */
  buttonTexts?: Partial<Record<OrderAction, string>>
}

/** The second day goes without its year where that is the same. */
export const period = (from?: string, to?: string) => {
  if (!from || !to || from === to) return from || to
  return `${from} ~ ${to.slice(0, 5) === from.slice(0, 5) ? to.slice(5) : to}`
}

/** In another language the English name stands below, where it is another one. */
export const englishName = (name: string, english?: string): Fact[] =>
  english && name && english !== name ? [{ text: english }] : []

/** What the service says is due online, if it tells that apart from the price. */
export interface DueOnline {
  payment_type: Flag
  due_payment?: { currency_code: string; amount: Amount }
}

/** Groups pay in CNY, whatever the order's currency is. */
export const dueOnline = ({ due_payment, payment_type }: DueOnline): Money | undefined =>
  due_payment && { code: is(payment_type, 3) ? 'CNY' : due_payment.currency_code, amount: due_payment.amount }
