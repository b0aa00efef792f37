import { beforeEach, expect, it, vi } from 'vitest'
import type { MemberFinance } from '@/service/finance'
import { arrivalsOf, purchasePay } from './purchase'

/** The entries of the balance's log, in CNY. */
let moved: number[]
vi.mock('@/service/finance', () => ({
  askMemberFinance: () => {
    const user_money = moved.reduce((sum, money) => sum + money, 100.5)
    return Promise.resolve({ succeed: '1', data: { user_money } as MemberFinance })
  },
}))
beforeEach(() => {
  moved = []
})

interface Wish {
  order_id: string
  sum: string
}
const rows = () => moved.map(money => ({ class_type: money > 0 ? '3' : '1', money: String(Math.abs(money)) }))
const topUp = purchasePay<Wish>(
  {
    due: ({ sum }) => sum,
    held: ({ user_money }) => String(user_money),
    adds: ({ sum }) => ({ to: 'balance', sum }),
    details: async ({ sum }) => ({ arrivals: arrivalsOf(sum, rows()) }),
  },
  () => Promise.resolve({ refused: { code: 'Code:2007' } }),
)
const paymentStatus = async (order_id: string, sum: string) =>
  topUp.paymentStatus((await topUp.load({ order_id, sum })).data)

it('finds a purchase paid once its sum has arrived, and ignores other money', async () => {
  expect([await paymentStatus('1', '500'), await paymentStatus('2', '1000'), await paymentStatus('3', '500')]).toEqual(
    Array(3).fill('due'),
  )
  moved = [1000]
  expect([await paymentStatus('1', '500'), await paymentStatus('2', '1000')]).toEqual(['due', 'paid'])
  // Spent at once: the log still shows that it arrived, once.
  moved = [1000, 500, -800]
  expect([await paymentStatus('1', '500'), await paymentStatus('3', '500')]).toEqual(['paid', 'due'])
  // Money that arrived before a purchase does not pay for it.
  expect(await paymentStatus('4', '500')).toBe('due')
})
