import type { OrderState, OrderStates } from '@/booking/order/order-state'
import { is } from '@/service/flags'
import type { RentalOrder } from '../service'

export const rentalOrderStates: OrderStates = {
  0: { name: 'obligation', tone: 'alert', tab: 'unpaid', can: ['pay'] },
  1: { name: 'toTravel', tone: 'good', tab: 'ahead', can: ['cancel'] },
  2: { name: 'canceled', tone: 'muted', tab: 'cancelled', can: [] },
  /** Only in the Chinese channel. */
  3: { name: 'awaitingConfirmation', tone: 'good', can: [] },
}

export const stateOf = ({ goods_info, status }: RentalOrder): OrderState | undefined =>
  !goods_info && is(status, 3) ? undefined : rentalOrderStates[status]
