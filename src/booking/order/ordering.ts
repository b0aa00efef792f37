import { stored } from '@/phone/storage'
import type { PaidOrder, Refusal } from '../pay/pay-page'

/**
 * One order for one wish. What is wished is stored before it is sent, and only the service's own answer clears it: while
 * nobody knows what became of an order, the next one waits for the answer to that.
 */

/** An order form is one of these: how its orders are made, found again and paid. Methods, so that one table holds them all. */
export interface OrderForm<Wish, What extends object, Order = unknown> {
  /** Keeps the wishes of one form apart from those of others. */
  kind: string
  /** It is for goods or memberships: those are ordered, and not booked. */
  goods?: true
  /** What tells an order from others, but for its price: by this it is found again. It is stored, so no secrets. */
  whatOf(wish: Wish): What
  /** Sends it. Fails where the service itself does not answer. */
  make(wish: Wish): Promise<Made>
  /** The latest order that may be the same and has not been cancelled. Fails where the service does not tell. */
  find(what: What): Promise<string | undefined>
  order: Pick<PaidOrder<{ order_id: string; order_sn: string }, Order>, 'load' | 'standing'>
  /** Opens the page where an order goes on. */
  next: Record<'due' | 'paid' | 'booked', (id: string) => unknown>
}

export interface OrderRefusal extends Refusal {
  /** There is something to be read first: the same order will be taken then. */
  reminder?: boolean
}

export type Made = { id: string } | { refused: OrderRefusal }

export type Ordered =
  | Made
  /** An order stands already that this wish, or an earlier one, may have made. */
  | { exists: string }
  /** Nobody knows whether there is an order: none may be sent. */
  | { unknown: true }

/** By kind. They are the member's: the end of the session takes them away. */
const openWishes = stored<Record<string, object>>('_open_wishes', 'personal', {})

const remember = (kind: string, what?: object) => {
  const { [kind]: _, ...others } = openWishes.get() || {}
  openWishes.set(what ? { ...others, [kind]: what } : others)
}

const nobodyKnows = { unknown: true } as const

export const createOrdering = <Wish, What extends object>({
  kind,
  whatOf,
  make,
  find,
}: Pick<OrderForm<Wish, What>, 'kind' | 'whatOf' | 'make' | 'find'>) => {
  /** What this form has made already, in case somebody comes back to it. */
  let latest: { wish: string; id: string } | undefined

  const lookUp = (what: What): Promise<Ordered | undefined> =>
    find(what).then(
      id => (id === undefined ? undefined : { exists: id }),
      () => nobodyKnows,
    )

  const send = async (wish: Wish): Promise<Ordered> => {
    const what = whatOf(wish)
    remember(kind, what)
    const made = await make(wish).catch(() => undefined)
    // Where none is found it may still be on its way: the wish stays, and the next try looks again.
    if (!made) return (await lookUp(what)) ?? nobodyKnows
    remember(kind)
    if ('id' in made) latest = { wish: JSON.stringify(what), id: made.id }
    return made
  }

  return {
    /** Makes the order, unless one stands that may be it. */
    order: async (wish: Wish): Promise<Ordered> => {
      const left = (openWishes.get() || {})[kind] as What | undefined
      const what = left ?? (latest && whatOf(wish))
      const found = what && (left || JSON.stringify(what) === latest?.wish) ? await lookUp(what) : undefined
      return found ?? send(wish)
    },
    /** Nobody was there to see that it was made: whoever orders next is told of it. */
    unseen: (wish: Wish) => remember(kind, whatOf(wish)),
    /** The person has seen what became of the last one: the next order is another one. */
    settle: () => {
      remember(kind)
      latest = undefined
    },
  }
}
