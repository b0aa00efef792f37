/*
 * Answers the app's requests to the mall, one function for each command. The functions look up a
 * category, an item or an order, refuse with a text in the caller's language if there is none, and
 * leave the shape of the answer to the records, the search and the order answers. Commands about
 * orders are wrapped in forMembers, which hands them the member.
 */
import type { GoodsOrder, MallCommands } from '@/mall/service'
import { cancelFor } from '../booking/cancelling'
import { orderOf, ordersOf } from '../booking/lifecycle'
import { reasons } from '../booking/words'
import { forMembers, refuse, type Answers } from '../commands'
import { pageOf } from '../paging'
import { pictureAddress } from '../pictures/address'
import { sayIn, type Words } from '../words'
import { categories } from './categories'
import { goodsOf } from './goods'
import type { GoodsBought } from './order/bought'
import { takeGoods } from './order/place-order'
import { listedOf } from './order/answers'
import { categoryOf, detailOf, sectionsIn } from './records'
import { searchGoods } from './search'

const unknown: Words = [
  'This item is no longer offered.',
  '该商品已下架。',
  'Dieser Artikel wird nicht mehr angeboten.',
]
const ordersPerPage = '10'

export const mall: Answers<MallCommands> = {
  HOME_BANNER: (_, { language, header }) => ({
    succeed: 1,
    data: { data: sectionsIn(sayIn(language), header.host ?? '') },
  }),
  BASE_DATA: (_, { language }) => ({
    succeed: 1,
    data: {
      banner: [1, 2, 4].map(seed => ({ image: pictureAddress(`mall-${seed}`) })),
      category: categories.map(category => categoryOf(category, sayIn(language))),
    },
  }),
  CATEGORY_GOODS: (asked, { language }) => {
    // The id is compared as text, the form in which it arrives; a number on one side would never
    // match strictly.
    const category = categories.find(({ id }) => String(id) === asked.category_id)
    return category
      ? { succeed: 1, data: searchGoods(asked, category, sayIn(language)) }
      : refuse(sayIn(language)(unknown))
  },
  GOODS_DETAIL: ({ goods_id }, { language }) => {
    const goods = goodsOf(goods_id)
    return goods ? { succeed: 1, data: detailOf(goods, sayIn(language)) } : refuse(sayIn(language)(unknown))
  },
  SUBMIT_ORDER: forMembers(takeGoods),
  SHOP_ORDER_LIST: forMembers(({ page_number }, member, { language }) => {
    // Filtered before paging, so that a page holds up to ten orders of the mall, whatever else the
    // member has booked.
    const bought = ordersOf(member).filter((order): order is GoodsBought => order.vertical === 'mall')
    const orders = pageOf(bought, page_number, ordersPerPage).map(order => listedOf(order, sayIn(language)))
    return { succeed: 1, data: { orders } }
  }),
  SHOP_ORDER_DETAIL: forMembers(({ order_id }, member, { language }) => {
    const order = orderOf(member, order_id)
    const say = sayIn(language)
    // An order of another vertical is refused like a missing one, since its record would not have
    // the shape of a GoodsOrder.
    if (order?.vertical !== 'mall') return refuse(say(reasons.noOrder))
    return { succeed: 1, data: order.answers.record!(order, say) as GoodsOrder }
  }),
  SUBMIT_CANCEL_ORDER: forMembers(({ order_id }, member, caller) =>
    cancelFor({ order_id, cancel_remark: '' }, member, caller),
  ),
}
