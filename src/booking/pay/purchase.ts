import { readAmount } from '@/locales/amounts'
import { stored } from '@/phone/storage'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { is, type Flag } from '@/service/flags'
import { hundredths, type Amount } from '@/service/money'
import { requireServiceAnswer, succeeded, type Answer } from '@/service/requests'
import { withTimeout } from './with-timeout'
import { openPayments } from './open-payments'
import type { Bill, Choice, PayPage, Reply, PaymentStatus } from './pay-page'
import { hasMoney } from './payer'

/**
 * The service keeps no record that says whether a card or a top-up is paid. It tells what the member holds, and how that
 * came: what both said before the payment is remembered here, and so it shows when the money has come.
 */

type PurchaseQuery = { order_id: string }

interface Kept {
  /** What is bought, for whom wants the same again. */
  wish?: string
  /** For whom, where it bears a name. */
  holder?: string
  /** What the pay page was opened with: the success page knows the order's name only. */
  query: PurchaseQuery
  /** What it adds to: the balance, a card, the plan. */
  to?: string
  before?: string
  /** How often the same sum had come before. */
  arrivals?: number
  paid?: boolean
}

const purchases = stored<Kept[]>('_purchases', 'personal', [{ query: { order_id: '' } }])
const most = 20

const keptFor = (order: string) => (purchases.get() || []).find(({ query }) => query.order_id === order)
const keep = (kept: Kept) =>
  purchases.set(
    [kept, ...(purchases.get() || []).filter(({ query }) => query.order_id !== kept.query.order_id)].slice(0, most),
  )

/** The order for the same thing while its payment may still arrive: whoever wants it again goes on with that one. */
export const openPurchase = <Query extends PurchaseQuery>(wish: string) =>
  (purchases.get() || []).find(kept => kept.wish === wish && !kept.paid && openPayments.has(kept.query.order_id))
    ?.query as Query | undefined

export const rememberPurchase = (wish: string, query: PurchaseQuery, holder?: string) => keep({ wish, query, holder })

export const holderOf = ({ order_id }: PurchaseQuery) => keptFor(order_id)?.holder

/** What the service says of a purchase beside the member's holdings, as far as it says it. */
interface Told {
  name?: string
  paid?: boolean
  /** How often its very sum has come. */
  arrivals?: number
}

/** A purchase as its pages know it. */
export interface Purchase<Query> {
  query: Query
  paid: boolean
  name?: string
}

interface Goods<Query> {
  due: (query: Query) => Amount | undefined
  /** What the member holds of what is bought. */
  held: (finance: MemberFinance, query: Query) => string
  /** What it adds to, and how much. A plan has no sum: it has come once it is another one than before. */
  adds: (query: Query) => { to: string; sum?: Amount }
  tells: (query: Query) => Promise<Told | undefined>
}

/** A log of money, as far as it matters here: 2 and 3 are what came. */
type MoneyLog = { class_type: Flag; currency?: string; money?: Amount }[]

/** How often this very sum has come. */
export const arrivalsOf = (sum: Amount | undefined, log: MoneyLog) =>
  log.filter(
    ({ class_type, currency, money }) =>
      (is(class_type, 2) || is(class_type, 3)) &&
      (currency || 'CNY') === 'CNY' &&
      hundredths(money) === hundredths(sum),
  ).length

/** Other money comes and goes meanwhile: only the very sum counts, in what is held or in how it came. */
const hasCome = ({ before = '', arrivals = Infinity }: Kept, now: string, told: Told, sum?: Amount) => {
  if (told.paid) return true
  if (sum === undefined) return now !== '' && now !== before
  return hundredths(now) - hundredths(before) === hundredths(sum) || (told.arrivals ?? 0) > arrivals
}

/** What one purchase has brought is no sign of another whose payment is still open. */
const countOnce = <Query extends PurchaseQuery>(found: Query, now: string, told: Told, adds: Goods<Query>['adds']) => {
  const { to, sum } = adds(found)
  purchases.set(
    (purchases.get() || []).map(kept => {
      const { before, arrivals, paid, query } = kept
      if (kept.to !== to || before === undefined || paid || query.order_id === found.order_id) return kept
      if (sum === undefined) return { ...kept, before: now }
      const after = hundredths(before) + hundredths(sum)
      const isSame = hundredths(adds(query as Query).sum) === hundredths(sum)
      return {
        ...kept,
        before: after > hundredths(now) ? before : String(after / 100),
        arrivals: isSame && arrivals !== undefined ? Math.min(arrivals + 1, told.arrivals ?? arrivals) : arrivals,
      }
    }),
  )
}

const loadPurchase = async <Query extends PurchaseQuery>(
  { due, held, adds, tells }: Goods<Query>,
  asked: Query,
): Promise<Answer<Purchase<Query>>> => {
  const query = { ...asked, ...keptFor(asked.order_id)?.query } as Query
  const [answer, told = {}] = await Promise.all([
    askMemberFinance('1').then(requireServiceAnswer),
    withTimeout(tells(query), 5000),
  ])
  // Whoever comes here with a mere number has bought nothing on this phone.
  if (!succeeded(answer) || !readAmount(due(query)))
    return { ...answer, succeed: 0, reason: answer.reason ?? '', data: { query, paid: false } }
  const now = held(answer.data, query)
  const { to, sum } = adds(query)
  const kept: Kept = { before: now, arrivals: told.arrivals, ...keptFor(asked.order_id), query, to }
  const paid = kept.paid || hasCome(kept, now, told, sum)
  keep({ ...kept, paid })
  if (paid && !kept.paid) countOnce(query, now, told, adds)
  return { ...answer, data: { query, paid, name: told.name } }
}

/** The pay page for something of which the service keeps no record. It is paid from outside only. */
export const purchasePay = <Query extends PurchaseQuery>(
  goods: Goods<Query>,
  send: (bill: Bill, choice: Choice) => Promise<Reply>,
) =>
  ({
    load: asked => loadPurchase(goods, asked),
    paymentStatus: ({ paid }): PaymentStatus => (paid ? 'paid' : 'due'),
    bill: ({ query }) => ({ orderId: query.order_id, due: readAmount(goods.due(query)), currency: 'CNY' }),
    wallets: [],
    back: 'pageBelow',
    send: async (bill, choice) => {
      const reply = await send(bill, choice)
      if (!('refused' in reply) || !hasMoney(reply.refused)) return reply
      keep({ ...keptFor(bill.orderId)!, paid: true })
      return { paid: true }
    },
  }) satisfies Partial<PayPage<Query, Purchase<Query>>>
