/*
 * Checks and places an order of goods. A request is first matched with an item, then tested for
 * stock, quantity, recipient and points. Only then is the order kept, the points spent and, if no
 * money is due, the order accepted. The checks have to come first, as nothing here undoes a kept
 * order. Samples enter through keepBought and so meet neither the checks nor the charge.
 */
import type { GoodsOrderRequest } from '@/mall/service'
import { addDays, today } from '@/service/days'
import { hundredths } from '@/service/money'
import { accept } from '../../booking/lifecycle'
import { keepOrder, type Stage } from '../../booking/order'
import { spend } from '../../booking/wallets'
import { reasons } from '../../booking/words'
import { refuse, type Arrived, type Caller } from '../../commands'
import type { Member } from '../../members'
import { sayIn, type Words } from '../../words'
import { goodsOf, limitOf, stockOf, type Goods } from '../goods'
import type { GoodsBought } from './bought'
import { goodsOrderAnswers } from './answers'

/** The total in hundredths of CNY. */
const priceOf = ({ price, postage }: Goods, count: number) => hundredths(price) * count + hundredths(postage)

const day = 24 * 3600_000

/** The parcel is sent on the third day. The order can be cancelled until the day before. */
export const keepBought = (
  member: Member,
  wish: Pick<GoodsBought, 'goods' | 'count' | 'recipient' | 'remark'>,
  { made = Date.now(), ...more }: { made?: number; stage?: Stage } = {},
) => {
  // Added up in hundredths to avoid fractions: two of item 4 are 2 × 3910 + 1000 = 8820, so 88.2
  // CNY.
  const sum = priceOf(wish.goods, wish.count) / 100
  // Rounded up, as the clock may have moved on since made was set: a millisecond ago is still
  // today, where rounding down would give yesterday. 900 hours ago, or 37.5 days, gives 37 days
  // back.
  const bought = addDays(today(), Math.ceil((made - Date.now()) / day))
  return keepOrder<GoodsBought>({
    member,
    vertical: 'mall',
    made,
    payUntil: made + 3 * day,
    begins: addDays(bought, 3).getTime(),
    ends: addDays(bought, 8).getTime(),
    currency: 'CNY',
    total: sum,
    price: sum,
    cancelTerms: 'FREE_CANCEL',
    spent: { points: wish.goods.points * wish.count },
    earns: 0,
    answers: goodsOrderAnswers,
    ...wish,
    ...more,
  })
}

const fewLeft = (left: number): Words => [
  `Only ${left} of these are left.`,
  `该商品仅剩 ${left} 件。`,
  `Davon sind nur noch ${left} da.`,
  `残り${left}点です。`,
  `${left}개만 남아 있습니다.`,
]
const soldOut: Words = [
  'This item is sold out.',
  '商品已售罄。',
  'Dieser Artikel ist ausverkauft.',
  '売り切れです。',
  '품절된 상품입니다.',
  'สินค้าหมดแล้ว',
  'Cet article est épuisé.',
  'Este artículo está agotado.',
  'Varan är slutsåld.',
  'Dit artikel is uitverkocht.',
  'Sản phẩm này đã hết.',
  'Barang ini habis dijual.',
  'Barang ini sudah habis.',
]
const wrongCount: Words = ['Please check the quantity.', '请核对数量。', 'Bitte prüfen Sie die Anzahl.']
const noAddress: Words = [
  'Please check where it is to be sent.',
  '请核对收件地址。',
  'Bitte prüfen Sie die Lieferadresse.',
]

const faultOf = (
  goods: Goods,
  count: number,
  { name, phone, region, address }: GoodsOrderRequest['recipient'],
  { finance }: Member,
) => {
  const left = stockOf(goods)
  if (!left) return soldOut
  // A limit of 0 means none, and 100 is then the most. Text that is no number has become NaN and
  // fails the first test.
  if (!Number.isInteger(count) || count < 1 || count > (limitOf(goods) || 100)) return wrongCount
  if (count > left) return fewLeft(left)
  if (!name.trim() || !/^\d{7,}$/.test(phone)) return reasons.contact
  // Three parts joined by hyphens, the first not beginning with the placeholder for nothing
  // chosen.
  if (!/^(?!请选择)[^-]+-[^-]+-[^-]+$/.test(region) || !address.trim()) return noAddress
  if (goods.points * count > finance.total_points) return reasons.points
}

/** Places an order if it is valid. The points are charged at once, the money later. */
export const takeGoods = (request: Arrived<GoodsOrderRequest>, member: Member, { language }: Caller) => {
  const say = sayIn(language)
  const [{ id, quantity }] = request.goods
  const goods = goodsOf(id)
  if (!goods) return refuse(say(soldOut))
  const count = Number(quantity)
  const fault = faultOf(goods, count, request.recipient, member)
  if (fault) return refuse(say(fault))
  const order = keepBought(member, { goods, count, recipient: request.recipient, remark: request.remark })
  spend(member, order.spent)
  // Without price and postage nothing is left to pay: the order is accepted with no payments, and
  // the app is told that it is paid.
  if (!order.price) accept(order, [])
  return { succeed: 1, data: { paid: !order.price, order_id: order.id } }
}
