/*
 * Defines, for each golf order status, its text, tone, list tab and possible actions.
 */
import type { OrderAction, OrderState, OrderStates } from '@/booking/order/order-state'

interface GolfOrderState extends OrderState {
  can: OrderAction[]
  /** Shows a hint that the order is waiting to be processed. */
  waits?: true
  /**
   * Left out for unpaid and cancelled orders.
   */
  invoice?: true
}

/**
 * The tab also decides amounts: dueOf and dueAtCourse treat a state under 'cancelled' as owing
 * nothing, which covers 4 as well as 5. The progress steps need a name for 1, 2, 3, 6 and 7.
 */
export const golfOrderStates: OrderStates<GolfOrderState> = {
  1: { name: 'obligation', tone: 'alert', tab: 'unpaid', can: ['cancel', 'pay'], waits: true },
  2: { name: 'orderIsAwaitingProcessing', tone: 'good', can: ['cancel'], waits: true, invoice: true },
  3: { name: 'ORDER_STATUS_FINISHED', tone: 'good', can: ['review', 'bookAgain'], invoice: true },
  /** Cancelled, but not yet refunded. */
  4: {
    name: 'ORDER_STATUS_APPLY_CANCELLING',
    tone: 'alert',
    tab: 'cancelled',
    can: ['refund', 'bookAgain'],
    waits: true,
  },
  5: { name: 'ORDER_STATUS_CANCELLED', tone: 'muted', tab: 'cancelled', can: ['review', 'bookAgain'] },
  6: { name: 'ORDER_STATUS_BALLGAME', tone: 'good', tab: 'ahead', can: ['cancel'], invoice: true },
  7: { name: 'ORDER_STATUS_TRAVEL', can: ['cancel'], invoice: true },
}
