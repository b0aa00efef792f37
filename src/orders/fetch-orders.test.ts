import { expect, it, vi } from 'vitest'
import { askOrders } from '@/booking/order/service'
import { fetchOrders } from './fetch-orders'

vi.mock('@/booking/order/service')

it('gives a deadline only to orders with time left, as the list reloads whenever one ends', async () => {
  const list = ['0', 0, '900'].map(remaining_time => ({ order_types: 'HOTEL_ORDER', remaining_time }))
  vi.mocked(askOrders).mockResolvedValue({ succeed: 1, data: { list } } as never)
  const page = await fetchOrders('HOTEL_ORDER', 1)
  expect('rows' in page && page.rows.map(row => 'ends' in row)).toEqual([false, false, true])
})
