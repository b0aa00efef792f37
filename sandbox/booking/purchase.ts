import type { Member } from '../members'
import { accept } from './lifecycle'
import { keepOrder, type Brings, type Order, type OrderAnswers } from './order'

const hour = 3600_000

type Fields = Partial<Pick<Order, 'made' | 'stage' | 'paid' | 'earns'>>

/** A purchase for the account itself, such as a top-up. It isn't in the order list. */
export const keepPurchase = (
  member: Member,
  price: number,
  brings: Brings,
  answers: OrderAnswers,
  more: Fields = {},
) => {
  const made = more.made ?? Date.now()
  return keepOrder({
    member,
    vertical: 'account',
    made,
    payUntil: made + 24 * hour,
    begins: made,
    ends: made,
    currency: 'CNY',
    total: price,
    price,
    cancelTerms: 'REFUSE_CANCEL',
    spent: { points: 0 },
    earns: 0,
    brings,
    answers,
    ...more,
  })
}

/** Adds something that needs no payment, such as a gift card. */
export const give = (member: Member, brings: Brings, answers: OrderAnswers, more?: Fields) =>
  accept(keepPurchase(member, 0, brings, answers, more), [])
