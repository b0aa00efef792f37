import type { PayPage } from '@/booking/pay/pay-page'
import { paidOf } from '@/booking/pay/price-parts'
import { toHome, toOrder, type ResultPage } from '@/booking/pay/result-page'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { loadWith, usualPay, type OrderQuery, type LoadedOrder } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { openPage } from '@/phone/pages'
import { carServicePages } from '../pages'
import { askCarService, type CarOrder } from '../service'
import { carOrderStates } from './states'
import picture from './wide.webp'

/** Payment of cars with a driver. */
export const carPay: PayPage<OrderQuery, LoadedOrder<CarOrder>> = {
  ...usualPay(carOrderStates),
  load: loadWith(asked => askCarService('ORDER_CAR_INFO', asked)),
  about: ({ price_list, car_time, address, total_amount, coupon_amount, point_amount, due_amount }) => ({
    name: price_list?.[0]?.title ?? '',
    picture,
    facts: [car_time, address],
    paid: paidOf(total_amount, due_amount, coupon_amount, point_amount),
  }),
  send: unifiedPayment({ password: 26, card: 21 }),
  lines: 2,
  showResult: ({ order_id }) => openPage(checkoutPages.carPaid, { order_id }),
}

export const carPaid: ResultPage = {
  heading: 'bookingSuccess',
  note: 'bookingCarSucceedTips',
  order: carPay,
  pay: ({ order_id = '' }) => openPage(checkoutPages.carPay, { order_id }),
  actions: [toOrder(carServicePages.orderDetail), toHome],
}
