import { $t } from '@/locales'
import { defaultTimeout } from '@/phone/http'
import { wait } from '@/phone/idle'
import { isOffline } from '@/phone/network'
import { stored, type Sparse, type StoredKey } from '@/phone/storage'
import { serviceNow } from '@/service/clock'
import { daysBetween, readDay } from '@/service/days'
import { hasId } from '@/service/id'
import { appStart, longestAfterLoss, pollInterval } from '@/service/lost-changes'
import { reasonOf, requireServiceAnswer, succeeded, type Outcome } from '@/service/requests'
import type { PaidOrder, Refusal } from '../pay/pay-page'
import type { IsNew } from './order-matching'

/**
 * Prevents duplicate orders. What the user orders, a wish, is stored before it is sent, and only the service's own answer
 * clears it: as long as the result is unknown, no other order is sent.
 */

/** How a form's orders are made and found again. With methods, as these allow one table for all forms' types. */
export interface OrderForm<Wish, What extends object, Order = unknown> {
  /** Keeps the wishes of one form apart from those of others. */
  kind: string
  /** For goods and memberships, which are called orders and not bookings. */
  goods?: true
  /** The orders have no date, so after 24 hours the same order counts as a new one. */
  undated?: true
  /** Runs `act` for members, and asks guests to sign in. */
  asMember(act: () => unknown): Promise<unknown>
  /** The fields that `find` needs. They are stored, so they must not contain secrets, and `find` may miss some. */
  whatOf(wish: Wish): What
  /** The fields of the request, without secrets. If they are equal, it is the same order. */
  request(wish: Wish): object
  /** Sends the order. Rejects if the service doesn't answer. */
  make(wish: Wish): Promise<Made>
  /**
   * Finds the latest matching order that isn't cancelled, leaving out those that the user knows. Rejects if the service
   * doesn't answer.
   */
  find: (what: Sparse<What>, isNew: IsNew) => Promise<string | undefined>
  order: Pick<PaidOrder<{ order_id: string; order_sn: string }, Order>, 'load' | 'paymentStatus'>
  /** Opens the page that follows, depending on the order's payment status. */
  next: Record<'due' | 'paid' | 'booked', (id: string) => unknown>
}

export interface OrderRefusal extends Refusal {
  /** The reason is only a reminder: the same order is accepted when it is sent again. */
  reminder?: boolean
}

export type Made =
  /** With the payment status, if the answer says it. */
  | { id: string; paymentStatus?: keyof OrderForm<never, never>['next'] }
  | { refused: OrderRefusal }
  /** Accepted, but without an order number. The value is the service's message. */
  | { unnamed: string }

export type Ordered =
  | Exclude<Made, { unnamed: string }>
  /** A matching order exists, from this wish or from an earlier one. */
  | { exists: string }
  /** It is unknown whether the order exists, so none may be sent. */
  | { unknown: true; reason?: string }

/** Reads the answer to a new order. */
export const madeFrom = (
  answer: Outcome & { data?: unknown },
  id = (answer.data as { order_id?: string | number } | undefined)?.order_id,
): Made => {
  const reason = reasonOf(requireServiceAnswer(answer))
  if (!succeeded(answer)) return { refused: { reason, code: answer.code } }
  return id ? { id: String(id) } : { unnamed: reason || $t('systemError') }
}

/** What tells earlier orders of the same from the one to be made. */
interface Earlier {
  /** The user has seen them, and asked for another one. */
  known?: string[]
  sentAt?: number
}
interface OpenWish extends Earlier {
  what?: object
  /** Until then, the service may still create the order, although the page was closed or the connection lost. */
  mayArriveUntil?: number
  /** There is no answer yet. */
  isSending?: boolean
}
interface LatestOrder {
  what?: object
  id?: string
  madeAt?: number
}

const byKind = <Entry>(all: StoredKey<Partial<Record<string, Entry>>>) => ({
  get: (kind: string) => (all.get() || {})[kind],
  set: (kind: string, entry?: Entry) => {
    const { [kind]: _, ...others } = all.get() || {}
    all.set(entry ? { ...others, [kind]: entry } : others)
  },
})
const openWishes = byKind(stored<Partial<Record<string, OpenWish>>>('_wishes_under_way', 'personal', {}))
const latestOrders = byKind(stored<Partial<Record<string, LatestOrder>>>('_latest_orders', 'personal', {}))

const dayLong = 24 * 3600 * 1000

/** Orders whose answer this run of the app waits for. */
const sending = new Set<string>()

/** A time too far ahead means that the phone's clock was set back. */
const isAhead = (time = 0) => time > Date.now() && time <= Date.now() + defaultTimeout

const isSame = (one: object | undefined, other: object) => JSON.stringify(one) === JSON.stringify(other)

export const createOrdering = <Wish, What extends object>({
  kind,
  undated,
  whatOf,
  make,
  find,
}: Pick<OrderForm<Wish, What>, 'kind' | 'undated' | 'whatOf' | 'make' | 'find'>) => {
  /** Orders that the user has seen before asking for another one. */
  let known = openWishes.get(kind)?.known ?? []

  /** Allows for two days, as the service may write the time in another time zone. */
  const isEarlier = (madeAt: string | undefined, sentAt = 0) => {
    const day = undated && readDay(madeAt)
    return !!day && daysBetween(day, new Date(sentAt)) > 2
  }

  const lookUp = (what: object, { known, sentAt }: Earlier): Promise<Ordered | undefined> =>
    find(what as Sparse<What>, (id, madeAt) => !hasId(known ?? [], id) && !isEarlier(madeAt, sentAt)).then(
      id => (id === undefined ? undefined : { exists: id }),
      () => ({ unknown: true }),
    )

  const lookForOpen = async (open: OpenWish): Promise<Ordered | undefined> => {
    const found = await lookUp(open.what ?? {}, open)
    // If the app has ended meanwhile, the connection broke off then.
    const isCutOff = open.isSending && !sending.has(kind)
    if (found || !isAhead(isCutOff ? appStart + longestAfterLoss : open.mayArriveUntil)) return found
    await wait(pollInterval)
    return lookForOpen(open)
  }

  const lookForLatest = (what: What) => {
    const { what: latest, madeAt = 0 } = latestOrders.get(kind) ?? {}
    const counts = isSame(latest, what) && !(undated && Math.abs(serviceNow() - madeAt) > dayLong)
    return counts ? lookUp(what, { known, sentAt: madeAt }) : undefined
  }

  const keep = (what: What, id: string) => {
    latestOrders.set(kind, { what, id, madeAt: serviceNow() })
    openWishes.set(kind)
  }

  const send = async (wish: Wish): Promise<Ordered> => {
    const what = whatOf(wish)
    const sent = { what, known, sentAt: serviceNow() }
    openWishes.set(kind, { ...sent, mayArriveUntil: Date.now() + defaultTimeout, isSending: true })
    sending.add(kind)
    const wasOffline = await isOffline()
    const made = await make(wish).catch(() => undefined)
    sending.delete(kind)
    if (!made || 'unnamed' in made) {
      openWishes.set(kind, { ...sent, mayArriveUntil: wasOffline ? 0 : Date.now() + longestAfterLoss })
      // If no order is found, it may still be created: the wish stays stored, and the next attempt searches again.
      return (await lookUp(what, sent)) ?? { unknown: true, reason: made?.unnamed }
    }
    if ('id' in made) keep(what, made.id)
    else openWishes.set(kind)
    return made
  }

  return {
    /** Makes the order, unless a matching one exists. */
    order: async (wish: Wish): Promise<Ordered> => {
      const open = openWishes.get(kind)
      const found = (open && (await lookForOpen(open))) ?? (await lookForLatest(whatOf(wish)))
      return found ?? send(wish)
    },
    /** The order was made after the user left the form: the next attempt asks about it. */
    unseen: (wish: Wish) =>
      openWishes.set(kind, { what: whatOf(wish), known, sentAt: serviceNow(), mayArriveUntil: 0 }),
    /** The user has seen this order, which the wish may have made. */
    seen: (wish: Wish, id: string) => keep(whatOf(wish), id),
    /** The user knows this order and wants another one. */
    settle: (id: string) => {
      known = [...known, id]
      openWishes.set(kind)
      latestOrders.set(kind)
    },
  }
}
