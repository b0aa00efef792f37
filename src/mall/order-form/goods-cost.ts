import { hundredths, inUnits, type Amount } from '@/service/money'
import type { GoodsPrice } from '../goods'

/** What an order of goods costs: points and money side by side. Postage is for all of it, however many they are. */
export const goodsCost = ({ goods_points, goods_price, postage }: GoodsPrice & { postage: Amount }, count: number) => {
  const money = hundredths(goods_price) * count
  const shipping = hundredths(postage)
  return inUnits({ points: hundredths(goods_points) * count, money, shipping, due: money + shipping })
}
