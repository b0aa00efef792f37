import { stored } from '@/phone/storage'
import type { Charged } from './charged'

/** What this phone knows of the latest payment for an order. */
interface KeptPayment {
  order: string
  /**
   * It may still arrive: a bank's page was opened, or no answer told how it ended. Only the service's own word ends that.
   * Until then, people are asked before they pay again.
   */
  open?: boolean
  /** The payment app has reported success: the money is on its way. */
  reported?: boolean
  /** Nothing where several payments are open that charge different sums. */
  charged?: Charged
}

const payments = stored<KeptPayment[]>('_payments', 'personal', [{ order: '' }])

const most = 20
/** Some records name their order by a number, and addresses by a text. */
const find = (order: string) => (payments.get() || []).find(kept => kept.order === String(order))
const replace = (order: string, kept?: KeptPayment) =>
  payments.set(
    [...(kept ? [kept] : []), ...(payments.get() || []).filter(other => other.order !== String(order))].slice(0, most),
  )
const keep = (order: string, news: Partial<KeptPayment>) =>
  replace(order, { ...find(order), order: String(order), ...news })

export const openPayments = {
  has: (order: string) => !!find(order)?.open,
  isReported: (order: string) => !!find(order)?.reported,
  chargedFor: (order: string) => find(order)?.charged,
  /** Gives the way to forget it, for a payment that has failed: what was known before may still hold. */
  begin: (order: string, charged?: Charged) => {
    const before = find(order)
    if (!before?.reported) {
      const isSame = !before?.open || JSON.stringify(before.charged) === JSON.stringify(charged)
      keep(order, { open: true, charged: isSame ? charged : undefined })
    }
    return () => replace(order, before)
  },
  report: (order: string, charged?: Charged) => keep(order, { reported: true, charged }),
  settle: (order: string) => {
    if (find(order)) keep(order, { open: false, reported: false })
  },
}
