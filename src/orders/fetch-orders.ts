import { languageCode } from '@/locales/languages'
import { succeeded, type Answer } from '@/service/requests'
import { isSignedIn } from '@/service/session'
import type { ListPage } from '@/ui/list/paged-list'
import { guestLookup } from './guest-lookup'
import type { StateTab } from '@/booking/order/order-state'
import type { OrderType } from './order-types'
import type { ListedOrder, OrderRow, RentalRow } from './rows'
import { askOrders } from './service'

const pageSize = 20
const rentalPageSize = 5
export const pageSizeOf = ({ code }: OrderType) => (code === 'CARRENTAL_ORDER' ? rentalPageSize : pageSize)

/** Members, and guests who have proved their number. */
export const hasOrders = () => isSignedIn() || guestLookup.get() !== ''

const guest = () => {
  const lookup = !isSignedIn() && guestLookup.get()
  return lookup ? { tel: lookup.phoneNumber, verify_code: lookup.sms_code } : {}
}

/** The seconds that are left mean nothing later on; the moment does. */
const withMoment = (row: OrderRow): ListedOrder =>
  'remaining_time' in row && row.remaining_time ? { ...row, ends: Date.now() + row.remaining_time * 1000 } : row
const asRental = (row: RentalRow): ListedOrder => ({ ...row, order_types: 'CARRENTAL_ORDER' })

const pageOf = <Row>(
  { data, ...answer }: Answer<{ list: Row[] }>,
  size: number,
  prepare: (row: Row) => ListedOrder,
): ListPage<ListedOrder> =>
  succeeded(answer)
    ? { rows: data.list.map(prepare), more: data.list.length === size }
    : { refused: answer.reason ?? '' }

const rentalStatus = { unpaid: '0', ahead: '1', cancelled: '2' } as const

/** One page of a list. Only rented cars are asked for by their state: people who read simplified Chinese rent them from another channel. */
export const fetchOrders = async ({ code }: OrderType, page: number, tab?: StateTab) => {
  if (code !== 'CARRENTAL_ORDER')
    return pageOf(
      await askOrders('GET_ORDER_LISTS', { page, rows: pageSize, order_types: code, ...guest() }),
      pageSize,
      withMoment,
    )
  const channel = languageCode() === '1' ? 'ZUCHEORDERLIST' : 'ORDERLIST'
  return pageOf(
    await askOrders(channel, { page, limit: rentalPageSize, status: tab ? rentalStatus[tab] : '-1' }),
    rentalPageSize,
    asRental,
  )
}
