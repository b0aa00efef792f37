import type { Order } from './order'

const hour = 3600_000
const day = 24 * hour

type Terms = Pick<Order, 'cancelTerms' | 'begins' | 'vertical'>

const freeToTheEnd = ({ cancelTerms, vertical }: Terms) => cancelTerms === 'FREE_CANCEL' && vertical === 'rental'

/** The end of free cancellation: 18:00 on the day before, or a week ahead. For rented cars, it is the pick-up. */
export const freeUntil = (terms: Terms) => (freeToTheEnd(terms) ? terms.begins : usuallyFreeUntil(terms))

const usuallyFreeUntil = ({ cancelTerms, begins }: Terms) =>
  cancelTerms === 'REFUSE_CANCEL'
    ? 0
    : cancelTerms === 'FREE_CANCEL'
      ? new Date(begins).setHours(0, 0, 0, 0) - 6 * hour
      : begins - 7 * day

const halfUntil = ({ cancelTerms, begins }: Terms) => (cancelTerms === 'CONDITION_CANCEL' ? begins - 3 * day : 0)

/** The refunded share of the price if the order is cancelled now. */
export const shareReturned = (terms: Terms) =>
  Date.now() < freeUntil(terms) ? 1 : Date.now() < halfUntil(terms) ? 0.5 : 0

/** The refund by payment method. A partly paid order is refunded in full. */
export const refundOf = (order: Order) => {
  const share = order.stage === 'unpaid' ? 1 : shareReturned(order)
  return order.paid.map(part => ({ ...part, yuan: Math.round(part.yuan * share) })).filter(({ yuan }) => yuan > 0)
}
