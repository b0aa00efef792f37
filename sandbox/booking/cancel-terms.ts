import type { Order } from './order'

const hour = 3600_000
const day = 24 * hour

type Terms = Pick<Order, 'cancelTerms' | 'begins' | 'vertical'>

const freeToTheEnd = ({ cancelTerms, vertical }: Terms) => cancelTerms === 'FREE_CANCEL' && vertical === 'rental'

/** Until when everything comes back: 18:00 on the day before, or a week ahead. Rented cars are kept until they are taken. */
export const freeUntil = (terms: Terms) => (freeToTheEnd(terms) ? terms.begins : usuallyFreeUntil(terms))

const usuallyFreeUntil = ({ cancelTerms, begins }: Terms) =>
  cancelTerms === 'REFUSE_CANCEL'
    ? 0
    : cancelTerms === 'FREE_CANCEL'
      ? new Date(begins).setHours(0, 0, 0, 0) - 6 * hour
      : begins - 7 * day

const halfUntil = ({ cancelTerms, begins }: Terms) => (cancelTerms === 'CONDITION_CANCEL' ? begins - 3 * day : 0)

/** The share of the price that comes back to somebody who cancels now. */
export const shareReturned = (terms: Terms) =>
  Date.now() < freeUntil(terms) ? 1 : Date.now() < halfUntil(terms) ? 0.5 : 0

/** The parts of a payment as they come back. An order that waits for the rest of it binds nobody. */
export const refundOf = (order: Order) => {
  const share = order.stage === 'unpaid' ? 1 : shareReturned(order)
  return order.paid.map(part => ({ ...part, yuan: Math.round(part.yuan * share) })).filter(({ yuan }) => yuan > 0)
}
