import type { Cancelling } from '@/booking/order/cancelling'
import type { OrderAction } from '@/booking/order/order-state'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import type { Flag } from '@/service/flags'
import { goodsCancellation } from './cancel'

/** The default texts speak of bookings, but goods are ordered. */
export const actionWords = (): { [Action in OrderAction]?: string } => ({
  cancel: $t('cancelGoodsOrder'),
  pay: $t('payment'),
})

/** Runs the action of an order's button. */
export const actOnGoods = (action: OrderAction, order_id: string, state: Flag, { start, refund }: Cancelling) => {
  if (action === 'pay') return openPage(checkoutPages.mallPay, { order_id })
  return (action === 'refund' ? refund : start)(goodsCancellation(order_id, state))
}
