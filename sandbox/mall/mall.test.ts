/*
 * Drives the app's own service, order form and cancellation against the sandbox and compares their
 * answers with the sandbox's state. Where points, money or stock matter, a test reads them first
 * and checks the difference, so it does not depend on the exact amounts that the first member
 * starts with. Each test begins with a reset sandbox.
 */
import { beforeEach, expect, it } from 'vitest'
import { askMall } from '@/mall/service'
import { goodsCancellation } from '@/mall/order/cancel'
import { goodsForm } from '@/mall/order-form/goods-form'
import { accept, orderByNumber } from '../booking/lifecycle'
import { reachSandbox } from '../for-tests'
import { members } from '../members'
import { resetSandbox } from '../reset'
import { setSwitch } from '../switches'
import { allGoods, stockOf, type Goods } from './goods'
import { goodsForBoth, goodsForPoints, goodsWish, recipient } from './for-tests'

beforeEach(() => {
  resetSandbox()
  reachSandbox()
})

/**
 * A function, so that each read sees the finance as it is at that moment.
 */
const finance = () => members[0]!.finance
/**
 * Orders through the form as the app does, then fetches the sandbox's own order for its stage,
 * price and spent points.
 */
const buy = async (goods: Goods, count: number) => {
  const made = await goodsForm.make(goodsWish({ count }, goods))
  return orderByNumber((made as { id: string }).id)!
}
const codeOf = async ({ id }: { id: string }) =>
  (await askMall('SHOP_ORDER_DETAIL', { order_id: id })).data.order_status.code

it('has 150 goods, each with a name of its own, for points, for money and for both', () => {
  expect(new Set(allGoods.map(({ name }) => name[0])).size).toBe(150)
  const kinds = allGoods.map(({ points, price }) => `${!!points} ${!!price}`)
  expect(new Set(kinds)).toEqual(new Set(['true false', 'true true', 'false true']))
})

it('takes points and stock with the order, and gives them back when it is cancelled unpaid', async () => {
  const goods = goodsForBoth()
  const [points, stock] = [finance().total_points, stockOf(goods)]
  const order = await buy(goods, 2)
  expect([finance().total_points, stockOf(goods)]).toEqual([points - 2 * goods.points, stock - 2])
  const { payment } = (await askMall('SHOP_ORDER_DETAIL', { order_id: order.id })).data
  // For item 4 that is 2 × 39.1 + 10, so 88.2 CNY. Such fractions are not exact in binary, hence
  // close and not equal.
  expect(Number(payment.due_amount)).toBeCloseTo(2 * goods.price + goods.postage)
  const { loadRefund, cancel, askForRefund } = goodsCancellation(order.id, 1)
  await cancel('')
  // Cancelling frees the stock at once, but the points are still due: the code is 4 until the
  // refund is asked for, and then 5.
  expect([await loadRefund(), stockOf(goods), await codeOf(order)]).toMatchObject([
    { points: 2 * goods.points },
    stock,
    '4',
  ])
  await askForRefund()
  expect([await loadRefund(), finance().total_points, await codeOf(order)]).toMatchObject([{ points: 0 }, points, '5'])
})

it('finds a lost order even if its goods have another name in the list', async () => {
  const wish = goodsWish()
  const made = await goodsForm.make(wish)
  const answer = await askMall('SHOP_ORDER_LIST', { page_number: 1 })
  // Without the real titles in the list, the order has to be found by something else.
  for (const { goods } of answer.data.orders) goods[0]!.title = 'Parcel'
  setSwitch('SHOP_ORDER_LIST', { answer, times: 1 })
  expect(made).toMatchObject({ id: await goodsForm.find(goodsForm.whatOf(wish), () => true) })
})

it('offers the refund of a paid order until it is requested, even if only points are due', async () => {
  const [points, money] = [finance().total_points, finance().user_money]
  const paid = await buy(goodsForBoth(), 1)
  accept(paid, [{ from: 'balance', yuan: paid.price * 100 }])
  const redeemed = await buy(goodsForPoints(), 1)
  // With neither price nor postage nothing is left to pay, so placing the order has already
  // accepted it.
  expect(redeemed.stage).toBe('received')
  for (const order of [paid, redeemed]) {
    const cancellation = goodsCancellation(order.id, 2)
    expect(await cancellation.loadRefund()).toMatchObject({ back: order.price, points: order.spent.points })
    await cancellation.cancel('')
    expect(await codeOf(order)).toBe('4')
    await cancellation.askForRefund({ back: order.price })
    expect(await codeOf(order)).toBe('5')
  }
  expect([finance().total_points, finance().user_money]).toEqual([points, money])
})

it('does not take the refund of points for requested when the request was lost', async () => {
  const { loadRefund, cancel, askForRefund } = goodsCancellation((await buy(goodsForPoints(), 1)).id, 2)
  const refund = await loadRefund()
  await cancel('')
  // The request is dropped once. Although no money is due, the result must stay undefined and not
  // pass for a refund.
  setSwitch('SUBMIT_REFUND_ORDER', { drop: true, times: 1 })
  expect(await askForRefund(refund)).toBeUndefined()
})

it.each([
  ['more than the stock', { count: 99 }],
  ['too few points', { goods_id: String(allGoods.find(({ points }) => points > 14_000)!.id), count: 1 }],
  ['no region', { recipient: { ...recipient, region: '请选择-请选择-请选择' } }],
  ['no recipient', { recipient: { ...recipient, name: ' ' } }],
])('refuses an order with %s', async (_, more) => {
  expect(await goodsForm.make(goodsWish(more))).toMatchObject({ refused: { reason: expect.stringMatching(/\w/) } })
})
