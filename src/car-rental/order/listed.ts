import type { ListedOrders, TripRow } from '@/booking/order/listed'
import type { StateTab } from '@/booking/order/order-state'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { languageCode } from '@/locales/languages'
import { openPage } from '@/phone/pages'
import { noAnswer } from '@/service/requests'
import { pageOf, type ListPage } from '@/ui/list/paged-list'
import { carRentalPages } from '../pages'
import { askCarRental, type RentalOrder } from '../service'
import picture from './card.webp'
import { rentalGist } from './gist'
import { stateOf } from './states'

/** The service sends rentals without an order type, so the app adds one. */
export type RentalRow = RentalOrder & { order_types: 'CARRENTAL_ORDER' }

/** The itinerary has no details of rentals, not even their `order_sn`. */
export type RentalTrip = TripRow<'CARRENTAL_ORDER'>

/** Orders open in the channel they were placed in. */
const pagesOf = ({ goods_info }: RentalRow) =>
  goods_info
    ? { order: carRentalPages.orderDetailChina, pay: checkoutPages.rentalPayChina }
    : { order: carRentalPages.orderDetail, pay: checkoutPages.rentalPay }

const statusOf = { unpaid: '0', ahead: '1', cancelled: '2' } as const

const fetchFrom = async (
  list: 'ORDERLIST' | 'ZUCHEORDERLIST',
  page: number,
  tab?: StateTab,
): Promise<ListPage<RentalRow>> =>
  pageOf(
    await askCarRental(list, { page, limit: 5, status: tab ? statusOf[tab] : '-1' }),
    ({ data }) => data.list.map((order): RentalRow => ({ ...order, order_types: 'CARRENTAL_ORDER' })),
    ({ data }) => data.list.length > 0,
  )

export const rentalOrders: ListedOrders<RentalRow, RentalTrip> = {
  name: 'carRentalCar',
  ahead: 'toTravel',
  stateOf: order => stateOf(order) ?? {},
  cardOf: order => ({
    ...rentalGist(order),
    orderedAt: order.create_time,
    price: { code: order.currency || 'CNY', amount: order.total_price ?? order.total_amount ?? '' },
  }),
  tripOf: () => ({ picture, title: $t('carRentalCar'), facts: [] }),
  /** Users who have switched languages may have orders in both channels. Those of the current one come first. */
  fetch: async (page, tab) => {
    const [own, other] =
      languageCode() === '1' ? (['ZUCHEORDERLIST', 'ORDERLIST'] as const) : (['ORDERLIST', 'ZUCHEORDERLIST'] as const)
    const [first, more] = await Promise.all([fetchFrom(own, page, tab), fetchFrom(other, page, tab).catch(noAnswer)])
    if ('refused' in first || !more || 'refused' in more) return first
    return { rows: [...first.rows, ...more.rows], more: first.more || more.more }
  },
  open: order => 'order_sn' in order && openPage(pagesOf(order).order, { order_sn: order.order_sn }),
  actions: {
    pay: order => openPage(pagesOf(order).pay, { order_sn: order.order_sn }),
    cancel: ({ order_sn }) => openPage(carRentalPages.cancelReason, { order_sn }),
  },
}
