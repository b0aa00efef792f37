import { is, type Flag } from '@/service/flags'
import type { Amount, Money } from '@/service/money'
import type { OrderAction } from './order-state'

/** A detail of an order; hidden without a text. */
export interface Fact {
  label?: string
  text?: string | number
}

/** The short description of an order. */
export interface OrderSummary {
  picture: string
  title: string
  facts: Fact[]
}

/** An order's card in a list, the same for all verticals. */
export interface OrderCard extends OrderSummary {
  /** The service's text for the order's state, which car rentals lack. */
  stateText?: string
  orderedAt: string
  price: Money
  /** The sum due online, if the service gives it. */
  due?: Money
  /** The payment deadline in milliseconds. */
  payUntil?: number
  /** The actions that the order itself allows or forbids. The others depend on its state. */
  can?: Partial<Record<OrderAction, boolean>>
  /** The service's own texts for the buttons. */
  buttonTexts?: Partial<Record<OrderAction, string>>
}

/**
 * "2027-03-04 ~ 2027-07-06", with a line break only between the days. Without its year, the second day could be read as
 * the 7th of June.
 */
export const period = (from?: string, to?: string) =>
  (from && to && from !== to ? `${from}\u00a0~ ${to}` : from || to)?.replaceAll('-', '\u2011')

/** The English name below the translated one, if they differ. */
export const englishName = (name: string, english?: string): Fact[] =>
  english && name && english !== name ? [{ text: english }] : []

/** The fields of an order that say what is due online. */
export interface DueOnline {
  payment_type: Flag
  due_payment?: { currency_code: string; amount: Amount }
}

/** Payment type 3, for groups, is always in CNY. */
export const dueOnline = ({ due_payment, payment_type }: DueOnline): Money | undefined =>
  due_payment && { code: is(payment_type, 3) ? 'CNY' : due_payment.currency_code, amount: due_payment.amount }
