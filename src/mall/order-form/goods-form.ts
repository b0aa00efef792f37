import { maySay, maySell } from '@/booking/order/may-be'
import type { OrderForm } from '@/booking/order/ordering'
import { checkoutPages } from '@/checkout/pages'
import { languageCode } from '@/locales/languages'
import { openPage, redirectTo } from '@/phone/pages'
import { $getSystemInfo } from '@/service/order-origin'
import { ownAnswer, succeeded } from '@/service/requests'
import { token } from '@/service/session'
import { mallPay } from '../order/pay'
import { goodsOrderStates } from '../order/states'
import { mallPages } from '../pages'
import { askMall } from '../service'
import type { RecipientEntries } from './recipient'

export interface GoodsWish {
  goods_id: string
  title: string
  count: number
  /** What all of them cost in money, without postage. */
  money: number
  recipient: RecipientEntries
}

/** By this an order of goods is known again. */
type Ordered = Pick<GoodsWish, 'title' | 'count' | 'money'>

export const goodsForm: OrderForm<GoodsWish, Ordered> = {
  kind: 'mall',
  goods: true,
  whatOf: ({ title, count, money }) => ({ title, count, money }),
  make: async ({ goods_id, count, recipient: { phoneCode, phone, remark, ...recipient } }) => {
    const answer = ownAnswer(
      await askMall(
        'SUBMIT_ORDER',
        {
          token: token.get(),
          language: languageCode(),
          order_from: $getSystemInfo(),
          goods: [{ id: goods_id, quantity: String(count) }],
          recipient: { ...recipient, phone: phoneCode + phone },
          remark,
        },
        { alone: true },
      ),
    )
    if (!succeeded(answer)) return { refused: { reason: answer.reason, code: answer.code } }
    if (!answer.data.order_id) throw new Error('There is an order, but which?')
    return { id: String(answer.data.order_id) }
  },
  find: async ({ title, count, money }) => {
    const answer = ownAnswer(await askMall('SHOP_ORDER_LIST', { page_number: 1 }))
    if (!succeeded(answer)) throw new Error(answer.reason)
    const order = answer.data.orders.find(
      ({ goods: [first], payment: { total }, order_status: { code } }) =>
        maySell({ name: first?.title, price: total.price }, { name: title, price: money }) &&
        maySay(first?.goods_quantity, count) &&
        goodsOrderStates[code]?.tab !== 'cancelled',
    )
    return order && String(order.order_id)
  },
  order: mallPay,
  next: {
    due: order_id => openPage(checkoutPages.mallPay, { order_id }),
    paid: order_id => redirectTo(checkoutPages.mallPaid, { order_id }),
    booked: order_id => redirectTo(mallPages.orderDetail, { order_id }),
  },
}
