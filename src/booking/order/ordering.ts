import { longestRequest } from '@/phone/http'
import { isOffline } from '@/phone/network'
import { stored } from '@/phone/storage'
import { reasonOf, requireServiceAnswer, succeeded, type Outcome } from '@/service/requests'
import type { PaidOrder, Refusal } from '../pay/pay-page'

/**
 * One order for one wish. A wish is stored before it is sent, and only the service's own answer clears it: while it is
 * unknown what became of an order, no other one is sent.
 */

/** How the orders of one form are made, found again and followed. Methods, so that one table holds all forms. */
export interface OrderForm<Wish, What extends object, Order = unknown> {
  /** Keeps the wishes of one form apart from those of others. */
  kind: string
  /** It is for goods or memberships: those are ordered, and not booked. */
  goods?: true
  /** Its orders have no day, so the same order again is a new one after 24 hours. */
  undated?: true
  /** Asks guests to sign in first, and tells them why. */
  asMember(act: () => unknown): Promise<unknown>
  /** What an order is found again by. It is stored, so it holds no secrets. */
  whatOf(wish: Wish): What
  /** The fields that are sent, without secrets: an equal request means the same order. */
  request(wish: Wish): object
  /** Sends it. Fails where the service itself does not answer. */
  make(wish: Wish): Promise<Made>
  /** The latest order that may be the same and has not been cancelled. Fails where the service does not tell. */
  find(what: What): Promise<string | undefined>
  order: Pick<PaidOrder<{ order_id: string; order_sn: string }, Order>, 'load' | 'paymentStatus'>
  /** Opens the page where an order goes on. */
  next: Record<'due' | 'paid' | 'booked', (id: string) => unknown>
}

export interface OrderRefusal extends Refusal {
  /** The reason is only a reminder: the same order is accepted when it is sent again. */
  reminder?: boolean
}

export type Made =
  /** The order's state, if the answer tells it. */
  | { id: string; paymentStatus?: keyof OrderForm<never, never>['next'] }
  | { refused: OrderRefusal }
  /** Accepted, but the answer has no order number. This is the service's message. */
  | { unnamed: string }

export type Ordered =
  | Exclude<Made, { unnamed: string }>
  /** There is an order already, which may come from this wish or from an earlier one. */
  | { exists: string }
  /** It is unknown whether there is an order, so none may be sent. */
  | { unknown: true; reason?: string }

/** Reads the answer to a new order. */
export const madeFrom = (
  answer: Outcome & { data?: unknown },
  id = (answer.data as { order_id?: string | number } | undefined)?.order_id,
): Made => {
  const reason = reasonOf(requireServiceAnswer(answer))
  if (!succeeded(answer)) return { refused: { reason, code: answer.code } }
  return id ? { id: String(id) } : { unnamed: reason }
}

interface OpenWish {
  what: object
  /** Until then the service may still make the order without the app hearing of it, as after a restart. */
  mayArriveUntil: number
}
interface LatestOrder {
  what: object
  id: string
  madeAt: number
}

const byKind = <Entry>(name: string) => {
  const all = stored<Record<string, Entry>>(name, 'personal', {})
  return {
    get: (kind: string) => (all.get() || {})[kind],
    set: (kind: string, entry?: Entry) => {
      const { [kind]: _, ...others } = all.get() || {}
      all.set(entry ? { ...others, [kind]: entry } : others)
    },
  }
}
const openWishes = byKind<OpenWish>('_wishes_under_way')
const latestOrders = byKind<LatestOrder>('_latest_orders')

const dayLong = 24 * 3600 * 1000
/** How long the service may go on making an order once the connection has broken. */
const longestAfterLoss = 10_000
/** Between two looks for an order that may still be on its way. */
const untilNextLook = 2000
const pause = () => new Promise(resolve => setTimeout(resolve, untilNextLook))

/** The phone's clock may have been set back since: then the wait is over. */
const isAhead = (time: number) => time > Date.now() && time <= Date.now() + longestRequest

const isSame = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other)

export const createOrdering = <Wish, What extends object>({
  kind,
  undated,
  whatOf,
  make,
  find,
}: Pick<OrderForm<Wish, What>, 'kind' | 'undated' | 'whatOf' | 'make' | 'find'>) => {
  const lookUp = (what: object): Promise<Ordered | undefined> =>
    find(what as What).then(
      id => (id === undefined ? undefined : { exists: id }),
      () => ({ unknown: true }),
    )

  const lookForOpen = async ({ what, mayArriveUntil }: OpenWish): Promise<Ordered | undefined> => {
    const found = await lookUp(what)
    if (found || !isAhead(mayArriveUntil)) return found
    await pause()
    return lookForOpen({ what, mayArriveUntil })
  }

  const lookForLatest = (what: What) => {
    const latest = latestOrders.get(kind)
    const counts = latest && isSame(latest.what, what) && !(undated && Math.abs(Date.now() - latest.madeAt) > dayLong)
    return counts ? lookUp(what) : undefined
  }

  const keep = (what: What, id: string) => {
    latestOrders.set(kind, { what, id, madeAt: Date.now() })
    openWishes.set(kind)
  }

  const send = async (wish: Wish): Promise<Ordered> => {
    const what = whatOf(wish)
    openWishes.set(kind, { what, mayArriveUntil: Date.now() + longestRequest })
    const wasOffline = await isOffline()
    const made = await make(wish).catch(() => undefined)
    if (!made || 'unnamed' in made) {
      openWishes.set(kind, { what, mayArriveUntil: wasOffline ? 0 : Date.now() + longestAfterLoss })
      // Where none is found it may still be on its way: the wish stays, and the next try looks again.
      return (await lookUp(what)) ?? { unknown: true, reason: made?.unnamed }
    }
    if ('id' in made) keep(what, made.id)
    else openWishes.set(kind)
    return made
  }

  return {
    /** Makes the order, unless one stands that may be it. */
    order: async (wish: Wish): Promise<Ordered> => {
      const open = openWishes.get(kind)
      const found = open ? await lookForOpen(open) : await lookForLatest(whatOf(wish))
      return found ?? send(wish)
    },
    /** The order was made, but not seen: the next tap asks about it. */
    unseen: (wish: Wish) => openWishes.set(kind, { what: whatOf(wish), mayArriveUntil: 0 }),
    /** The user has seen this order, which the wish may have made. */
    seen: (wish: Wish, id: string) => keep(whatOf(wish), id),
    /** The user wants another order: existing ones no longer matter. */
    settle: () => {
      openWishes.set(kind)
      latestOrders.set(kind)
    },
  }
}
