import type { OrderStates } from '@/booking/order/order-state'

/** The state codes differ by kind of package. */
export const travelOrderStates: Record<'TRIP' | 'BALL_AND_HOTEL' | 'LIMIT_COMBO', OrderStates> = {
  TRIP: {
    /** A deposit is due first, and the rest later. */
    1: { tone: 'alert', tab: 'unpaid', can: ['cancel', 'pay'] },
    2: { tone: 'good', can: ['cancel'] },
    3: { tone: 'alert', tab: 'unpaid', can: ['cancel', 'pay'] },
    4: { tone: 'good', can: ['cancel'] },
    5: { tone: 'good', tab: 'ahead', can: ['cancel'] },
    6: { tone: 'good', can: ['cancel'] },
    7: { tone: 'good' },
    /** Refunded or not. */
    8: { tone: 'muted', tab: 'cancelled', can: ['refund'] },
  },
  BALL_AND_HOTEL: {
    1: { tone: 'alert', tab: 'unpaid' },
    2: { tone: 'good' },
    3: { tone: 'good' },
    4: { tone: 'muted', tab: 'cancelled', can: ['refund'] },
    5: { tone: 'muted', tab: 'cancelled' },
    7: { tone: 'good', tab: 'ahead' },
  },
  LIMIT_COMBO: {
    1: { tone: 'alert', tab: 'unpaid' },
    2: { tone: 'good' },
    3: { tone: 'good' },
    4: { tone: 'muted', tab: 'cancelled' },
    5: { tone: 'muted', tab: 'cancelled' },
  },
}
