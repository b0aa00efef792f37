import type { OrderStates } from '@/booking/order/order-state'

export const goodsOrderStates: OrderStates = {
  1: { tone: 'alert', tab: 'unpaid', can: ['cancel', 'pay'] },
  2: { tone: 'good', can: ['cancel'] },
  3: { tone: 'good', can: ['cancel'] },
  /** Cancelled, but not refunded yet. */
  4: { tone: 'muted', tab: 'cancelled', can: ['refund'] },
  5: { tone: 'muted', tab: 'cancelled', can: [] },
}
