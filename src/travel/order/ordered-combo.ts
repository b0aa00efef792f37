/*
 * Derives from a loaded combo order what its page shows at the top and whether it can be paid.
 */
import { payUntilOf, type OrderHead } from '@/booking/order/order-frame'
import type { LoadedOrder } from '@/booking/pay/usual-pay'
import { readAmount } from '@/locales/amounts'
import { is } from '@/service/flags'
import type { ComboOrder } from '../service'
import { travelOrderStates } from './states'

type Order = LoadedOrder<ComboOrder>

/**
 * State 1 isn't enough: an order with '0.00' due has nothing to pay.
 */
export const isPayable = ({ order_status, due_amount }: Order) => is(order_status, 1) && readAmount(due_amount) > 0

/**
 * The deadline is left out after state 1.
 */
export const headOf = (order: Order): OrderHead => ({
  state: order.order_status_str,
  tone: travelOrderStates.LIMIT_COMBO[order.order_status]?.tone ?? 'good',
  payUntil: is(order.order_status, 1) ? payUntilOf(order) : undefined,
  picture: order.combo_info?.title_img,
})
