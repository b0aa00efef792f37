import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { openPage } from '@/phone/pages'
import { skiOrderStates } from './states'
import { checkoutPages } from '@/checkout/pages'
import type { PayPage } from '@/booking/pay/pay-page'
import { askPayable, loadWith, usualPay, type Asked, type Loaded, type SkiOrder } from '@/checkout/payable-orders'
import picture from '@/checkout/pictures/ski.webp'
import { unifiedPayment } from '@/booking/pay/unified-payment'

export const skiPay: PayPage<Asked, Loaded<SkiOrder>> = {
  ...usualPay(skiOrderStates),
  load: loadWith(asked => askPayable('ORDER_DETAIL', asked)),
  about: ({ skiing_name, plan_name, price, booking_num, booking_date }) => ({
    name: skiing_name,
    picture,
    facts: [`${booking_date} · ${plan_name}`, `CNY ${amountText(price)} × ${booking_num}`],
    note: $t('pleaseCompleteThePaymentTips'),
  }),
  send: unifiedPayment({ password: 26, card: 26 }),
  succeed: ({ order_id }, { due }) => {
    openPage(checkoutPages.skiPaid, { order_id, total_amount: due })
  },
}
