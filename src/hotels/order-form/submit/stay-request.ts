/*
 * Builds the request that creates a hotel order from the state of the booking form. The plan and
 * the dates come from the query that opened the form, the number of rooms from the form itself,
 * and language and other general fields from `hotelFields`.
 */
import { hotelFields, type HotelFields } from '@/service/hotel-fields'
import type { StayContact } from '../contact'
import type { Guest } from '../guests'
import type { NewStay } from '../new-stay'
import { personsIn } from '../room-price'

type Plan = Record<
  | 'booking_plan_id'
  | 'room_type_id'
  | 'supplier_id'
  | 'hotel_id'
  | 'start_date'
  | 'end_date'
  /** Per room. */
  | 'adults'
  /** Ages, joined by commas. */
  | 'children',
  string
>

export interface HotelOrderRequest extends HotelFields, StayContact, Plan {
  /** The PIN is only sent with the payment. */
  qlm_pwd: ''
  coupon_sn: string
  estimated_checkin_time: string | number
  /**
   * Repeats the party that is also sent at the top level, so both must come from the same values.
   */
  filter: { children: string; adults: string; room_count: number }
  language: string
  order_type: 1
  /**
   * One flat list for all rooms, in which `room_id` says who sleeps where.
   */
  person_list: (Guest & { room_id: number })[]
  room_count: number
  room_person: number
  /** Before discounts. */
  total_price: number
}

export const stayRequest = ({
  query,
  rooms,
  guests,
  contact,
  coupon,
  arrival,
  money,
}: Pick<NewStay, 'query' | 'rooms' | 'guests' | 'contact' | 'coupon' | 'arrival' | 'money'>): HotelOrderRequest => {
  // Picked one by one, so that other fields of the query don't get into the request.
  const { booking_plan_id, room_type_id, supplier_id, hotel_id, start_date, end_date, adults, children } = query
  const fields = hotelFields()
  // `room_id` counts from 1: with two guests in the first room and one in the second, the list has
  // 1, 1, 2. Without a chosen arrival time, an empty text is sent. `total_price` is the sum before
  // discounts, not the amount due.
  return {
    ...fields,
    language: fields.lan_type,
    booking_plan_id,
    room_type_id,
    supplier_id,
    hotel_id,
    start_date,
    end_date,
    adults,
    children,
    ...contact,
    qlm_pwd: '',
    coupon_sn: coupon.serial_num,
    estimated_checkin_time: arrival?.value ?? '',
    filter: { children, adults, room_count: rooms },
    order_type: 1,
    person_list: guests.flatMap((inRoom, room) => inRoom.map(guest => ({ ...guest, room_id: room + 1 }))),
    room_count: rooms,
    room_person: personsIn(query),
    total_price: money.total,
  }
}
