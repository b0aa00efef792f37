import type { GoodsWish } from '@/mall/order-form/goods-form'
import { allGoods, limitOf, stockOf, type Goods } from './goods'

/** An item for points and money, in stock, of which several can be ordered at once. */
export const goodsForBoth = (): Goods =>
  allGoods.find(goods => goods.points && goods.price && goods.postage && stockOf(goods) > 9 && limitOf(goods) !== 3)!
export const goodsForPoints = (): Goods =>
  allGoods.find(goods => goods.points && !goods.price && !goods.postage && goods.points < 3000 && stockOf(goods) > 3)!

export const recipient = {
  name: 'Lin Yue',
  phone: '13800000001',
  phoneCode: '86',
  email: '',
  region: '海南省-三亚市-三亚市',
  address: '8 Haitang Road',
  remark: '',
}

/** The wish that the order form submits. */
export const goodsWish = (more: Partial<GoodsWish> = {}, goods = goodsForBoth()): GoodsWish => ({
  goods_id: String(goods.id),
  title: goods.name[0],
  count: 2,
  money: goods.price * (more.count ?? 2),
  recipient,
  ...more,
})
