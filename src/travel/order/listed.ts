/*
 * Tells the order list how to show travel orders and act on them. The kind in `travel_order_type`
 * selects the table of states as well as the pages for details and payment, so a new kind needs an
 * entry in both. Rows pass through `stateOf` and `cardOf`; trips pass through `tripOf`, which
 * shares `days` with the cards. What a card offers depends on the service's button flags, and for
 * paying also on the state.
 */
import { packagePay } from './pay'
import { period } from '@/booking/order/order-card'
import type { ListedOrders, ListedRow, TripRow } from '@/booking/order/listed'
import { refundOrUnknown, usualCancellation } from '@/booking/order/cancel-commands'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { openPage } from '@/phone/pages'
import { is, type Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { travelPages } from '../pages'
import picture from './card.webp'
import { travelOrderStates } from './states'

interface Travel {
  /** A plain package, one with golf and hotel, or a flash-sale combo. */
  travel_order_type: 'TRIP' | 'BALL_AND_HOTEL' | 'LIMIT_COMBO'
  /**
   * `days` tries this pair first and then `begin_date` with `end_date`, so a row can do with
   * either.
   */
  start_vaild_time?: string
  end_vaild_time?: string
  begin_date?: string
  end_date?: string
}

/**
 * Some fields stand in for each other: `cardOf` prefers `combo_name` to `tourism_title`, and
 * `tourist_num` to `traveler_num`.
 */
export interface TravelRow extends ListedRow<'TOURISM_ORDER'>, Travel {
  order_status: Flag
  order_status_str: string
  combo_name?: string
  tourism_title?: string
  start_day?: string
  end_day?: string
  tourist_num?: number
  traveler_num?: Amount
  due_payment?: { currency_code: string }
  total_amount: Amount
  pay_btn: string
  pay_btn_show: Flag
  cancel_btn: string
  cancel_btn_show: Flag
  /** Only for combos: seconds left to pay at the time of the response. */
  remaining_time?: Amount
  /**
   * Handed to the card as its `payUntil`; the card doesn't read `remaining_time`.
   */
  ends?: number
}

export interface TravelTrip extends TripRow<'TOURISM_ORDER'>, Travel {
  combo_name: string
  base_image?: string
}

/**
 * Combos have no `pay` here because their payment page takes more than the order's ID; the `pay`
 * action opens it separately.
 */
const packages = {
  TRIP: { own: travelPages.plainPackageOrder, pay: checkoutPages.tripPay },
  BALL_AND_HOTEL: { own: travelPages.golfPackageOrder, pay: checkoutPages.packagePay },
  LIMIT_COMBO: { own: travelPages.comboOrder },
}

const days = (travel: Travel) =>
  period(travel.start_vaild_time, travel.end_vaild_time) || period(travel.begin_date, travel.end_date)

export const travelOrders: ListedOrders<TravelRow, TravelTrip> = {
  name: 'travel',
  ahead: 'toTravel',
  // An unknown kind gives undefined, but an unknown code of a known kind gives an empty state, so
  // the two cases stay distinct.
  stateOf: ({ travel_order_type: kind, order_status }) =>
    travelOrderStates[kind] && (travelOrderStates[kind][order_status] ?? {}),
  // Paying needs both the service's flag and a state in the unpaid tab. A BALL_AND_HOTEL row with
  // `pay_btn_show` 1 can be paid in state 1, but not in state 2, which has no tab.
  cardOf: row => ({
    stateText: row.order_status_str,
    orderedAt: row.create_at,
    picture,
    title: row.combo_name || row.tourism_title || '',
    facts: [
      { label: $t('useTime'), text: days(row) || period(row.start_day, row.end_day) },
      { label: $t('travelNumber'), text: row.tourist_num || row.traveler_num },
    ],
    // A price of 0 is on request: the card shows none.
    price: { code: row.due_payment?.currency_code ?? 'CNY', amount: readAmount(row.total_amount) || '' },
    payUntil: row.ends,
    can: {
      cancel: row.travel_order_type === 'BALL_AND_HOTEL' && is(row.cancel_btn_show, 1),
      pay: is(row.pay_btn_show, 1) && travelOrderStates[row.travel_order_type]?.[row.order_status]?.tab === 'unpaid',
    },
    buttonTexts: { cancel: row.cancel_btn, pay: row.pay_btn },
  }),
  tripOf: trip => ({
    picture: trip.base_image || picture,
    title: trip.combo_name,
    facts: [{ label: $t('travelDate'), text: days(trip) }],
  }),
  open: ({ order_id, travel_order_type }) => openPage(packages[travel_order_type].own, { order_id, travel_order_type }),
  actions: {
    // Testing for the combo first also narrows the type, so that `packages[travel_order_type].pay`
    // exists in the other branch.
    pay: ({ order_id, travel_order_type, combo_name, start_vaild_time, end_vaild_time }) =>
      travel_order_type === 'LIMIT_COMBO'
        ? openPage(checkoutPages.comboPay, { order_id, combo_name, start_vaild_time, end_vaild_time, type: 'order' })
        : openPage(packages[travel_order_type].pay, { order_id }),
  },
  /** Only packages with golf and hotel can be cancelled in the list. */
  cancellation: ({ order_id }) =>
    usualCancellation(order_id, packagePay, { loadRefund: () => refundOrUnknown(order_id), golf: { type: 2 } }),
}
