import { ref } from 'vue'
import { stored } from '@/phone/storage'
import type { Money } from '@/service/money'

/** What comes back for an order that is cancelled. */
export interface Refund {
  /** In CNY, as far as the service tells. */
  back: number
  /** Points that come back with it. */
  points?: number
  /** What was paid, where more of it may come back than the service tells. */
  paid?: Money
  /** Until when how much of it comes back. */
  rules?: string
  /** The service does not say how much it is. */
  amountUnknown?: true
}

/** The service reports money or points that come back, whatever the order's state is. */
export const hasRefund = ({ back, points }: Refund) => back > 0 || Number(points) > 0

/** Whether there is a refund to speak of. Only where the service reports none does it matter that the order is unpaid. */
export const showsRefund = (refund: Refund, unpaid = false) => hasRefund(refund) || !!refund.paid || !unpaid

/** Whether it has to be asked for. */
export const needsRefundRequest = (refund: Refund, unpaid = false) =>
  hasRefund(refund) || !!refund.paid || (!!refund.amountUnknown && !unpaid)

/** Orders whose refund was applied for: the service accepted that, and may go on telling of their money. */
const applied = stored<string[]>('_refunds_applied', 'personal', [''])
const most = 100
/** Storage does not tell views of its changes. */
const changes = ref(0)

export const appliedRefunds = {
  /** Lists may name an order by a number, and its own page by a text. */
  has: (order: string | number) => changes.value >= 0 && (applied.get() || []).includes(String(order)),
  note: (order: string | number) => {
    applied.set([...new Set([String(order), ...(applied.get() || [])])].slice(0, most))
    changes.value++
  },
}
