import { expect, it } from 'vitest'
import { reachSandbox } from '../../../sandbox/for-tests'
import { setSwitch } from '../../../sandbox/switches'
import { askCarRental } from '../service'
import { sumsOf } from './ordered-car'

it('tells what an order of the Chinese channel costs, also without its car', async () => {
  reachSandbox()
  setSwitch('ZUCHEORDERDETAIL', { answer: { succeed: 1, data: { order_sn: '7', status: 0, online_pay_amount: 860 } } })
  const { data } = await askCarRental('ZUCHEORDERDETAIL', { order_sn: '7' })
  expect(sumsOf(data).map(({ money }) => money)).toEqual([{ code: 'CNY', amount: 860 }])
})
