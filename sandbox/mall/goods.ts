/*
 * Builds the 150 goods once, when the module loads, by arithmetic on their ids and the lists of
 * wares. The goods themselves don't change afterwards. Stock and sales are not kept anywhere: they
 * are reckoned at each call from the id and the orders there are.
 */
import { allOrders } from '../booking/order'
import { goodsShown, type GoodsKind } from '../pictures/index.mjs'
import type { Words } from '../words'
import type { GoodsBought } from './order/bought'
import { wares, type Ware } from './wares'

/** The goods of the mall, generated from their ids. */

export interface Goods {
  id: number
  kind: GoodsKind
  ware: Ware
  name: Words
  variant: Words
  /** The seed of its picture. */
  seed: number
  /** The price elsewhere, in CNY. */
  worth: number
  /** For one piece. */
  points: number
  price: number
  postage: number
}

const kinds = Object.keys(wares) as GoodsKind[]
const count = 150
/** The separator between the model and its variant, by language. */
const commas = [', ', '，', ', ', '、', ', ']

const paymentOf = (worth: number, id: number) => {
  // Six points for a yuan, rounded up to the next 50: 128 makes 768, so 800 points.
  const inPoints = (yuan: number) => Math.ceil((yuan * 6) / 50) * 50
  if (id % 3 === 0) return { points: inPoints(worth), price: 0 }
  // Half the worth in points and four tenths in money, less 0.1: a worth of 98 makes 300 points
  // and 39.1 CNY.
  if (id % 3 === 1) return { points: inPoints(worth / 2), price: Math.round(worth * 4) / 10 - 0.1 }
  return { points: 0, price: Math.round(worth * 0.7) }
}

/**
 * Tries the seeds upwards until enough of them show this kind. Every kind must turn up often
 * enough, or the loop does not end.
 */
const seedsOf = (kind: GoodsKind, many: number) => {
  const seeds: number[] = []
  for (let seed = 1; seeds.length < many; seed++) if (goodsShown(seed) === kind) seeds.push(seed)
  return seeds
}

const ofKind = (kind: GoodsKind, place: number) => {
  // Shares the count among the seven kinds: the first three get 22 goods each, the other four 21.
  const many = Math.ceil((count - place) / kinds.length)
  const ware = wares[kind]
  return seedsOf(kind, many).map((seed, nth): Goods => {
    const [id, model, variant] = [
      nth * kinds.length + place + 1,
      ware.models[nth % 5]!,
      ware.variants[Math.floor(nth / 5)]!,
    ]
    const worth = Math.round(ware.from * (1 + (nth % 5) * 0.15 + Math.floor(nth / 5) * 0.1))
    const postage = ware.heavy ? 18 : worth < 150 ? 10 : 0
    const name = model.map((text, language) => text + commas[language]! + variant[language]!) as unknown as Words
    return { id, kind, ware, name, variant, seed, worth, postage, ...paymentOf(worth, id) }
  })
}

export const allGoods = kinds.flatMap(ofKind).sort((one, other) => one.id - other.id)
export const goodsOf = (id: string | number) => allGoods.find(goods => goods.id === Number(id))

/** The maximum per order; 0 for no limit. */
export const limitOf = ({ id }: Goods) => [0, 3, 5, 0][id % 4]!

/**
 * The stage is read at each call, so a cancellation gives the pieces back without a further step.
 */
const boughtOf = ({ id }: Goods) =>
  allOrders()
    .filter((order): order is GoodsBought => order.vertical === 'mall' && (order as GoodsBought).goods.id === id)
    .filter(({ stage }) => stage !== 'cancelled' && stage !== 'refundable')
    .reduce((sum, { count }) => sum + count, 0)

/** Ordered goods leave the stock until the order is cancelled. */
export const stockOf = (goods: Goods) => Math.max(0, ((goods.id * 7) % 40) - boughtOf(goods))
export const soldOf = (goods: Goods) => 20 + ((goods.id * 37) % 600) + boughtOf(goods)
