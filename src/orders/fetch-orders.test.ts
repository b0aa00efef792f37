/*
 * Checks the deadlines that `fetchOrders` puts on hotel rows, with the service's answer mocked.
 */
import { expect, it, vi } from 'vitest'
import { askOrders } from '@/booking/order/service'
import { fetchOrders } from './fetch-orders'

vi.mock('@/booking/order/service')

it('turns the seconds left to pay into a deadline, which is long past once the time is over', async () => {
  // The comma in '5,700' must not break the number: 5700 seconds are 95 minutes. Null gives no
  // deadline at all.
  const list = ['0', 0, '5,700', null].map(remaining_time => ({ order_types: 'HOTEL_ORDER', remaining_time }))
  vi.mocked(askOrders).mockResolvedValue({ succeed: 1, data: { list } } as never)
  const page = await fetchOrders('HOTEL_ORDER', 1)
  const minutes = 'rows' in page && page.rows.map(row => 'ends' in row && row.ends && (row.ends - Date.now()) / 60_000)
  expect(minutes).toEqual([expect.closeTo(-1, 0), expect.closeTo(-1, 0), expect.closeTo(95, 0), undefined])
})
