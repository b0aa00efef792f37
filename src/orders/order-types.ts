import type { TextKey } from '@/locales'
import { orderCodes, verticalOf, type OrderCode } from './listed-orders'

/** The lists that the order tab has. */
export interface OrderType {
  code: OrderCode | 'ALL'
  name: TextKey
  /** What the tab for orders ahead is called. The list of all has no tabs. */
  ahead?: TextKey
}

export const orderTypes: [OrderType, ...OrderType[]] = [
  { code: 'ALL', name: 'allOrder' },
  ...orderCodes.map((code): OrderType => {
    const { name, ahead } = verticalOf({ order_types: code })!
    return { code, name, ahead }
  }),
]
