import { mayEqual, mayBeSameProduct } from '@/booking/order/order-matching'
import { madeFrom, type OrderForm } from '@/booking/order/ordering'
import { checkoutPages } from '@/checkout/pages'
import { languageCode } from '@/locales/languages'
import { openPage, redirectTo } from '@/phone/pages'
import { $getSystemInfo } from '@/service/order-origin'
import { is } from '@/service/flags'
import { requireServiceAnswer, succeeded } from '@/service/requests'
import { mallPay } from '../order/pay'
import { goodsOrderStates } from '../order/states'
import { asMember, mallPages } from '../pages'
import { askMall } from '../service'
import type { RecipientEntries } from './recipient'

export interface GoodsWish {
  goods_id: string
  title: string
  count: number
  /** The total in money, without postage. */
  money: number
  recipient: RecipientEntries
}

/** Identifies an order in the list after its response got lost. */
type Ordered = Pick<GoodsWish, 'title' | 'count' | 'money'>

const request = ({ goods_id, count, recipient: { phoneCode, phone, remark, ...recipient } }: GoodsWish) => ({
  language: languageCode(),
  order_from: $getSystemInfo(),
  goods: [{ id: goods_id, quantity: String(count) }] as [{ id: string; quantity: string }],
  recipient: { ...recipient, phone: phoneCode + phone },
  remark,
})

export const goodsForm: OrderForm<GoodsWish, Ordered> = {
  kind: 'mall',
  goods: true,
  undated: true,
  asMember,
  whatOf: ({ title, count, money }) => ({ title, count, money }),
  request,
  make: async wish => {
    const answer = await askMall('SUBMIT_ORDER', request(wish))
    const made = madeFrom(answer)
    return 'id' in made ? { ...made, paymentStatus: is(answer.data.paid, 1) ? 'paid' : 'due' } : made
  },
  find: async ({ title, count, money }, isNew) => {
    const answer = requireServiceAnswer(await askMall('SHOP_ORDER_LIST', { page_number: 1 }))
    if (!succeeded(answer)) throw new Error(answer.reason)
    const order = answer.data.orders.find(
      ({ order_id, create_time, goods: [first], payment: { total }, order_status: { code } }) =>
        isNew(order_id, create_time) &&
        mayBeSameProduct({ name: first?.title, price: total.price }, { name: title, price: money }) &&
        mayEqual(first?.goods_quantity, count) &&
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
