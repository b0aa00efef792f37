import { expect, it } from 'vitest'
import type { OrderMoney } from '../price/order-money'
import type { OrderPlan } from '../order-plan'
import { orderRequest, type OrderEntries } from './order-request'

it.each([
  ['a regular plan', {}, ['Lin Yue', '', '']],
  ['a plan in groups', { is_fee: 1 }, ['Lin Yue', 'LIN', 'YUE']],
  ['a plan with names in Latin letters only', { sync_platform_code: 'DEEMPLES' }, ['', 'LIN', 'YUE']],
])('%s gets only the names that its form shows', (_, plan, names) => {
  const entries = { linkMan: 'Lin Yue', firstPinyin: 'LIN', lastPinyin: 'YUE', playInfo: [] as object } as OrderEntries
  const money = { discounts: {}, extras: [] as object } as OrderMoney
  const [{ linkMan, pinyin }] = orderRequest(plan as OrderPlan, entries, money)
  expect([linkMan, ...pinyin]).toEqual(names)
})
