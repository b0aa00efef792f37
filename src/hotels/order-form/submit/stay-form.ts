/*
 * Fits hotel stays into the shared ordering flow: it sends the request, names the pages that
 * follow, and finds an order whose creation got no clear answer. For that search, `whatOf` reduces
 * the wish to a `Stay`, `findStay` picks rows from the latest orders, and `isSameStay` loads the
 * details of those rows to compare what the list doesn't tell.
 */
import { mayBeSameDay, mayEqual, type IsNew } from '@/booking/order/order-matching'
import { madeFrom, type OrderForm } from '@/booking/order/ordering'
import { latestOrders } from '@/booking/order/service'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import { dayText, daysBetween, readDay } from '@/service/days'
import { succeeded } from '@/service/requests'
import { asMember } from '../../pages'
import type { HotelOrder } from '../../order/hotel-order'
import type { HotelRow } from '../../order/listed'
import { stayPay } from '../../order/pay'
import { askHotelOrder } from '../../order/service'
import { hotelOrderStates } from '../../order/states'
import type { StayMoney } from '../stay-money'
import type { HotelOrderRequest } from './stay-request'

export interface StayWish {
  request: HotelOrderRequest
  /** Pay from the prepaid card right away. */
  byCard: boolean
  /** An estimate; the actual price comes with the order. */
  money: StayMoney
}

/** What identifies a stay. Guests don't, since their names may have been corrected before a retry. */
interface Stay {
  hotel?: string
  from?: string
  nights?: number
  rooms?: number
}

/**
 * The list has neither the number of nights nor that of rooms, so two orders for the same hotel
 * and first day can only be told apart here.
 */
const isSameStay = async (order_id: string, { nights, rooms }: Stay) => {
  const answer = await stayPay.load({ order_id })
  // The row in the list matches. Without the details, that counts as a match; the user decides.
  if (!succeeded(answer)) return true
  // `diff_number` counts the nights, while `diff_night` in the list is the first day.
  const { diff_number, booking_room_num } = answer.data
  return mayEqual(diff_number, nights) && mayEqual(booking_room_num, rooms)
}

const findStay = async (stay: Stay, isNew: IsNew) => {
  // Cancelled orders drop out, so that a stay booked again isn't taken for its cancelled
  // predecessor. A status that `hotelOrderStates` doesn't know stays in.
  const rows = (await latestOrders<HotelRow>('HOTEL_ORDER')).filter(
    ({ order_id, hotel_id, diff_night, hotel_order_status }) =>
      isNew(order_id) &&
      mayEqual(hotel_id, stay.hotel) &&
      mayBeSameDay(diff_night, stay.from) &&
      hotelOrderStates[hotel_order_status]?.tab !== 'cancelled',
  )
  // Rows are checked one after another, and the first match ends the search without loading the
  // rest. Without a match the result is undefined.
  for (const { order_id } of rows) if (await isSameStay(order_id, stay)) return String(order_id)
}

const openResult = (order_id: string) => redirectTo(checkoutPages.hotelPaid, { order_id })

export const stayForm: OrderForm<StayWish, Stay, HotelOrder & { answered: number }> = {
  kind: 'hotel',
  asMember,
  // Both dates must be readable. A stay from 2 to 4 April has 2 nights.
  whatOf: ({ request: { hotel_id, start_date, end_date, room_count } }) => ({
    hotel: hotel_id,
    from: dayText(readDay(start_date)!),
    nights: daysBetween(readDay(start_date)!, readDay(end_date)!),
    rooms: room_count,
  }),
  request: ({ request }) => request,
  make: async ({ request }) => madeFrom(await askHotelOrder('HOTEL_CREATE_ORDER', request)),
  find: findStay,
  order: stayPay,
  next: {
    due: order_id => openPage(checkoutPages.hotelPay, { order_id }),
    paid: openResult,
    booked: openResult,
  },
}
