import { expect, it } from 'vitest'
import { reachSandbox } from '../../../sandbox/for-tests'
import { setSwitch } from '../../../sandbox/switches'
import { askCarRental } from '../service'
import { sumsOf } from './ordered-car'
import { stateOf } from './states'

it('shows the price of a Chinese order that lacks its car', async () => {
  reachSandbox()
  setSwitch('ZUCHEORDERDETAIL', { answer: { succeed: 1, data: { order_sn: '7', status: 0, online_pay_amount: 860 } } })
  const { data } = await askCarRental('ZUCHEORDERDETAIL', { order_sn: '7' })
  expect(sumsOf(data).map(({ money }) => money)).toEqual([{ code: 'CNY', amount: 860 }])
})

it('leaves out sums and states that an international order lacks', () => {
  const order = { order_sn: '7', status: '3', create_time: '', currency: 'USD', total_price: '1,200.00' }
  expect([sumsOf(order).map(({ money }) => money), stateOf(order)]).toEqual([
    [{ code: 'USD', amount: '1,200.00' }],
    undefined,
  ])
})
