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
  /** Whether it has come since. */
  came: (before: string, now: string, query: Query) => boolean
}

/** For what fills a wallet. */
export const hasGrown = (before: string, now: string, by: Amount | undefined) =>
  hundredths(now) - hundredths(before) >= hundredths(by)

const loadPurchase = async <Query extends PurchaseQuery>(
  { due, held, came }: Goods<Query>,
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
  const paid = kept?.paid || came(before, now, query)
  keep({ ...kept, query, before, paid })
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
    bill: ({ query }) => ({ orderId: query.order_id, due: goods.due(query)!, currency: 'CNY' }),
    wallets: [],
    back: 'pageBelow',
    send: async (bill, choice) => {
      const reply = await send(bill, choice)
      if (!('refused' in reply) || !hasMoney(reply.refused)) return reply
      keep({ ...keptFor(bill.orderId)!, paid: true })
      return { paid: true }
    },
  }) satisfies Partial<PayPage<Query, Purchase<Query>>>
