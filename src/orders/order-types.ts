import type { TextKey } from '@/locales'
import type { ListedOrder } from './rows'

/** The lists that the order tab has. */
export interface OrderType {
  code: ListedOrder['order_types'] | 'ALL'
  name: TextKey
  /** What the tab for orders ahead is called. The list of all has no tabs. */
  ahead?: TextKey
}

export const orderTypes: [OrderType, ...OrderType[]] = [
  { code: 'ALL', name: 'allOrder' },
  { code: 'BALL_ORDER', name: 'golf', ahead: 'toPlayBall' },
  { code: 'HOTEL_ORDER', name: 'hotel', ahead: 'bookingSuccess' },
  { code: 'CAR_ORDER', name: 'userCar', ahead: 'toTravel' },
  { code: 'TOURISM_ORDER', name: 'travel', ahead: 'toTravel' },
  { code: 'SKIING_ORDER', name: 'ski', ahead: 'toTravel' },
  { code: 'MEMBERSHIP_ORDER', name: 'MEMBERSHIP', ahead: 'ORDER_STATUS_PROCESSING' },
  { code: 'CARRENTAL_ORDER', name: 'carRentalCar', ahead: 'toTravel' },
]
