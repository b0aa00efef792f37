import { payUntilOf } from '@/booking/order/order-frame'
import { askOrders } from '@/booking/order/service'
import type { StateTab } from '@/booking/order/order-state'
import { serviceNow } from '@/service/clock'
import { reasonOf, succeeded } from '@/service/requests'
import { isSignedIn } from '@/service/session'
import type { ListPage } from '@/ui/list/paged-list'
import { guestLookup } from '@/service/guest-lookup'
import { verticalOf, type ListedOrder, type OrderCode, type OrderRow } from './listed-orders'

/** Whose orders are shown: 'member', the phone number that a guest has verified, or an empty text. */
export const ordersOwner = () => (isSignedIn() ? 'member' : (guestLookup.get() || { phoneNumber: '' }).phoneNumber)
export const hasOrders = () => ordersOwner() !== ''

const guest = () => {
  const lookup = !isSignedIn() && guestLookup.get()
  return lookup ? { tel: lookup.phoneNumber, verify_code: lookup.sms_code } : {}
}

/** Replaces the remaining seconds, which go stale, with a deadline. */
const withDeadline = (row: OrderRow): OrderRow =>
  'remaining_time' in row ? { ...row, ends: payUntilOf({ ...row, answered: serviceNow() }) } : row

/** One page of a list. Only an empty page is the last: the service may leave orders out of a page. */
export const fetchOrders = async (
  code: OrderCode | 'ALL',
  page: number,
  tab?: StateTab,
): Promise<ListPage<ListedOrder>> => {
  const vertical = verticalOf({ order_types: code })
  if (vertical?.fetch) return vertical.fetch(page, tab)
  const answer = await askOrders('GET_ORDER_LISTS', { page, rows: 20, order_types: code, ...guest() })
  if (!succeeded(answer)) return { refused: reasonOf(answer) }
  const rows = answer.data.list as OrderRow[]
  return { rows: rows.map(withDeadline), more: rows.length > 0 }
}
