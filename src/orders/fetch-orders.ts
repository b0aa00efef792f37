import { askOrders } from '@/booking/order/service'
import type { StateTab } from '@/booking/order/order-state'
import { serviceNow } from '@/service/clock'
import { succeeded } from '@/service/requests'
import { isSignedIn } from '@/service/session'
import type { ListPage } from '@/ui/list/paged-list'
import { guestLookup } from '@/service/guest-lookup'
import { verticalOf, type ListedOrder, type OrderCode, type OrderRow } from './listed-orders'

/** Whose orders these are: the member's, or those of the number that a guest has proved. */
export const ordersAsker = () => (isSignedIn() ? 'member' : (guestLookup.get() || { phoneNumber: '' }).phoneNumber)
export const hasOrders = () => ordersAsker() !== ''

const guest = () => {
  const lookup = !isSignedIn() && guestLookup.get()
  return lookup ? { tel: lookup.phoneNumber, verify_code: lookup.sms_code } : {}
}

/** The seconds that are left mean nothing later on; the moment does. */
const withMoment = (row: OrderRow): OrderRow =>
  'remaining_time' in row && row.remaining_time ? { ...row, ends: serviceNow() + row.remaining_time * 1000 } : row

/** One page of a list. It ends where a page comes empty: the service may leave orders out of a page. */
export const fetchOrders = async (
  code: OrderCode | 'ALL',
  page: number,
  tab?: StateTab,
): Promise<ListPage<ListedOrder>> => {
  const vertical = verticalOf({ order_types: code })
  if (vertical?.fetch) return vertical.fetch(page, tab)
  const answer = await askOrders('GET_ORDER_LISTS', { page, rows: 20, order_types: code, ...guest() })
  if (!succeeded(answer)) return { refused: answer.reason ?? '' }
  const rows = answer.data.list as OrderRow[]
  return { rows: rows.map(withMoment), more: rows.length > 0 }
}
