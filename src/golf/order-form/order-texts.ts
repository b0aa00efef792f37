import type { TextKey } from '@/locales'
import type { OrderMethod } from './price/order-methods'

export const methodNames: Record<OrderMethod, TextKey> = {
  qlm: 'qlmMemberOrder',
  qlmEntitle: 'qlmEntitlementCardOrder',
  normal: 'RegularOrder',
}

/** Each has a sheet of its own. */
export type OrderTopic = 'price' | 'method' | 'points' | 'pointsRule' | 'reward'
