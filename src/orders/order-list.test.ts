// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { useOrderList } from './order-list'
import { orderTypes } from './order-types'

/**
 * Nothing empties this array and both tests add to it, so the first test's indexes from 0 hold
 * only while it runs first.
 */
const asked: { code: string; page: number; answer: (rows: object[]) => Promise<unknown> }[] = []
vi.mock('./fetch-orders', () => ({
  hasOrders: () => true,
  fetchOrders: (code: string, page: number) =>
    new Promise(resolve => {
      const answer = (rows: object[]) => {
        resolve({ rows, more: true })
        // The timer fires after pending promise callbacks, so the list has taken in the rows once
        // this is awaited.
        return new Promise(done => setTimeout(done))
      }
      asked.push({ code, page, answer })
    }),
}))

it('loads every page of the new type even if a response for the previous type arrives late', async () => {
  const { list, chooseType, reload } = useOrderList()
  const golf = orderTypes.find(({ code }) => code !== 'ALL')!
  const order = { order_types: golf.code, status: '3' }
  void reload()
  await asked[0]!.answer([order])
  void list.next()
  chooseType(golf)
  await asked[2]!.answer([order])
  // This late page 2 of ALL must leave the count of loaded pages at 1, or the next request would
  // ask for page 3.
  await asked[1]!.answer([order])
  void list.next()
  expect(asked.map(({ code, page }) => [code, page])).toEqual([
    ['ALL', 1],
    ['ALL', 2],
    [golf.code, 1],
    [golf.code, 2],
  ])
})

it('keeps the chosen type of orders if the selected list has them', () => {
  const { type, chooseType, chooseList } = useOrderList()
  const shownFor = (list: 'rentals' | 'others') => {
    chooseList(list)
    return type.value.code
  }
  chooseType(orderTypes[1]!)
  // The calls run left to right on shared state: the type is kept, switched to rentals, kept
  // again, then reset to ALL.
  expect([shownFor('others'), shownFor('rentals'), shownFor('rentals'), shownFor('others')]).toEqual([
    orderTypes[1]!.code,
    'CARRENTAL_ORDER',
    'CARRENTAL_ORDER',
    'ALL',
  ])
})
