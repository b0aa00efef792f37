// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { useOrderList } from './order-list'
import { orderTypes } from './order-types'

const asked: { code: string; page: number; answer: (rows: object[]) => Promise<unknown> }[] = []
vi.mock('./fetch-orders', () => ({
  hasOrders: () => true,
  fetchOrders: (code: string, page: number) =>
    new Promise(resolve => {
      const answer = (rows: object[]) => {
        resolve({ rows, more: true })
        return new Promise(done => setTimeout(done))
      }
      asked.push({ code, page, answer })
    }),
}))

it('misses no page of another type when an answer of the former one comes late', async () => {
  const { list, chooseType, forget } = useOrderList()
  const golf = orderTypes.find(({ code }) => code !== 'ALL')!
  const order = { order_types: golf.code, status: '3' }
  void forget()
  await asked[0]!.answer([order])
  void list.next()
  chooseType(golf)
  await asked[2]!.answer([order])
  await asked[1]!.answer([order])
  void list.next()
  expect(asked.map(({ code, page }) => [code, page])).toEqual([
    ['ALL', 1],
    ['ALL', 2],
    [golf.code, 1],
    [golf.code, 2],
  ])
})
