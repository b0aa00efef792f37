import { beforeEach, expect, it, vi } from 'vitest'
import type { MemberFinance } from '@/service/finance'
import { arrivalsOf, purchasePay } from './purchase'

/** The entries of the balance's log, in CNY. */
let moved: number[]
/** The member's plan, empty without one. */
let plan: string
vi.mock('@/service/finance', () => ({
  askMemberFinance: () => {
    const user_money = moved.reduce((sum, money) => sum + money, 100.5)
    return Promise.resolve({
      succeed: '1',
      data: { user_money, qlm_entitlement_card: { plan_id: plan } } as unknown as MemberFinance,
    })
  },
}))
beforeEach(() => {
  moved = []
  plan = ''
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

it('finds a plan paid once the member has another one, and another open one not yet', async () => {
  const { load } = purchasePay(
    {
      due: () => 300,
      held: ({ qlm_entitlement_card }) => String(qlm_entitlement_card.plan_id),
      adds: () => ({ to: 'plan' }),
      details: async () => ({}),
    },
    () => Promise.resolve({ refused: {} }),
  )
  const isPaid = async (order_id: string) => (await load({ order_id })).data.paid
  expect([await isPaid('5'), await isPaid('6')]).toEqual([false, false])
  plan = 'Gold'
  expect([await isPaid('5'), await isPaid('6')]).toEqual([true, false])
  // The plan has ended.
  plan = ''
  expect(await isPaid('6')).toBe(false)
})
