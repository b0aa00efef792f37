import type { Cancelling } from '@/booking/order/cancelling'
import type { OrderAction } from '@/booking/order/order-state'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import type { Flag } from '@/service/flags'
import { goodsCancellation } from './cancel'

/** Goods are ordered, not booked. */
export const actionWords = (): { [Action in OrderAction]?: string } => ({
  cancel: $t('cancelGoodsOrder'),
  pay: $t('payment'),
})

/** Does what a button of an order of goods promises. */
export const actOnGoods = (action: OrderAction, order_id: string, state: Flag, { start, refund }: Cancelling) => {
  if (action === 'pay') return openPage(checkoutPages.mallPay, { order_id })
  return (action === 'refund' ? refund : start)(goodsCancellation(order_id, state))
}
