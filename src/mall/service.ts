import { goodsOrderStates } from './order/states'
import { createChange } from '@/service/change'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, type Answer, dataOf } from '@/service/requests'
import type { GoodsCategory, GoodsDetail, ListedGoods } from './goods'

/** A shop: the app's own mall or an external website. */
export interface MallSection {
  cover_image: string
  title: string
  subtitle: string
  /** "APP" for the app's own mall. */
  section_type: string
  section_url: string
}

export interface GoodsSearch {
  category_id: string
  order_by: string
  pay_combo: string
  page_number: number
  page_size: 8
}

export interface Recipient {
  name: string
  /** With the dialling code, without a plus sign. */
  phone: string
  /** Province, city and district. */
  region: string
  address: string
  email: string
}

export interface GoodsOrderRequest {
  language: string
  order_from: number
  goods: [{ id: string; quantity: string }]
  recipient: Recipient
  remark: string
}

interface OrderedGoods {
  image: string
  title: string
  goods_quantity: Amount
}

/** In CNY. */
interface GoodsTotal {
  price: Amount
  include_postage: Amount
}

export interface ListedGoodsOrder {
  order_id: string
  create_time: string
  order_status: { code: Flag; name: string }
  goods: OrderedGoods[]
  payment: { currency_code: string; total: GoodsTotal }
}

export interface GoodsOrder {
  order_status: { code: Flag; name: string }
  goods: (OrderedGoods & { goods_points: Amount; goods_price: Amount })[]
  order: { order_id: string }
  recipient: Partial<Recipient>
  payment: { total: GoodsTotal; paid: { points: Amount; price: Amount }; due_amount: Amount }
}

export interface MallCommands {
  HOME_BANNER: { sends: object; answers: Answer<{ data: MallSection[] }> }
  BASE_DATA: { sends: object; answers: Answer<{ banner: { image: string }[]; category: GoodsCategory[] }> }
  CATEGORY_GOODS: {
    sends: GoodsSearch
    answers: Answer<{ category_title: string; page: { page_total: Amount }; goods_list: ListedGoods[] }>
  }
  GOODS_DETAIL: { sends: { goods_id: string }; answers: Answer<GoodsDetail> }
  SUBMIT_ORDER: { sends: GoodsOrderRequest; answers: Answer<{ paid?: boolean; order_id?: string }> }
  SHOP_ORDER_LIST: { sends: { page_number: number }; answers: Answer<{ orders: ListedGoodsOrder[] }> }
  SHOP_ORDER_DETAIL: { sends: { order_id: string }; answers: Answer<GoodsOrder> }
  SUBMIT_CANCEL_ORDER: { sends: { order_id: string; refund_method: '2' }; answers: Answer }
}

export const askMall = createAsk<MallCommands>({
  HOME_BANNER: { data: { data: [{}] } },
  BASE_DATA: { data: { banner: [{}], category: [{ recommend: [{}] }] } },
  CATEGORY_GOODS: { data: { page: {}, goods_list: [{}] } },
  GOODS_DETAIL: { data: { img_list: [] } },
  SUBMIT_ORDER: { data: {} },
  SHOP_ORDER_LIST: { data: { orders: [{ order_status: {}, goods: [{}], payment: { total: {} } }] } },
  SHOP_ORDER_DETAIL: {
    data: { order_status: {}, goods: [{}], order: {}, recipient: {}, payment: { total: {}, paid: {} } },
  },
})

export const changeMall = createChange<MallCommands>({
  SUBMIT_CANCEL_ORDER: {
    isDone: async ({ order_id }) => {
      const { order_status } = dataOf(await askMall('SHOP_ORDER_DETAIL', { order_id }))
      return goodsOrderStates[order_status.code]?.tab === 'cancelled'
    },
  },
})
