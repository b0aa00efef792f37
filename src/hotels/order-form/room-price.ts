import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import type { BookedPlanQuery } from '../pages'
import { hotelFields, type HotelFields } from '@/service/hotel-fields'

/** The price and details of the chosen plan. */
export interface RoomPrice {
  hotel_info: {
    main_pic?: string
    hotel_name: string
    hotel_name_en?: string
    star_rating?: number | string
    hotel_score?: number | string
  }
  room_type_info: { room_type_name: string; maximum_capacity?: number | string }
  /** Amounts are for one room and the whole stay, in CNY. */
  plan_info: {
    /** Joined by "|". */
    plan_options?: string
    package_total_price: Amount
    /** Discount for paying from the prepaid card. */
    qlm_discount_price_per_room?: Amount
    /** Markup, like `cancel_rule`. */
    booking_intro?: string
    cancel_rule?: string
    checkin_time_interval: ArrivalTime[]
  }
  supplier_info: { is_able_to_change_room?: Flag | boolean }
  price_list: { booking_date_str: string; single_price_in_cny: Amount }[]
}

export interface ArrivalTime {
  value: string | number
  show_txt: string
}

type PlanFields = Pick<
  BookedPlanQuery,
  'start_date' | 'end_date' | 'room_count' | 'adults' | 'children' | 'supplier_id' | 'room_type_id' | 'booking_plan_id'
>

export interface RoomPriceRequest extends HotelFields, PlanFields {
  /** Adults per room, plus all children. */
  room_person: number
}

export const personsIn = ({ adults, children_num }: Pick<BookedPlanQuery, 'adults' | 'children_num'>) =>
  Number(adults || 0) + Number(children_num || 0)

export const roomPriceRequest = (query: BookedPlanQuery): RoomPriceRequest => {
  const { start_date, end_date, room_count, adults, children, supplier_id, room_type_id, booking_plan_id } = query
  return {
    ...hotelFields(),
    start_date,
    end_date,
    room_count,
    adults,
    children,
    supplier_id,
    room_type_id,
    booking_plan_id,
    room_person: personsIn(query),
  }
}
