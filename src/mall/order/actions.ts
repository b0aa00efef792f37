import type { Cancelling } from '@/booking/order/cancelling'
import type { OrderAction } from '@/booking/order/order-state'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { openPage } from '@/phone/pages'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { goodsCancellation } from './cancel'

/** The default texts speak of bookings, but goods are ordered. */
export const actionWords = (): { [Action in OrderAction]?: string } => ({
  cancel: $t('cancelGoodsOrder'),
  pay: $t('payment'),
})

/**
 * Whether an order has nothing to pay, as points can cover everything. The service finishes such an order itself. Missing
 * amounts are unknown.
 */
export const hasNothingDue = (...amounts: Amount[]) => amounts.every(amount => readAmount(amount) === 0)

/** Runs the action of an order's button. */
export const actOnGoods = (action: OrderAction, order_id: string, state: Flag, { start, refund }: Cancelling) => {
  if (action === 'pay') return openPage(checkoutPages.mallPay, { order_id })
  return (action === 'refund' ? refund : start)(goodsCancellation(order_id, state))
}
