import { ref } from 'vue'
import { stored } from '@/phone/storage'
import type { Money } from '@/service/money'

/** The refund of a cancelled order. */
export interface Refund {
  /** The amount that the service reports, in CNY. */
  back: number
  /** Refunded points. */
  points?: number
  /** The part of the price that was paid with points, if the service doesn't say how many are refunded. */
  pointsWorth?: Money
  /** The sum paid, if the refund may be more than the service reports. */
  paid?: Money
  /** The refund rules. */
  rules?: string
  /** The service doesn't say how much is refunded. */
  amountUnknown?: true
  /** Nothing was paid online, although the order's state doesn't say so. */
  unpaid?: true
}

/** Whether the service reports a refund in money or points. */
export const hasRefund = ({ back, points }: Refund) => back > 0 || Number(points) > 0

/** Whether to show the refund: always for paid orders, and for unpaid ones if the service reports something. */
export const showsRefund = (refund: Refund, unpaid = false) =>
  hasRefund(refund) || !!refund.paid || !!refund.pointsWorth || !(unpaid || refund.unpaid)

/** Whether the user has to request the refund. */
export const needsRefundRequest = (refund: Refund, unpaid = false) =>
  hasRefund(refund) || !!refund.paid || (!!refund.amountUnknown && !unpaid)

/** Orders whose refund was requested. The service may go on reporting their refund. */
const applied = stored<string[]>('_refunds_applied', 'personal', [''])
const limit = 100
/** Makes `has` reactive, as stored values aren't. */
const changes = ref(0)

export const appliedRefunds = {
  /** Order numbers are numbers in lists and strings on the order's page. */
  has: (order: string | number) => changes.value >= 0 && (applied.get() || []).includes(String(order)),
  note: (order: string | number) => {
    applied.set([...new Set([String(order), ...(applied.get() || [])])].slice(0, limit))
    changes.value++
  },
}
