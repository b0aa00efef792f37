import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'

/** The price of one piece in points, in CNY or in both. 0 means none. */
export interface GoodsPrice {
  goods_points: Amount
  goods_price: Amount
}

export interface ListedGoods extends GoodsPrice {
  goods_id: string
  cover_image: string
  goods_title: string
  /** The price elsewhere. */
  goods_reference_price: Amount
}

export interface GoodsCategory {
  category_id: string
  cover_image: string
  category_title: string
  category_small_title: string
  goods_total: Amount
  recommend: ListedGoods[]
}

export interface GoodsDetail extends GoodsPrice {
  goods_name: string
  img_list: string[]
  cover_image: string
  goods_reference_price: Amount
  category_area: Flag
  stock_num: Amount
  sold_num: Amount
  /** For the whole order. */
  postage: Amount
  /** Rich text. */
  introduce: string
  rule_description: string
  /** The maximum per order; 0 for no limit. */
  exchange_limit: Amount
  /** 2 if the order needs an email address. */
  goods_properties: Flag
}
