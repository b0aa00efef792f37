import { expect, it } from 'vitest'
import { reachSandbox } from '../../../sandbox/for-tests'
import { setSwitches } from '../../../sandbox/switches'
import { orderFault } from '@/booking/pay/order-fault'
import { rentalPay } from './pay'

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
