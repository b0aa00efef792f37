/*
 * Turns goods and categories into the records that the app receives, in the language of the given
 * say. The same card serves the search and the recommendations of a category, while a single item
 * has a fuller record of its own. Stock and sales are reckoned for each record, so an order or a
 * cancellation shows in the next answer. Points are sent as numbers, unlike money.
 */
import type { GoodsCategory, GoodsDetail, ListedGoods } from '@/mall/goods'
import type { MallSection } from '@/mall/service'
import { pictureAddress } from '../pictures/address'
import type { Say, Words } from '../words'
import type { Category } from './categories'
import { allGoods, limitOf, soldOf, stockOf, type Goods } from './goods'

/** The records that the service sends. Money is text with two decimals. */

export const money = (amount: number) => amount.toFixed(2)
export const pictureOf = ({ seed }: Goods) => pictureAddress(`goods-${seed}`)

export const cardOf = (goods: Goods, say: Say): ListedGoods => ({
  goods_id: String(goods.id),
  cover_image: pictureOf(goods),
  goods_title: say(goods.name),
  goods_points: goods.points,
  goods_price: money(goods.price),
  goods_reference_price: money(goods.worth),
})

/**
 * Keeps the order of allGoods, by id, and gives a new array, so the search can sort without
 * disturbing the list.
 */
export const goodsIn = ({ kinds }: Category) => allGoods.filter(({ kind }) => kinds.includes(kind))

/**
 * The total counts the sold-out goods too, but only goods in stock are recommended, the first six
 * by id at most.
 */
export const categoryOf = (category: Category, say: Say): GoodsCategory => {
  const goods = goodsIn(category)
  return {
    category_id: String(category.id),
    cover_image: pictureAddress(category.picture),
    category_title: say(category.title),
    category_small_title: say(category.subtitle),
    goods_total: goods.length,
    recommend: goods
      .filter(found => stockOf(found))
      .slice(0, 6)
      .map(found => cardOf(found, say)),
  }
}

/**
 * These hold for every item and follow the row about its limit, if it has one.
 */
const rules: Words[] = [
  [
    'Points and money come back if the order is cancelled before it is sent.',
    '发货前取消订单，积分和款项全额退回。',
    'Punkte und Geld kommen zurück, wenn Sie vor dem Versand stornieren.',
    '発送前にキャンセルすると、ポイントと代金が戻ります。',
    '발송 전에 취소하면 포인트와 금액이 돌아옵니다.',
  ],
  [
    'Delivery within China, in three to five days.',
    '中国境内配送，三至五天送达。',
    'Lieferung innerhalb Chinas in drei bis fünf Tagen.',
    '中国国内に3〜5日でお届けします。',
    '중국 내 3~5일 배송.',
  ],
]
const limited = (most: number): Words => [
  `${most} pieces in one order at most.`,
  `每单限购 ${most} 件。`,
  `Höchstens ${most} Stück je Bestellung.`,
  `1回のご注文は${most}点までです。`,
  `주문당 최대 ${most}개.`,
]

/** 2: needs an email address. 3: a value that the app doesn't know. */
const propertiesOf = ({ id }: Goods) => (id % 10 === 3 ? '2' : id % 10 === 7 ? '3' : '1')
/**
 * Sent as the category_area of items 24, 49, 74 and so on, every 25th; the others have 1.
 */
const uncounted = 147

export const detailOf = (goods: Goods, say: Say): GoodsDetail => {
  const most = limitOf(goods)
  // A limit of 0 means none and must not appear as a row of 0 pieces. Item 1, limited to 3, has
  // three rows; item 4 has two.
  const rows = [...(most ? [limited(most)] : []), ...rules]
  return {
    goods_name: say(goods.name),
    img_list: [pictureOf(goods), pictureAddress(`golf-sea-${goods.id}`), pictureAddress(`golf-forest-${goods.id}`)],
    cover_image: pictureOf(goods),
    goods_points: goods.points,
    goods_price: money(goods.price),
    goods_reference_price: money(goods.worth),
    category_area: goods.id % 25 === 24 ? uncounted : 1,
    stock_num: stockOf(goods),
    sold_num: soldOf(goods),
    postage: money(goods.postage),
    introduce: `<p>${say(goods.ware.description)}</p><ul><li>${say(goods.variant)}</li></ul>`,
    rule_description: `<ul>${rows.map(row => `<li>${say(row)}</li>`).join('')}</ul>`,
    exchange_limit: most,
    goods_properties: propertiesOf(goods),
  }
}

/**
 * The first section has the type APP and an empty address. The second leads to a page on the
 * sandbox's own host, so its full address is built with the host that the request named.
 */
export const sectionsIn = (say: Say, host: string): MallSection[] => [
  {
    cover_image: pictureAddress('mall-5'),
    title: say(['Points mall', '积分商城', 'Punkte-Shop', 'ポイントモール', '포인트 몰']),
    subtitle: say([
      'Every round pays for a little more',
      '每一场球都有回报',
      'Jede Runde zahlt ein wenig mit',
      'ラウンドするたび、うれしいごほうび',
      '라운드마다 쌓이는 작은 보상',
    ]),
    section_type: 'APP',
    section_url: '',
  },
  {
    cover_image: pictureAddress('food-5'),
    title: say(['Table and tea', '餐桌与茶', 'Tisch und Tee', '食卓とお茶', '식탁과 차']),
    subtitle: say([
      'From our partners, sent to your door',
      '合作伙伴直送到家',
      'Von unseren Partnern, bis vor die Tür',
      '提携店からご自宅へ',
      '제휴사에서 집 앞까지',
    ]),
    section_type: 'WEB',
    section_url: `http://${host}/policy/new-in-the-shop.html`,
  },
]
