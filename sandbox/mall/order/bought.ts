/*
 * Adds to the shared order what was bought and where it goes.
 */
import type { Recipient } from '@/mall/service'
import type { Order } from '../../booking/order'
import type { Goods } from '../goods'

/** An order of goods. */
export interface GoodsBought extends Order {
  goods: Goods
  count: number
  recipient: Recipient
  remark: string
}
