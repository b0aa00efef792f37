import type { Charged } from './charged'
import { launch } from './launch'
import { openPayments } from './open-payments'
import type { Bill, Choice, Refusal, Reply, PaymentStatus } from './pay-page'

export type Outcome =
  /** The service or a payment app says so; the order's record will tell. */
  | { kind: 'paid' }
  /** The person left the payment app, and the order is still due. */
  | { kind: 'cancelled' }
  | { kind: 'failed'; refusal?: Refusal }
  /** It is decided on a page in the web: the bank's own, which leads back here, or a cashier's. */
  | { kind: 'web'; page: 'bank' | 'cashier'; address: string }
  /** Nobody knows whether the money is on its way. */
  | { kind: 'unknown'; refusal?: Refusal }

interface Payer {
  send: (bill: Bill, choice: Choice) => Promise<Reply>
  /** Asks the service for the order; fails where no answer comes. */
  paymentStatus: () => Promise<PaymentStatus>
  /** What it takes, where that is known before. */
  charged?: (bill: Bill, choice: Choice) => Charged | undefined
}

/** The service has the money already. */
const doNotSubmitAgain = 'Code:2007'
export const hasMoney = ({ reason, code }: Refusal) => [reason, code].includes(doNotSubmitAgain)

/** By this name the phone remembers payments for a bill. */
export const paymentOf = ({ payment, orderId }: Bill) => payment ?? orderId

const payNow = async ({ send, paymentStatus, charged }: Payer, bill: Bill, choice: Choice): Promise<Outcome> => {
  const report = () => openPayments.report(paymentOf(bill), charged?.(bill, choice))
  const lookUp = async (otherwise: Outcome): Promise<Outcome> => {
    const found = await paymentStatus().catch(() => 'unknown' as const)
    if (found === 'unknown') return { kind: found }
    return found === 'due' || found === 'cancelled' ? otherwise : { kind: 'paid' }
  }

  const reply = await send(bill, choice).catch(() => undefined)
  if (!reply) return lookUp({ kind: 'unknown' })
  if ('paid' in reply) {
    // The service itself takes the money of wallets and of cards from abroad.
    if (Object.keys(choice.wallets).length || choice.method.string === 'ALLINPAY') report()
    return { kind: 'paid' }
  }
  if ('bankPage' in reply) return { kind: 'web', page: 'bank', address: reply.bankPage }
  if ('refused' in reply) {
    const { refused: refusal } = reply
    return hasMoney(refusal) ? lookUp({ kind: 'unknown', refusal }) : { kind: 'failed', refusal }
  }
  const launched = await launch(choice.method.string, reply.consume)
  if (typeof launched === 'object') return { kind: 'web', page: 'cashier', address: launched.cashierPage }
  if (launched !== 'paid') return lookUp({ kind: launched })
  report()
  return { kind: 'paid' }
}

/** Pays an order that was just found due, and finds out how it ended. That this one failed says nothing about an earlier one. */
export const payOnce = async (payer: Payer, bill: Bill, choice: Choice) => {
  const forget = openPayments.begin(paymentOf(bill), payer.charged?.(bill, choice))
  const outcome = await payNow(payer, bill, choice)
  if (outcome.kind === 'failed' || outcome.kind === 'cancelled') forget()
  return outcome
}
