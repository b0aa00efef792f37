import type { HotelRow, HotelTrip } from '@/hotels/order/listed'
import type { HotelOrder } from '@/hotels/order/payment'
import { begin, buttons, end, flag, madeAt, secondsLeft, toPay } from '../../booking/listed'
import type { Order, Told } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import { pictureAddress, type PictureName } from '../../pictures/address'
import type { Say, Words } from '../../words'

const toPayWithin = (order: Order) => (order.stage === 'unpaid' ? secondsLeft(order) : 0)

export const stayIn = (hotel: { id: number; name: Words; room: Words; picture: PictureName }): Told => ({
  row: (order, say): HotelRow => ({
    order_types: 'HOTEL_ORDER',
    order_id: order.id,
    create_at: madeAt(order),
    hotel_order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    hotel_id: hotel.id,
    hotel_name: say(hotel.name),
    hotel_name_en: hotel.name[0],
    plan_name: say(hotel.room),
    diff_night: begin(order),
    currency_code: order.currency,
    currency_money: order.price,
    remaining_time: toPayWithin(order),
    button_info: {
      is_to_pay: toPay(order),
      is_again: flag(order.stage !== 'unpaid'),
      is_again_name: say(buttons.again),
    },
  }),
  trip: (order, say): Omit<HotelTrip, 'booking_day'> => ({
    order_types: 'HOTEL_ORDER',
    order_id: order.id,
    hotel_name: say(hotel.name),
    diff_night: begin(order),
    end_day: end(order),
    base_image: pictureAddress(hotel.picture),
  }),
  record: (order: Order, say: Say): HotelOrder => ({
    order_id: order.id,
    order_sn: order.sn,
    hotel_order_status: codeOf(order),
    hotel_name: say(hotel.name),
    room_type_name: say(hotel.room),
    booking_start_time: order.begins / 1000,
    booking_end_time: order.ends / 1000,
    diff_number: Math.round((order.ends - order.begins) / 86_400_000),
    remaining_time: toPayWithin(order),
    total_amount: order.total,
    total_amount_online: order.price,
  }),
})
