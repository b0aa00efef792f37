import type { TextKey } from '@/locales'
import { orderCodes, verticalOf, type OrderCode } from './listed-orders'

/** A list in the order tab. */
export interface OrderType {
  code: OrderCode | 'ALL'
  name: TextKey
  /** The title of the tab for upcoming orders. The list of all orders has no tabs. */
  ahead?: TextKey
}

export const orderTypes: [OrderType, ...OrderType[]] = [
  { code: 'ALL', name: 'allOrder' },
  ...orderCodes.map((code): OrderType => {
    const { name, ahead } = verticalOf({ order_types: code })!
    return { code, name, ahead }
  }),
]
