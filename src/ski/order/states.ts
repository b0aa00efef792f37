/*
 * Gives each order status its tone, its list tab if it has one, and the actions it allows.
 */
import type { OrderStates } from '@/booking/order/order-state'

export const skiOrderStates: OrderStates = {
  1: { tone: 'alert', tab: 'unpaid', can: ['pay'] },
  2: { tone: 'good', can: [] },
  3: { tone: 'good', can: [] },
  4: { tone: 'muted', tab: 'cancelled', can: ['refund'] },
  5: { tone: 'muted', tab: 'cancelled', can: [] },
  6: { tone: 'good', tab: 'ahead', can: ['cancel'] },
}
