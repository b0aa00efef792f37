import { stored } from '@/phone/storage'
import { askMemberFinance, type MemberFinance } from '@/service/finance'
import { hundredths, type Amount } from '@/service/money'
import { ownAnswer, succeeded, type Answer } from '@/service/requests'
import { openPayments } from './open-payments'
import type { Bill, Choice, PayPage, Reply, Standing } from './pay-page'
import { hasMoney } from './payer'

/**
 * Cards and top-ups have no order record that could be asked for: the service tells only what the member holds. What that
 * was before the payment is remembered here, and so it shows when the money has come.
 */

type PurchaseQuery = { order_id: string }

interface Kept {
  /** What is bought, for whom wants the same again. */
  wish?: string
  /** What the pay page was opened with: the success page knows the order's name only. */
  query: PurchaseQuery
  /** What it adds to: the balance, a card, the plan. */
  to?: string
  before?: string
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

export const notePurchase = (wish: string, query: PurchaseQuery) => keep({ wish, query })

/** A purchase as its pages know it. */
export interface Purchase<Query> {
  query: Query
  paid: boolean
}

interface Goods<Query> {
  due: (query: Query) => Amount | undefined
  /** What the member holds of what is bought. */
  held: (finance: MemberFinance, query: Query) => string
  /** What it adds to, and how much. A plan has no sum: it has come once it is another one than before. */
  adds: (query: Query) => { to: string; sum?: Amount }
}

const hasCome = (before: string, now: string, sum?: Amount) =>
  sum === undefined ? now !== '' && now !== before : hundredths(now) - hundredths(before) >= hundredths(sum)

/** What one purchase has brought is no sign of another whose payment is still open. */
const countOnce = (order: string, now: string, { to, sum }: { to: string; sum?: Amount }) =>
  purchases.set(
    (purchases.get() || []).map(kept => {
      const { before, paid, query } = kept
      const isOther = kept.to === to && before !== undefined && !paid && query.order_id !== order
      if (!isOther || !hasCome(before, now, sum)) return kept
      return { ...kept, before: sum === undefined ? now : String((hundredths(before) + hundredths(sum)) / 100) }
    }),
  )

const loadPurchase = async <Query extends PurchaseQuery>(
  { due, held, adds }: Goods<Query>,
  asked: Query,
): Promise<Answer<Purchase<Query>>> => {
  const answer = ownAnswer(await askMemberFinance('1'))
  const kept = keptFor(asked.order_id)
  const query = { ...asked, ...kept?.query } as Query
  // Whoever comes here with a mere number has bought nothing on this phone.
  if (!succeeded(answer) || !Number(due(query)))
    return { ...answer, succeed: 0, reason: answer.reason ?? '', data: { query, paid: false } }
  const now = held(answer.data, query)
  const before = kept?.before ?? now
  const added = adds(query)
  const paid = kept?.paid || hasCome(before, now, added.sum)
  keep({ ...kept, query, to: added.to, before, paid })
  if (paid && !kept?.paid) countOnce(query.order_id, now, added)
  return { ...answer, data: { query, paid } }
}

/** The pay page for something of which the service keeps no record. It is paid from outside only. */
export const purchasePay = <Query extends PurchaseQuery>(
  goods: Goods<Query>,
  send: (bill: Bill, choice: Choice) => Promise<Reply>,
) =>
  ({
    load: asked => loadPurchase(goods, asked),
    standing: ({ paid }): Standing => (paid ? 'paid' : 'due'),
    bill: ({ query }) => ({ orderId: query.order_id, due: Number(goods.due(query)), currency: 'CNY' }),
    wallets: [],
    back: 'pageBelow',
    send: async (bill, choice) => {
      const reply = await send(bill, choice)
      if (!('refused' in reply) || !hasMoney(reply.refused)) return reply
      keep({ ...keptFor(bill.orderId)!, paid: true })
      return { paid: true }
    },
  }) satisfies Partial<PayPage<Query, Purchase<Query>>>
