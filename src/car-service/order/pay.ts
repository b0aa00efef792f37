import { carOrderStates } from './states'
import { openPage } from '@/phone/pages'
import { checkoutPages } from '@/checkout/pages'
import type { PayPage } from '@/booking/pay/pay-page'
import { askPayable, loadWith, usualPay, type Asked, type CarOrder, type Loaded } from '@/checkout/payable-orders'
import picture from '@/checkout/pictures/car.webp'
import { unifiedPayment } from '@/booking/pay/unified-payment'

/** Cars with a driver. */
export const carPay: PayPage<Asked, Loaded<CarOrder>> = {
  ...usualPay(carOrderStates),
  load: loadWith(asked => askPayable('ORDER_CAR_INFO', asked)),
  about: ({ price_list, car_time, address }) => ({
    name: price_list[0]?.title ?? '',
    picture,
    facts: [car_time, address],
  }),
  send: unifiedPayment({ password: 26, card: 21 }),
  succeed: ({ order_id }, { due, currency }) => {
    openPage(checkoutPages.carPaid, { order_id, total_amount: due, currency })
  },
}
