import { hundredths, fromHundredths, type Amount } from '@/service/money'
import type { GoodsPrice } from '../goods'

/** The total of an order in points and in money. Postage is charged once per order. */
export const goodsCost = ({ goods_points, goods_price, postage }: GoodsPrice & { postage: Amount }, count: number) => {
  const money = hundredths(goods_price) * count
  const shipping = hundredths(postage)
  return fromHundredths({ points: hundredths(goods_points) * count, money, shipping, due: money + shipping })
}
