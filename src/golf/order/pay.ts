import type { GolfOrder } from './golf-order'
import { askGolfOrder } from './service'
import { teeTimesOf } from './ordered-round'
import { $t } from '@/locales'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { is } from '@/service/flags'
import { succeeded } from '@/service/requests'
import { askPayment } from '@/booking/pay/ask-payment'
import { checkoutPages } from '@/checkout/pages'
import { payMethods } from '@/booking/pay/pay-methods'
import type { PayPage, Subject } from '@/booking/pay/pay-page'

const about = (order: GolfOrder): Subject => {
  const { golf_course_name, bdate_time, number_of_players, deposit, price_adv } = order.reservation
  const [first = '', ...others] = teeTimesOf(order).map(({ time }) => time)
  return {
    name: golf_course_name,
    picture: order.share.img_thumb,
    facts: [[bdate_time, first, phrase(number_of_players, $t('people'))].join(' · '), ...others],
    deadline: order.pay_final_time * 1000,
    guarantee: is(order.payment_type, 2) && (Number(deposit) > 0 || Number(price_adv) > 0),
  }
}

export const teeTimePay: PayPage<{ order_id: string }, GolfOrder> = {
  load: async ({ order_id }) => {
    const answer = await askGolfOrder('COURSE_ORDER_DETAIL', { order_id })
    return succeeded(answer) ? answer.orderInfo : undefined
  },
  about,
  bill: ({ order_id, due_amount, currency_code, rmb_pay_money, reservation }) => ({
    orderId: order_id,
    due: due_amount,
    currency: currency_code,
    inYuan: rmb_pay_money,
    itemId: reservation.id,
  }),
  isPaid: ({ order_status, online_paid_amount }) => !is(order_status, 1) && Number(online_paid_amount) > 0,
  methods: payMethods(17, 9, 3, 14, 13),
  wallets: ['BALANCE', 'QLM'],
  emptyWallets: true,
  cardAlone: true,
  send: askPayment(1),
  back: 'orderList',
  succeed: ({ order_id }, { due, currency }) => {
    openPage(checkoutPages.golfPaid, { order_id, order_type: 'golf', total_amount: String(due), currency })
  },
}
