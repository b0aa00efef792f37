import type { Charged } from './charged'
import { continuePayment } from './continue-payment'
import { openPayments } from './open-payments'
import type { Bill, Choice, Refusal, Reply, PaymentStatus } from './pay-page'

export type PaymentResult =
  /** According to the service or the payment app; the order's record decides. */
  | { kind: 'paid' }
  /** The user left the payment app, and the order is still due. */
  | { kind: 'cancelled' }
  | { kind: 'failed'; refusal?: Refusal }
  /** The payment continues on a web page of the bank or a cashier. */
  | { kind: 'web'; page: 'bank' | 'cashier'; address: string }
  /** The payment may have succeeded. */
  | { kind: 'unknown'; refusal?: Refusal }

interface Payer {
  send: (bill: Bill, choice: Choice) => Promise<Reply>
  /** Loads the order again. Rejects if the service doesn't answer. */
  paymentStatus: () => Promise<PaymentStatus>
  /** The sum that will be charged, if it is known. */
  charged?: (bill: Bill, choice: Choice) => Charged | undefined
}

const paidAlready = 'Code:2007'
/** Whether the service refuses a payment because it has the money already. */
export const isPaidAlready = ({ reason, code }: Refusal) => [reason, code].includes(paidAlready)

/** The key of a bill in `openPayments`. */
export const paymentOf = ({ payment, orderId }: Bill) => payment ?? orderId

const payNow = async ({ send, paymentStatus, charged }: Payer, bill: Bill, choice: Choice): Promise<PaymentResult> => {
  const report = () => openPayments.report(paymentOf(bill), charged?.(bill, choice))
  const lookUp = async (otherwise: PaymentResult): Promise<PaymentResult> => {
    const found = await paymentStatus().catch(() => 'unknown' as const)
    if (found === 'unknown') return { kind: found }
    return found === 'due' || found === 'cancelled' ? otherwise : { kind: 'paid' }
  }

  const reply = await send(bill, choice).catch(() => undefined)
  if (!reply) return lookUp({ kind: 'unknown' })
  if ('paid' in reply) {
    // For wallets and foreign cards, this answer means that the money was charged.
    if (Object.keys(choice.wallets).length || choice.method.string === 'ALLINPAY') report()
    return { kind: 'paid' }
  }
  if ('bankPage' in reply) return { kind: 'web', page: 'bank', address: reply.bankPage }
  if ('refused' in reply) {
    const { refused: refusal } = reply
    return isPaidAlready(refusal) ? lookUp({ kind: 'unknown', refusal }) : { kind: 'failed', refusal }
  }
  const launched = await continuePayment(choice.method.string, reply.consume)
  if (typeof launched === 'object') return { kind: 'web', page: 'cashier', address: launched.cashierPage }
  if (launched !== 'paid') return lookUp({ kind: launched })
  report()
  return { kind: 'paid' }
}

/** Pays an order and determines the result. If this payment fails, an earlier one may still arrive. */
export const payOnce = async (payer: Payer, bill: Bill, choice: Choice) => {
  const forget = openPayments.begin(paymentOf(bill), payer.charged?.(bill, choice))
  const outcome = await payNow(payer, bill, choice)
  if (outcome.kind === 'failed' || outcome.kind === 'cancelled') forget()
  return outcome
}
