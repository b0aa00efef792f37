import { stored } from '@/phone/storage'

/**
 * Orders whose payment may still arrive: a bank's page was opened, or nobody said how it ended. Only the service's own
 * word ends that. Until then, who pays again is asked first.
 */
const orders = stored<string[]>('_open_payments', 'personal', [''])

const most = 20
const others = (order: string) => (orders.get() || []).filter(other => other !== order)

export const openPayments = {
  has: (order: string) => (orders.get() || []).includes(order),
  note: (order: string) => orders.set([order, ...others(order)].slice(0, most)),
  settle: (order: string) => orders.set(others(order)),
}
