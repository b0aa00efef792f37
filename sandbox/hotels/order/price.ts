/*
 * Puts an offer and a stay into the form of the price answer, with texts in the caller's language.
 * The amounts come from `costOf`, in CNY and for a single room; the number of rooms is applied
 * later, when the order is made.
 */
import type { RoomPrice } from '@/hotels/order-form/room-price'
import { writtenDay } from '../../golf/play-day'
import { pictureAddress } from '../../pictures/address'
import type { Say } from '../../words'
import { cancelRules } from '../cancel-rules'
import { costOf, type Offer, type Stay } from '../stay-cost'
import { intro, wifi } from './words'

const arrivals = ['15:00 - 18:00', '18:00 - 21:00', '21:00 - 24:00']

/** The price for the booking form. Some prices are higher than on the hotel's page. */
export const roomPrice = (offer: Offer, stay: Stay, say: Say): RoomPrice => {
  const { hotel, room, plan, supplier } = offer
  // `true` must match the calls in `takeHotelOrder` and `bookStay`. If the form were priced
  // differently, its orders would be refused because of a changed price.
  const cost = costOf(offer, stay, true)
  return {
    hotel_info: {
      main_pic: pictureAddress(`hotel-${hotel.id}`),
      hotel_name: say(hotel.name),
      hotel_name_en: hotel.name[0],
      star_rating: hotel.stars,
      hotel_score: hotel.score,
    },
    room_type_info: { room_type_name: say(room.name), maximum_capacity: room.sleeps },
    plan_info: {
      plan_options: [plan.name, room.beds, wifi].map(say).join('|'),
      package_total_price: cost.total,
      qlm_discount_price_per_room: cost.cardOff,
      booking_intro: say(intro),
      cancel_rule: say(cancelRules[plan.cancel]),
      checkin_time_interval: arrivals.map(time => ({ value: time, show_txt: time })),
    },
    supplier_info: { is_able_to_change_room: supplier.changesRooms },
    price_list: cost.nights.map(({ day, price }) => ({
      booking_date_str: writtenDay(day, say),
      single_price_in_cny: price,
    })),
  }
}
