import { expect, it } from 'vitest'
import { reachSandbox } from '../../../sandbox/for-tests'
import { setSwitches } from '../../../sandbox/switches'
import { orderFault } from '@/booking/pay/order-fault'
import type { RentalOrder } from '../service'
import { rentalPay } from './pay'

const statusWith = (order: RentalOrder) => rentalPay.paymentStatus({ order_sn: '7', rmb_amount: 800, order })

it.each([
  ['unpaid', '0', null, false],
  ['unpaid', '0', '1,200.00', true],
  ['paid', '1', null, true],
])('an %s order (status %s, %s to pay) can be loaded for payment: %s', async (_, status, rmb_amount, loads) => {
  reachSandbox()
  setSwitches({
    ORDERPAYINFO: { answer: { succeed: 1, data: { order_sn: '7', rmb_amount } } },
    ORDERDETAIL: { answer: { succeed: 1, data: { order_sn: '7', status } } },
  })
  expect(orderFault(rentalPay, await rentalPay.load({ order_sn: '7' })) === undefined).toBe(loads)
})

it('takes an international order in a state of the Chinese channel for unpaid', () => {
  const order = { order_sn: '7', status: '3', create_time: '' }
  expect([order, { ...order, goods_info: { bid: '1', id: '2', clid: '3' } }].map(statusWith)).toEqual(['due', 'paid'])
})
