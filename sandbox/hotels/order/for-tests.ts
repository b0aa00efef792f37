/*
 * Produces what a guest would send from the booking form, for use in tests. `chosenPlan` looks for
 * a stay that can be booked and writes it as the form's query. `filledStay` asks for the price of
 * that query, works out the money and assembles the order request. The price comes through a real
 * command, so requests must already reach the sandbox.
 */
import { roomPriceRequest } from '@/hotels/order-form/room-price'
import { stayRequest } from '@/hotels/order-form/submit/stay-request'
import { stayMoney, type StayChoices } from '@/hotels/order-form/stay-money'
import { askHotelOrder } from '@/hotels/order/service'
import { noCoupon } from '@/booking/form/chosen-coupon'
import type { Coupon } from '@/service/finance'
import { addDays, dayText } from '@/service/days'
import { findStay } from './samples'

/** The query of the booking form, as a hotel's page opens it. */
export const chosenPlan = ({ hotel = 3, ahead = 30, nights = 2, rooms = 1 } = {}) => {
  const { offer, stay } = findStay(hotel, ahead, nights, rooms)
  // The stay may begin later than `ahead`, since `findStay` moves on until it finds a room, so the
  // dates are taken from its result. The end is the day of departure: 2 nights from the 10th end
  // on the 12th.
  const [first] = stay.nights as [Date]
  return {
    hotel_id: String(hotel),
    room_type_id: String(offer.room.id),
    booking_plan_id: offer.id,
    supplier_id: String(offer.supplier.id),
    start_date: dayText(first),
    end_date: dayText(addDays(first, nights)),
    dayCount: String(nights),
    room_count: String(rooms),
    adults: '2',
    children: '',
    children_num: '0',
  }
}

interface TestStay extends Partial<StayChoices> {
  plan?: ReturnType<typeof chosenPlan>
  coupon?: Coupon
}

/** The content of a completed booking form. */
export const filledStay = async ({ plan: query = chosenPlan(), byCard = false, coupon }: TestStay = {}) => {
  const { data: price } = await askHotelOrder('HOTEL_ROOM_PRICE', roomPriceRequest(query), { id: 1 })
  const rooms = Number(query.room_count)
  const money = stayMoney(price.plan_info, { rooms, byCard, coupon })
  // Two names per room match the two adults in the default query; an order whose names don't add
  // up is refused.
  const guests = Array.from({ length: rooms }, (_, room) => [
    { first_name: 'LIN', last_name: `YUE ${room}` },
    { first_name: 'CHEN', last_name: 'BO' },
  ])
  const contact = { contact_name: 'Lin Yue', phone: '13800000001', phone_area_code: '86', email: '' }
  const request = stayRequest({
    query,
    rooms,
    guests,
    contact,
    money,
    arrival: undefined,
    coupon: coupon ? { ...noCoupon, serial_num: coupon.serial_num } : noCoupon,
  })
  return { request, byCard, money }
}
