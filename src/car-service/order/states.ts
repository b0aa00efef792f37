import type { OrderStates } from '@/booking/order/order-state'

export const carOrderStates: OrderStates = {
  1: { tone: 'alert', tab: 'unpaid', can: ['cancel', 'pay'] },
  2: { tone: 'alert', can: ['cancel'] },
  3: { tone: 'good', can: ['cancel'] },
  4: { tone: 'muted', tab: 'cancelled', can: ['refund'] },
  5: { tone: 'muted', tab: 'cancelled', can: [] },
  6: { tone: 'good', tab: 'ahead', can: ['cancel'] },
}
