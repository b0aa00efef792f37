/*
 * Turns a kept order of goods into the two shapes that the app reads, a short one for the list and
 * a full one for a single order. Both build on the same status, total and line, so they cannot
 * disagree. Nothing is stored: each answer is made from the order as it stands.
 */
import type { GoodsOrder, ListedGoodsOrder } from '@/mall/service'
import { madeAt } from '../../booking/listed'
import { dueOnline, paidOnline, type Order, type OrderAnswers } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import type { Say, Words } from '../../words'
import { money, pictureOf } from '../records'
import type { GoodsBought } from './bought'

const sent: Words = [
  'Being delivered',
  '配送中',
  'Unterwegs',
  '配送中',
  '배송 중',
  'กำลังจัดส่ง',
  'En cours de livraison',
  'En reparto',
  'Under leverans',
  'Onderweg',
  'Đang giao hàng',
  'Dalam penghantaran',
  'Sedang dikirim',
]

/**
 * A ready order is called being delivered here, while its code stays that of the stage. The price
 * leaves out the postage, which is sent beside it.
 */
const common = (order: GoodsBought, say: Say) => ({
  order_status: { code: codeOf(order), name: order.stage === 'ready' ? say(sent) : wordOf(order, say) },
  total: {
    price: money(order.goods.price * order.count),
    include_postage: money(order.goods.postage),
  },
  line: { image: pictureOf(order.goods), title: say(order.goods.name), goods_quantity: order.count },
})

export const listedOf = (order: GoodsBought, say: Say): ListedGoodsOrder => {
  const { order_status, total, line } = common(order, say)
  return {
    order_id: order.id,
    create_time: madeAt(order),
    order_status,
    goods: [line],
    payment: { currency_code: 'CNY', total },
  }
}

const recordOf = (order: GoodsBought, say: Say): GoodsOrder => {
  const { order_status, total, line } = common(order, say)
  const { goods, recipient, spent, givenBackAt } = order
  return {
    order_status,
    goods: [{ ...line, goods_points: goods.points, goods_price: money(goods.price) }],
    order: { order_id: order.id },
    recipient,
    payment: {
      total,
      paid: { points: givenBackAt ? 0 : spent.points, price: money(paidOnline(order)) },
      due_amount: money(dueOnline(order)),
    },
  }
}

/**
 * The shared type asks for functions of a plain Order. The casts hold because only keepBought
 * attaches these answers.
 */
export const goodsOrderAnswers: OrderAnswers = {
  name: (order: Order, say: Say) => say((order as GoodsBought).goods.name),
  record: (order: Order, say: Say) => recordOf(order as GoodsBought, say),
}
