import { stored, type Sparse } from '@/phone/storage'
import type { Charged } from './charged'

/** The latest payment for an order, as far as this phone knows. */
interface KeptPayment {
  order: string
  /**
   * The payment may still arrive: a bank's page was opened, or the answer was lost. Until the order's record is paid, the
   * user is asked before paying again.
   */
  open?: boolean
  /** The payment app has reported success. */
  reported?: boolean
  /** Undefined if several payments with different sums are open. */
  charged?: Sparse<Charged>
}

const payments = stored<KeptPayment[]>('_payments', 'personal', [{ order: '' }])

const limit = 20
/** Order numbers are numbers in some records and strings in page addresses. */
const find = (order: string) => (payments.get() || []).find(kept => kept.order === String(order))
const replace = (order: string, kept?: KeptPayment) =>
  payments.set(
    [...(kept ? [kept] : []), ...(payments.get() || []).filter(other => other.order !== String(order))].slice(0, limit),
  )
const update = (order: string, changes: Partial<KeptPayment>) =>
  replace(order, { ...find(order), order: String(order), ...changes })

const isWhole = (charged: Sparse<Charged>): charged is Charged => !!charged.code && charged.amount !== undefined

export const openPayments = {
  has: (order: string) => !!find(order)?.open,
  isReported: (order: string) => !!find(order)?.reported,
  chargedFor: (order: string) => {
    const charged = find(order)?.charged
    return charged && isWhole(charged) ? charged : undefined
  },
  /** Returns a function for a payment that has failed: it restores what was known before. */
  begin: (order: string, charged?: Charged) => {
    const before = find(order)
    if (!before?.reported) {
      const isSame = !before?.open || JSON.stringify(before.charged) === JSON.stringify(charged)
      update(order, { open: true, charged: isSame ? charged : undefined })
    }
    return () => replace(order, before)
  },
  report: (order: string, charged?: Charged) => update(order, { reported: true, charged }),
  settle: (order: string) => {
    if (find(order)) update(order, { open: false, reported: false })
  },
}
