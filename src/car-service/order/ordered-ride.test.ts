import { expect, it } from 'vitest'
import type { CarOrder } from '../service'
import { sumsOf } from './ordered-ride'

const discounts = { coupon_amount: '100', point_amount: 20 }

it.each([
  ['unpaid', { order_status: 1, due_amount: '1,200.50' }, ['1,200.50', '1,200.50']],
  ['partly paid', { order_status: 1, due_amount: 700, ...discounts }, ['1,200.50', '100', 20, 380.5, 700]],
  ['unpaid, without the sum due', { order_status: 1 }, ['1,200.50']],
  ['paid', { order_status: 2, due_amount: 0, ...discounts }, ['1,200.50', '100', 20]],
])('lists the amounts of an order that is %s', (_, order, amounts) => {
  const lines = sumsOf({ total_amount: '1,200.50', ...order } as CarOrder)
  expect(lines.map(({ money }) => money?.amount)).toEqual(amounts)
})
