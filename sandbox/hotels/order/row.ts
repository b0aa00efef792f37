/*
 * Describes a hotel booking for the order list, the list of trips and the order's own page. The
 * status, the buttons and the remaining time are worked out from the order at each request, so
 * they follow its stage without being stored. `bookStay` attaches `hotelOrderAnswers` to the
 * booking, which lets code for orders of any kind ask for these views without knowing about
 * hotels.
 */
import { hundredths } from '@/service/money'
import { addDays } from '@/service/days'
import type { HotelOrder } from '@/hotels/order/hotel-order'
import type { HotelRow, HotelTrip } from '@/hotels/order/listed'
import { canCancel } from '../../booking/lifecycle'
import { begin, buttons, end, flag, madeAt, secondsLeft, toPay } from '../../booking/listed'
import { dueOnline, type Order, type OrderAnswers } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import { writtenDay } from '../../golf/play-day'
import { midnightOf } from '../../midnight'
import { pictureAddress } from '../../pictures/address'
import type { Say } from '../../words'
import { cancelRules } from '../cancel-rules'
import type { HotelBooking } from './booking'
import { progress, wifi } from './words'

/**
 * Only an unpaid order has a deadline to count down to; in other stages the time is 0.
 */
const toPayWithin = (order: Order) => (order.stage === 'unpaid' ? secondsLeft(order) : 0)

const row = (order: HotelBooking, say: Say): HotelRow => {
  // The first entry of a name is the English one, which is sent along whatever the caller's
  // language.
  const { hotel, room } = order.offer
  return {
    order_types: 'HOTEL_ORDER',
    order_id: order.id,
    create_at: madeAt(order),
    hotel_order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    hotel_id: hotel.id,
    hotel_name: say(hotel.name),
    hotel_name_en: hotel.name[0],
    plan_name: say(room.name),
    diff_night: begin(order),
    currency_code: order.currency,
    currency_money: order.price,
    remaining_time: toPayWithin(order),
    button_info: {
      is_to_pay: toPay(order),
      is_again: flag(order.stage !== 'unpaid'),
      is_again_name: say(buttons.again),
    },
  }
}

/**
 * `booking_day` is left out of the type, so whoever uses the trip has to add it.
 */
const trip = (order: HotelBooking, say: Say): Omit<HotelTrip, 'booking_day'> => ({
  order_types: 'HOTEL_ORDER',
  order_id: order.id,
  hotel_name: say(order.offer.hotel.name),
  diff_night: begin(order),
  end_day: end(order),
  base_image: pictureAddress(`hotel-${order.offer.hotel.id}`),
})

const buttonsOf = (order: HotelBooking): HotelOrder['button_info'] => {
  // A stay that is still ahead offers either cancelling or, once that is no longer possible,
  // contact. A finished one offers booking again and a review, a cancelled one only booking again.
  // An unpaid order has neither contact nor booking again.
  const isAhead = ['received', 'ready'].includes(order.stage)
  return {
    is_to_pay: toPay(order),
    is_cancel_order: flag(canCancel(order)),
    is_to_contact: flag(isAhead && !canCancel(order)),
    is_again: flag(!isAhead && order.stage !== 'unpaid'),
    is_to_evaluate: flag(order.stage === 'done'),
  }
}

/** Breakfast is left out, since the name of the plan mentions it. */
const beyondBreakfast = ({ plan }: HotelBooking['offer']) =>
  plan.services.flatMap(([icon, name]) => (icon === 'cup' ? [] : [name]))

const record = (order: HotelBooking, say: Say): HotelOrder => {
  const { offer, stay, contact } = order
  // Some stages, such as `done`, have no entry; the empty object then leaves both texts undefined.
  const { time, message } = progress[order.stage] ?? {}
  // The end is the midnight after the last night, so nights on the 10th and 11th end on the 12th.
  // The payment number exists only once the order is ready or done, and is derived from the ID: 12
  // gives H84. `plan_name` carries the room's name, and `meal_str` that of the plan.
  return {
    order_id: order.id,
    order_sn: order.sn,
    hotel_order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    processing_time: time && say(time),
    processing_msg: message && say(message),
    remaining_time: toPayWithin(order),
    hotel_id: offer.hotel.id,
    hotel_name: say(offer.hotel.name),
    hotel_name_en: offer.hotel.name[0],
    room_type_name: say(offer.room.name),
    bed_type: say(offer.room.beds),
    plan_name: say(offer.room.name),
    booking_room_num: stay.rooms,
    meal_str: say(offer.plan.name),
    plan_options: [...beyondBreakfast(offer), wifi].map(say).join('|'),
    booking_start_time: midnightOf(stay.nights[0]!),
    booking_end_time: midnightOf(addDays(stay.nights.at(-1)!, 1)),
    booking_start_time_str: writtenDay(new Date(order.begins), say),
    booking_end_time_str: writtenDay(new Date(order.ends), say),
    diff_number: stay.nights.length,
    estimated_time_of_arrival: order.arrival,
    checkin_person_list: order.guests,
    contact_name: contact.name,
    contact_phone: contact.phone,
    email: contact.email,
    total_amount: order.total,
    total_amount_online: order.stage === 'unpaid' ? dueOnline(order) : order.price,
    qlm_discount_amount: order.cardTook,
    hotel_payment_no: ['ready', 'done'].includes(order.stage) ? `H${Number(order.id) * 7}` : '',
    create_at: madeAt(order),
    cancel_policy_info: say(cancelRules[offer.plan.cancel]),
    button_info: buttonsOf(order),
  }
}

/**
 * The casts hold as long as these answers are attached to hotel bookings alone, as `bookStay`
 * does.
 */
export const hotelOrderAnswers: OrderAnswers = {
  name: (order, say) => say((order as HotelBooking).offer.hotel.name),
  // The discount is kept in CNY but reported in hundredths, so 20 becomes 2000. It is 0 unless the
  // card has paid everything.
  saved: order => hundredths((order as HotelBooking).cardTook),
  row: (order, say) => row(order as HotelBooking, say),
  trip: (order, say) => trip(order as HotelBooking, say),
  record: (order, say) => record(order as HotelBooking, say),
}
