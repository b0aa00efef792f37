import { beforeEach, expect, it, vi } from 'vitest'
import type { MemberFinance } from '@/service/finance'
import { purchasePay } from './purchase'

let balance: number | string
vi.mock('@/service/finance', () => ({
  askMemberFinance: () => Promise.resolve({ succeed: '1', data: { user_money: balance } as MemberFinance }),
}))
beforeEach(() => {
  balance = '100.50'
})

const topUp = purchasePay<{ order_id: string; sum: string }>(
  {
    due: ({ sum }) => sum,
    held: ({ user_money }) => String(user_money),
    adds: ({ sum }) => ({ to: 'balance', sum }),
  },
  () => Promise.resolve({ refused: { code: 'Code:2007' } }),
)
const standing = async (order_id: string, sum: string) => topUp.standing((await topUp.load({ order_id, sum })).data)

it('finds a purchase paid by what it has brought, and takes no other money for it', async () => {
  expect([await standing('1', '500'), await standing('2', '1000')]).toEqual(['due', 'due'])
  balance = 1100.5
  expect([await standing('2', '1000'), await standing('1', '500')]).toEqual(['paid', 'due'])
  balance = '1600.50'
  expect(await standing('1', '500')).toBe('paid')
  // What is there already when the next one begins is none of it.
  expect(await standing('3', '500')).toBe('due')
})
