import { shopMethods } from '@/booking/pay/pay-methods'
import type { PayPage } from '@/booking/pay/pay-page'
import { toOrder, type ResultPage } from '@/booking/pay/result-page'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { paymentStatusOf, sumOf, type OrderQuery } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { exactAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import type { Amount } from '@/service/money'
import { requireServiceAnswer } from '@/service/requests'
import { mallPages } from '../pages'
import { askMall, type GoodsOrder } from '../service'
import { goodsOrderStates } from './states'

/** Nothing if the amount is missing. Free shipping is 0. */
const inYuan = (label: string, amount: Amount) =>
  exactAmount(amount) ? [phrase(label, `CNY ${exactAmount(amount)}`)] : []

/** Pays the money part of an order. The points were charged when it was placed. */
export const mallPay: PayPage<OrderQuery, GoodsOrder & OrderQuery> = {
  load: async ({ order_id }) => {
    const answer = requireServiceAnswer(await askMall('SHOP_ORDER_DETAIL', { order_id }))
    return { ...answer, data: { ...answer.data, order_id } }
  },
  about: ({ goods, payment: { total, paid } }) => ({
    name: goods.map(({ title }) => title).join(', '),
    picture: goods[0]?.image,
    whole: true,
    facts: [
      ...goods.flatMap(({ goods_quantity: count }) => (count ? [phrase($t('theNumberOf'), count)] : [])),
      ...inYuan($t('paymentForGoods'), total.price),
      ...inYuan($t('TheFreight'), total.include_postage),
    ],
    paid: paid.price,
  }),
  bill: ({ order_id, payment }) => ({ orderId: order_id, due: payment.due_amount, currency: 'CNY', surcharge: 0 }),
  paymentStatus: ({ order_status, payment }) =>
    paymentStatusOf(goodsOrderStates, order_status.code, payment.due_amount),
  sum: ({ payment: { due_amount, paid } }, paymentStatus) =>
    sumOf(paymentStatus, 'CNY', { due: due_amount, paid: paid.price }),
  methods: shopMethods(9, 3, 1),
  lines: 5,
  wallets: ['BALANCE', 'QLM'],
  send: unifiedPayment({ password: 24, card: 24, withoutChannel: true }),
  back: 'pageBelow',
  showResult: ({ order_id }) => openPage(checkoutPages.mallPaid, { order_id }),
}

export const mallPaid: ResultPage = {
  heading: 'buySucceed',
  after: order =>
    mallPay.paymentStatus(order as GoodsOrder & OrderQuery) === 'paid' ? { note: 'buySucceedTips' } : {},
  order: mallPay,
  pay: ({ order_id = '' }) => openPage(checkoutPages.mallPay, { order_id }),
  actions: [
    { ...toOrder(mallPages.orderDetail), text: 'viewGoodsOrder' },
    { text: 'backToMall', open: () => openPage(mallPages.landing) },
  ],
}
