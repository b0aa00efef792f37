/*
 * Tells the shared order lists how to show hotel orders and upcoming trips, and which pages their
 * buttons open. `HotelRow` is an order in the list and `HotelTrip` an upcoming stay; both are
 * turned into a title, a picture and facts. States come from `hotelOrderStates`, as on the order's
 * own page.
 */
import type { Id } from '@/service/id'
import { englishName, period } from '@/booking/order/order-card'
import type { ListedOrders, ListedRow, TripRow } from '@/booking/order/listed'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import { is, type Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { hotelsPages } from '../pages'
import picture from './card.webp'
import { hotelOrderStates } from './states'

/**
 * The row is also what `findStay` in stay-form.ts compares when it looks for a lost order, by
 * hotel, first day and status.
 */
export interface HotelRow extends ListedRow<'HOTEL_ORDER'> {
  hotel_order_status: Flag
  order_status_name: string
  hotel_id: Id
  hotel_name: string
  hotel_name_en: string
  plan_name: string
  /** The first day, despite the field's name. */
  diff_night: string
  currency_code: string
  currency_money: Amount
  /** Seconds left to pay at the time of the response. */
  remaining_time: Amount
  /** The payment deadline, calculated on receipt. */
  ends?: number
  button_info?: { is_to_pay: Flag; is_again: Flag; is_again_name: string }
}

/**
 * Unlike a row in the order list, a trip can have its last day and a picture of its own.
 */
export interface HotelTrip extends TripRow<'HOTEL_ORDER'> {
  hotel_name: string
  diff_night: string
  end_day?: string
  base_image?: string
}

/**
 * Order rows pass just the first day, trips also the last one if known.
 */
const stay = (from: string, to?: string) => ({ label: $t('checkInDate'), text: period(from, to) })

export const hotelOrders: ListedOrders<HotelRow, HotelTrip> = {
  name: 'hotel',
  ahead: 'bookingSuccess',
  // An unknown status gives an empty state instead of an error, so the row can still be listed.
  stateOf: ({ hotel_order_status }) => hotelOrderStates[hotel_order_status] ?? {},
  // The English name becomes the title if the other is empty. Without `button_info`, neither
  // button is enabled.
  cardOf: row => ({
    stateText: row.order_status_name,
    orderedAt: row.create_at,
    picture,
    title: row.hotel_name || row.hotel_name_en,
    facts: [...englishName(row.hotel_name, row.hotel_name_en), { text: row.plan_name }, stay(row.diff_night)],
    price: { code: row.currency_code, amount: row.currency_money },
    payUntil: row.ends,
    can: { bookAgain: is(row.button_info?.is_again, 1), pay: is(row.button_info?.is_to_pay, 1) },
    buttonTexts: { bookAgain: row.button_info?.is_again_name },
  }),
  tripOf: ({ hotel_name, diff_night, end_day, base_image }) => ({
    picture: base_image || picture,
    title: hotel_name,
    facts: [stay(diff_night, end_day)],
  }),
  open: ({ order_id }) => openPage(hotelsPages.orderDetail, { order_id }),
  actions: {
    // Opens the page where the existing order is paid, the same as after booking without paying.
    pay: ({ order_id }) => openPage(checkoutPages.hotelPay, { order_id }),
    // Passes just the hotel, so the days and guests of the old order aren't carried over.
    bookAgain: ({ hotel_id }) => openPage(hotelsPages.hotelDetail, { hotel_id }),
  },
}
