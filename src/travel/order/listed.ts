import { period } from '@/booking/order/order-card'
import type { ListedOrders, ListedRow } from '@/booking/order/listed'
import { golfCancellation, usualCancellation } from '@/booking/order/cancel-commands'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import { is, type Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { travelPages } from '../pages'
import picture from './card.webp'
import { travelOrderStates } from './states'

export interface TravelRow extends ListedRow<'TOURISM_ORDER'> {
  /** A plain package, one with golf and hotel, or a flash-sale combo. */
  travel_order_type: 'TRIP' | 'BALL_AND_HOTEL' | 'LIMIT_COMBO'
  order_status: Flag
  order_status_str: string
  combo_name?: string
  tourism_title?: string
  base_image?: string
  start_vaild_time?: string
  end_vaild_time?: string
  begin_date?: string
  end_date?: string
  start_day?: string
  end_day?: string
  tourist_num?: number
  traveler_num?: number
  due_payment?: { currency_code: string; amount: Amount }
  pay_btn: string
  pay_btn_show: Flag
  cancel_btn: string
  cancel_btn_show: Flag
  /** Of a combo: seconds, counted from the answer. */
  remaining_time?: number
  ends?: number
}

const packages = {
  TRIP: { own: travelPages.packageOrder, pay: checkoutPages.tripPay },
  BALL_AND_HOTEL: { own: travelPages.golfPackageOrder, pay: checkoutPages.packagePay },
  LIMIT_COMBO: { own: travelPages.comboOrder },
}

const title = ({ combo_name, tourism_title }: TravelRow) => combo_name || tourism_title || ''
const days = (row: TravelRow) =>
  period(row.start_vaild_time, row.end_vaild_time) ||
  period(row.begin_date, row.end_date) ||
  period(row.start_day, row.end_day)

export const travelOrders: ListedOrders<TravelRow> = {
  name: 'travel',
  ahead: 'toTravel',
  stateOf: ({ travel_order_type: kind, order_status }) =>
    travelOrderStates[kind] && (travelOrderStates[kind][order_status] ?? {}),
  cardOf: row => ({
    word: row.order_status_str,
    made: row.create_at,
    picture: row.base_image || picture,
    title: title(row),
    facts: [
      { label: $t('useTime'), text: days(row) },
      { label: $t('travelNumber'), text: row.tourist_num || row.traveler_num },
    ],
    price: { code: row.due_payment?.currency_code ?? row.currency_code, amount: row.total_amount },
    payUntil: row.ends,
    can: {
      cancel: row.travel_order_type === 'BALL_AND_HOTEL' && is(row.cancel_btn_show, 1),
      pay: is(row.pay_btn_show, 1),
    },
    words: { cancel: row.cancel_btn, pay: row.pay_btn },
  }),
  tripOf: row => ({
    picture: row.base_image || picture,
    title: title(row),
    facts: [{ label: $t('travelDate'), text: days(row) }],
  }),
  open: ({ order_id, travel_order_type }) => openPage(packages[travel_order_type].own, { order_id, travel_order_type }),
  ways: {
    pay: ({ order_id, travel_order_type, combo_name, start_vaild_time, end_vaild_time }) =>
      travel_order_type === 'LIMIT_COMBO'
        ? openPage(checkoutPages.comboPay, { order_id, combo_name, start_vaild_time, end_vaild_time, type: 'order' })
        : openPage(packages[travel_order_type].pay, { order_id }),
  },
  cancellation: ({ order_id, travel_order_type }) =>
    travel_order_type === 'BALL_AND_HOTEL' ? golfCancellation(order_id, undefined, 2) : usualCancellation(order_id),
}
