import { readAmount } from '@/locales/amounts'
import { stored } from '@/phone/storage'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { is, type Flag } from '@/service/flags'
import { sameId } from '@/service/id'
import { hundredths, type Amount } from '@/service/money'
import { hasRecord, noAnswer, requireServiceAnswer, succeeded, type Answer } from '@/service/requests'
import { withTimeout } from '@/service/with-timeout'
import { openPayments } from './open-payments'
import type { Bill, Choice, PayPage, Reply, PaymentStatus } from './pay-page'
import { isPaidAlready } from './payer'

/**
 * The service has no record that says whether a card or a top-up is paid. So the member's holdings and the log of their
 * balance are stored before the payment: once they change by its sum, it has arrived.
 */

type PurchaseQuery = { order_id: string }

interface Kept {
  /** Identifies what is bought, to find an open purchase of the same. */
  wish?: string
  /** The card holder's name. */
  holder?: string
  /** The query of the pay page, as the success page only gets the order's number. */
  query: PurchaseQuery
  /** What the purchase adds to: the balance, a card or the plan. */
  to?: string
  /** The member's holdings before the payment. */
  before?: string
  /** How often the same sum had arrived before the payment. */
  arrivals?: number
  paid?: boolean
}

const purchases = stored<Kept[]>('_purchases', 'personal', [{ query: { order_id: '' } }])
const limit = 20

const keptFor = (order: string) => (purchases.get() || []).find(({ query }) => query.order_id === order)
const keep = (kept: Kept) =>
  purchases.set(
    [kept, ...(purchases.get() || []).filter(({ query }) => !sameId(query.order_id, kept.query.order_id))].slice(
      0,
      limit,
    ),
  )

/** An earlier purchase of the same whose payment may still arrive. Continue with it instead of buying again. */
export const openPurchase = <Query extends PurchaseQuery>(wish: string) =>
  (purchases.get() || []).find(kept => kept.wish === wish && !kept.paid && openPayments.has(kept.query.order_id))
    ?.query as Query | undefined

export const rememberPurchase = (wish: string, query: PurchaseQuery, holder?: string) => keep({ wish, query, holder })

export const holderOf = ({ order_id }: PurchaseQuery) => keptFor(order_id)?.holder

/** What the service knows of a purchase besides the member's holdings. */
interface Details {
  name?: string
  paid?: boolean
  /** How often exactly its sum has arrived. */
  arrivals?: number
}

/** A purchase on its pay and success pages. */
export interface Purchase<Query> {
  query: Query
  paid: boolean
  name?: string
}

interface Goods<Query> {
  due: (query: Query) => Amount | undefined
  /** The member's current holdings: a balance or a plan. */
  held: (finance: MemberFinance, query: Query) => string
  /** What the purchase adds to, and how much. A plan has no sum: it has arrived once the member's plan changes. */
  adds: (query: Query) => { to: string; sum?: Amount }
  details: (query: Query) => Promise<Details | undefined>
}

/** The log of a balance. The types 2 and 3 are incoming money. */
type MoneyLog = { class_type: Flag; currency?: string; money?: Amount }[]

/** How often exactly this sum has arrived. */
export const arrivalsOf = (sum: Amount | undefined, log: MoneyLog) =>
  log.filter(
    ({ class_type, currency, money }) =>
      (is(class_type, 2) || is(class_type, 3)) &&
      (currency || 'CNY') === 'CNY' &&
      hundredths(money) === hundredths(sum),
  ).length

/** Checks for exactly the purchase's sum, as the balance can change for other reasons, too. */
const hasArrived = ({ before = '', arrivals = Infinity }: Kept, now: string, details: Details, sum?: Amount) => {
  if (details.paid) return true
  if (sum === undefined) return now !== '' && now !== before
  return hundredths(now) - hundredths(before) === hundredths(sum) || (details.arrivals ?? 0) > arrivals
}

/** Makes sure that the money of one purchase isn't taken for that of another open one. */
const countOnce = <Query extends PurchaseQuery>(
  found: Query,
  now: string,
  details: Details,
  adds: Goods<Query>['adds'],
) => {
  const { to, sum } = adds(found)
  purchases.set(
    (purchases.get() || []).map(kept => {
      const { before, arrivals, paid, query } = kept
      if (kept.to !== to || before === undefined || paid || sameId(query.order_id, found.order_id)) return kept
      if (sum === undefined) return { ...kept, before: now }
      const after = hundredths(before) + hundredths(sum)
      const isSame = hundredths(adds(query as Query).sum) === hundredths(sum)
      return {
        ...kept,
        before: after > hundredths(now) ? before : String(after / 100),
        arrivals: isSame && arrivals !== undefined ? Math.min(arrivals + 1, details.arrivals ?? arrivals) : arrivals,
      }
    }),
  )
}

const loadPurchase = async <Query extends PurchaseQuery>(
  { due, held, adds, details: loadDetails }: Goods<Query>,
  asked: Query,
): Promise<Answer<Purchase<Query>>> => {
  const query = { ...asked, ...keptFor(asked.order_id)?.query } as Query
  const [answer, details = {}] = await Promise.all([
    // The type for pay pages need not include the plan.
    askMemberFinance('0').then(requireServiceAnswer),
    withTimeout(loadDetails(query), 5000),
  ])
  // Without a sum, the purchase wasn't made on this phone.
  if (!hasRecord(answer) || !readAmount(due(query)))
    return { ...answer, succeed: 0, reason: answer.reason ?? '', data: { query, paid: false } }
  const now = held(answer.data, query)
  const { to, sum } = adds(query)
  const kept: Kept = { before: now, arrivals: details.arrivals, ...keptFor(asked.order_id), query, to }
  const paid = kept.paid || hasArrived(kept, now, details, sum)
  keep({ ...kept, paid })
  if (paid && !kept.paid) countOnce(query, now, details, adds)
  return { ...answer, data: { query, paid, name: details.name } }
}

/** Whether an earlier purchase is paid by now. Without an answer, its pay page finds out. */
export const isPaidByNow = async <Query extends object>(
  { load }: Pick<PayPage<Query, Purchase<Query>>, 'load'>,
  query: Query,
) => {
  const answer = await load(query).catch(noAnswer)
  return !!answer && succeeded(answer) && answer.data.paid
}

/** The pay page of a purchase without a record. Wallets can't pay for it. */
export const purchasePay = <Query extends PurchaseQuery>(
  goods: Goods<Query>,
  send: (bill: Bill, choice: Choice) => Promise<Reply>,
) =>
  ({
    load: asked => loadPurchase(goods, asked),
    paymentStatus: ({ paid }): PaymentStatus => (paid ? 'paid' : 'due'),
    bill: ({ query }) => ({ orderId: query.order_id, due: readAmount(goods.due(query)), currency: 'CNY' }),
    wallets: [],
    lines: 0,
    back: 'pageBelow',
    send: async (bill, choice) => {
      const reply = await send(bill, choice)
      if (!('refused' in reply) || !isPaidAlready(reply.refused)) return reply
      keep({ ...keptFor(bill.orderId)!, paid: true })
      return { paid: true }
    },
  }) satisfies Partial<PayPage<Query, Purchase<Query>>>
