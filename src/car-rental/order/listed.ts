import type { ListedOrders } from '@/booking/order/listed'
import { checkoutPages } from '@/checkout/pages'
import { languageCode } from '@/locales/languages'
import { openPage } from '@/phone/pages'
import { succeeded } from '@/service/requests'
import { carRentalPages } from '../pages'
import { askCarRental, type RentalOrder } from '../service'
import { rentalGist } from './gist'
import { rentalOrderStates } from './states'

/** The list of rented cars has no types: they get one like that of the others. */
export type RentalRow = RentalOrder & { order_types: 'CARRENTAL_ORDER' }

/** Cars are rented from another channel by people who read simplified Chinese. */
const channel = () =>
  languageCode() === '1'
    ? ({ list: 'ZUCHEORDERLIST', order: carRentalPages.orderDetailChina, pay: checkoutPages.rentalPayChina } as const)
    : ({ list: 'ORDERLIST', order: carRentalPages.orderDetail, pay: checkoutPages.rentalPay } as const)

const statusOf = { unpaid: '0', ahead: '1', cancelled: '2' } as const

export const rentalOrders: ListedOrders<RentalRow> = {
  name: 'carRentalCar',
  ahead: 'toTravel',
  stateOf: ({ status }) => rentalOrderStates[status] ?? {},
  cardOf: order => ({
    ...rentalGist(order),
    made: order.create_time,
    price: { code: order.currency ?? 'CNY', amount: order.total_price ?? order.total_amount ?? 0 },
  }),
  fetch: async (page, tab) => {
    const answer = await askCarRental(channel().list, { page, limit: 5, status: tab ? statusOf[tab] : '-1' })
    if (!succeeded(answer)) return { refused: answer.reason ?? '' }
    const rows = answer.data.list.map((order): RentalRow => ({ ...order, order_types: 'CARRENTAL_ORDER' }))
    return { rows, more: rows.length > 0 }
  },
  open: ({ order_sn }) => openPage(channel().order, { order_sn }),
  ways: {
    pay: ({ order_sn }) => openPage(channel().pay, { order_sn }),
    cancel: ({ order_sn }) => openPage(carRentalPages.cancelReason, { order_sn }),
  },
}
