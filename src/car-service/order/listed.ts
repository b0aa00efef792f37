import { carPay } from './pay'
import type { ListedOrders, ListedRow, TripRow } from '@/booking/order/listed'
import { usualCancellation } from '@/booking/order/cancel-commands'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { openPage } from '@/phone/pages'
import { is, type Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { carText } from '../cars/chosen-cars'
import { carServicePages } from '../pages'
import picture from './card.webp'
import { stateOf } from './states'

export interface CarRow extends ListedRow<'CAR_ORDER'> {
  order_status: Flag
  order_status_name: string
  car_time: string
  address: string
  /** The cars of each day. */
  price_list?: { car_title: string[]; car_num: Amount[] }[]
  currency_code: string
  total_amount: Amount
  due_amount?: Amount
  button_cancel?: Flag
  button_cancel_name: string
  button_pay_name: string
}

export interface CarTrip extends TripRow<'CAR_ORDER'> {
  car_time: string
  /** The route of each day. */
  price_list?: { title: string }[]
}

/** Names each car once, even if it is booked for several days. */
const carsOf = ({ price_list }: CarRow) => [
  ...new Set(
    (price_list ?? []).flatMap(day =>
      (day?.car_title ?? []).map((name, index) => carText(name, day.car_num?.[index])).filter(Boolean),
    ),
  ),
]

export const carOrders: ListedOrders<CarRow, CarTrip> = {
  name: 'userCar',
  ahead: 'toTravel',
  stateOf,
  cardOf: row => ({
    stateText: row.order_status_name,
    orderedAt: row.create_at,
    picture,
    title: carsOf(row).join(', '),
    facts: [
      { label: $t('getOnTime'), text: row.car_time },
      { label: $t('getOnSite'), text: row.address },
    ],
    price: { code: row.currency_code, amount: row.total_amount },
    can: is(row.button_cancel, 0) ? { cancel: false } : undefined,
    buttonTexts: { cancel: row.button_cancel_name, pay: row.button_pay_name },
  }),
  tripOf: ({ price_list, car_time }) => ({
    picture,
    title: price_list?.[0]?.title ?? '',
    facts: [{ label: $t('getOnTime'), text: car_time }],
  }),
  open: ({ order_id }) => openPage(carServicePages.orderDetail, { order_id }),
  actions: {
    pay: ({ order_id, total_amount, due_amount }) =>
      openPage(checkoutPages.carPay, { order_id, total_price: Math.trunc(readAmount(total_amount)), due_amount }),
  },
  cancellation: ({ order_id }) => usualCancellation(order_id, carPay),
}
