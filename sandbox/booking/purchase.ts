import type { Member } from '../members'
import { accept } from './life'
import { keepOrder, type Brings, type Order, type Told } from './order'

const hour = 3600_000

type Fields = Partial<Pick<Order, 'made' | 'stage' | 'paid' | 'earns'>>

/** Something for the account itself. It stands in no list of orders. */
export const keepPurchase = (member: Member, price: number, brings: Brings, told: Told, more: Fields = {}) => {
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
    told,
    ...more,
  })
}

/** What costs nothing more is there at once. */
export const give = (member: Member, brings: Brings, told: Told, more?: Fields) =>
  accept(keepPurchase(member, 0, brings, told, more), [])
