import type { ListedOrders, ListedRow, TripRow } from '@/booking/order/listed'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import { is, type Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { clubMarketPages } from '../pages'
import { clubCancellation } from './cancel'
import picture from './card.webp'
import { clubOrderStates } from './states'

/** Identified by its `order_sn`, if it has one. All other orders go by `order_id`. */
export interface ClubRow extends ListedRow<'MEMBERSHIP_ORDER'> {
  order_sn?: string
  order_status: Flag
  order_status_name: string
  issuer_name: string
  card_name: string
  sub_title: string
  validity_time: string
  quantity: number
  currency_code: string
  total_amount: Amount
  button_info?: { is_to_pay: Flag; is_to_pay_name: string; is_apply_cancel: Flag }
}

/** The itinerary sends no details of memberships. */
export type ClubTrip = TripRow<'MEMBERSHIP_ORDER'>

export const numberOf = ({ order_sn, order_id }: Pick<ClubRow, 'order_sn' | 'order_id'>) => String(order_sn || order_id)

export const clubOrders: ListedOrders<ClubRow, ClubTrip> = {
  name: 'MEMBERSHIP',
  ahead: 'ORDER_STATUS_PROCESSING',
  stateOf: ({ order_status }) => clubOrderStates[order_status] ?? {},
  cardOf: row => ({
    stateText: row.order_status_name,
    orderedAt: row.create_at,
    picture,
    title: row.card_name,
    facts: [
      { text: row.issuer_name },
      { text: row.sub_title },
      { label: $t('VALID_TIME'), text: row.validity_time },
      { label: $t('theNumberOf'), text: row.quantity },
    ],
    price: { code: row.currency_code, amount: row.total_amount },
    can: {
      cancel: is(row.order_status, 1) && is(row.button_info?.is_apply_cancel, 1),
      pay: is(row.order_status, 1) && is(row.button_info?.is_to_pay, 1),
    },
    buttonTexts: { cancel: $t('cancelGoodsOrder'), pay: row.button_info?.is_to_pay_name },
  }),
  tripOf: () => ({ picture, title: $t('MEMBERSHIP'), facts: [] }),
  open: row => openPage(clubMarketPages.orderDetail, { order_id: numberOf(row) }),
  actions: { pay: row => openPage(checkoutPages.clubPay, { order_id: numberOf(row) }) },
  cancellation: row => clubCancellation(numberOf(row)),
}
