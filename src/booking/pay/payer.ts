import { $t } from '@/locales'
import { launch } from './launch'
import type { Bill, Choice, Refusal, Reply } from './pay-page'

export type Outcome =
  | { kind: 'paid' }
  /** The person left the payment app, and the order is still due. */
  | { kind: 'cancelled' }
  | { kind: 'failed'; refusal?: Refusal }
  /** It is decided on a page in the web: the bank's own, which leads back here, or a cashier's. */
  | { kind: 'web'; page: 'bank' | 'cashier'; address: string }
  /** Nobody could be asked how it ended. */
  | { kind: 'unknown' }

interface Payer {
  send: (bill: Bill, choice: Choice) => Promise<Reply>
  /** Asks the service for the order; fails where no answer comes. */
  isPaid: () => Promise<boolean>
}

/** The service has the money already. */
const doNotSubmitAgain = 'Code:2007'

/**
 * Pays one order once. While a payment runs, another one is not begun. Where an earlier one may still have gone
 * through, the order is looked up before anything more is sent.
 */
export const createPayer = ({ send, isPaid }: Payer) => {
  let running = false
  let mayBePaid = false

  const standing = () =>
    isPaid().then(
      paid => (paid ? 'paid' : 'due'),
      () => 'unknown' as const,
    )
  const lookUp = async (otherwise: Outcome): Promise<Outcome> => {
    const found = await standing()
    return found === 'due' ? otherwise : { kind: found }
  }

  const goOn = async (reply: Reply, { method }: Choice): Promise<Outcome> => {
    if ('paid' in reply) return { kind: 'paid' }
    if ('bankPage' in reply) return { kind: 'web', page: 'bank', address: reply.bankPage }
    if ('refused' in reply) {
      const refused: Outcome = { kind: 'failed', refusal: reply.refused }
      return [reply.refused.reason, reply.refused.code].includes(doNotSubmitAgain) ? lookUp(refused) : refused
    }
    const launched = await launch(method.string, reply.consume)
    if (typeof launched === 'object') return { kind: 'web', page: 'cashier', address: launched.cashierPage }
    return launched === 'paid' ? { kind: 'paid' } : lookUp({ kind: launched })
  }

  const attempt = async (bill: Bill, choice: Choice): Promise<Outcome> => {
    const found = mayBePaid ? await standing() : 'due'
    if (found !== 'due') return { kind: found }
    const reply = await send(bill, choice).catch(() => undefined)
    mayBePaid ||= !reply || !('refused' in reply)
    return reply ? goOn(reply, choice) : lookUp({ kind: 'failed', refusal: { reason: $t('noNetwork') } })
  }

  /** Gives nothing where a payment is under way already. */
  return async (bill: Bill, choice: Choice) => {
    if (running) return
    running = true
    return attempt(bill, choice).finally(() => {
      running = false
    })
  }
}
