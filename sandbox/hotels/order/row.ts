import type { HotelRow } from '@/hotels/order/listed'
import { begin, buttons, end, flag, secondsLeft, toPay, commonRow } from '../../booking/listed'
import type { Order } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import { pictureAddress, type PictureName } from '../../pictures/address'
import type { Say, Words } from '../../words'

export const hotelRow =
  (hotel: { id: number; name: Words; room: Words; picture: PictureName }) =>
  (order: Order, say: Say): HotelRow => ({
    ...commonRow(order),
    order_types: 'HOTEL_ORDER',
    hotel_order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    hotel_id: hotel.id,
    hotel_name: say(hotel.name),
    hotel_name_en: hotel.name[0],
    plan_name: say(hotel.room),
    diff_night: begin(order),
    end_day: end(order),
    base_image: pictureAddress(hotel.picture),
    currency_money: order.price,
    remaining_time: order.stage === 'unpaid' ? secondsLeft(order) : 0,
    button_info: {
      is_to_pay: toPay(order),
      is_again: flag(order.stage !== 'unpaid'),
      is_again_name: say(buttons.again),
    },
  })
