import type { OrderState, OrderStates } from '@/booking/order/order-state'
import type { Flag } from '@/service/flags'

export const carOrderStates: OrderStates = {
  1: { tone: 'alert', tab: 'unpaid', can: ['cancel', 'pay'] },
  2: { tone: 'alert', can: ['cancel'] },
  3: { tone: 'good', can: ['cancel'] },
  4: { tone: 'muted', tab: 'cancelled', can: ['refund'] },
  5: { tone: 'muted', tab: 'cancelled', can: [] },
  6: { tone: 'good', tab: 'ahead', can: ['cancel'] },
}

/** Orders in a state unknown to the app can still be cancelled. */
const unknown: OrderState = { can: ['cancel'] }
export const stateOf = ({ order_status }: { order_status: Flag }) => carOrderStates[order_status] ?? unknown
