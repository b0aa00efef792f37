/*
 * Maps the status codes of hotel orders to tone, list tab and possible actions, for lists, order
 * page and payment alike.
 */
import type { OrderStates } from '@/booking/order/order-state'

export const hotelOrderStates: OrderStates = {
  1: { tone: 'alert', tab: 'unpaid' },
  2: { tone: 'good' },
  3: { tone: 'good' },
  4: { tone: 'muted', tab: 'cancelled', can: ['refund'] },
  5: { tone: 'muted', tab: 'cancelled' },
  6: { tone: 'good', tab: 'ahead' },
}
