/*
 * Finds one page of a category: filters by the way of payment, sorts, counts the pages and cuts
 * out the one asked for.
 */
import type { GoodsSearch } from '@/mall/service'
import type { Arrived } from '../commands'
import { pageOf } from '../paging'
import type { Say } from '../words'
import type { Category } from './categories'
import { soldOf, type Goods } from './goods'
import { cardOf, goodsIn } from './records'

const payFilters: Record<string, (goods: Goods) => boolean> = {
  POINTS: ({ points, price }) => !!points && !price,
  CURRENCY: ({ points, price }) => !points && !!price,
  COMBO: ({ points, price }) => !!points && !!price,
}

/** Sorted by value, so that prices in points and in money can be compared. */
const sorts: Record<string, (one: Goods, other: Goods) => number> = {
  PRICE_DESC: (one, other) => other.worth - one.worth,
  PRICE_ASC: (one, other) => one.worth - other.worth,
  SALES_DESC: (one, other) => soldOf(other) - soldOf(one),
}

export const searchGoods = (
  { order_by, pay_combo, page_number, page_size }: Arrived<GoodsSearch>,
  category: Category,
  say: Say,
) => {
  // An unknown filter keeps everything, and an unknown order leaves the goods by id, as the sort
  // is stable.
  const found = goodsIn(category)
    .filter(payFilters[pay_combo] ?? (() => true))
    .sort(sorts[order_by] ?? (() => 0))
  // Pages are counted after the filter: 44 goods in tens make 5 pages, and no goods make 0.
  return {
    category_title: say(category.title),
    page: { page_total: Math.ceil(found.length / Number(page_size)) },
    goods_list: pageOf(found, page_number, page_size).map(goods => cardOf(goods, say)),
  }
}
