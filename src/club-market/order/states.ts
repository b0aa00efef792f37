import type { OrderStates } from '@/booking/order/order-state'

export const clubOrderStates: OrderStates = {
  1: { tone: 'alert', tab: 'unpaid', can: ['cancel', 'pay'] },
  2: { tone: 'good', tab: 'ahead', can: [] },
  3: { tone: 'good', can: [] },
  4: { tone: 'good', tab: 'ahead', can: [] },
  /** Refunded or not. */
  5: { tone: 'muted', tab: 'cancelled', can: ['refund'] },
  6: { tone: 'good', can: [] },
}
