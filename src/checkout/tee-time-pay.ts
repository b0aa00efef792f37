import { is } from '@/golf/course'
import type { GolfOrder } from '@/golf/golf-order'
import { askGolfOrder } from '@/golf/order-service'
import { openPage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import { askPayment } from './ask-payment'
import { checkoutPages } from './pages'
import { payMethods } from './pay-methods'
import type { PayPage } from './pay-page'

export const teeTimePay: PayPage<{ order_id: string }, GolfOrder> = {
  load: async ({ order_id }) => {
    const answer = await askGolfOrder('COURSE_ORDER_DETAIL', { order_id })
    return succeeded(answer) ? answer.orderInfo : undefined
  },
  bill: ({ order_id, due_amount, currency_code, rmb_pay_money, reservation }) =>
    ({ orderId: order_id, due: due_amount, currency: currency_code, inYuan: rmb_pay_money, itemId: reservation.id }),
  isPaid: ({ order_status, online_paid_amount }) => !is(order_status, 1) && Number(online_paid_amount) > 0,
  methods: payMethods(17, 9, 3, 14, 13),
  wallets: ['BALANCE', 'QLM'],
  send: askPayment(1),
  back: 'orderList',
  succeed: ({ order_id }, { due, currency }) => { openPage(checkoutPages.golfPaid, { order_id, order_type: 'golf', total_amount: String(due), currency }) },
}
