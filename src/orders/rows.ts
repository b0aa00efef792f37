import type { Amount } from '@/service/money'
import type { Flag } from '@/service/flags'

/** Orders as the order list tells of them. Each vertical has its own fields; `order_types` says which. */

interface Sum {
  currency_code: string
  amount: Amount
}

interface Row<Type extends string> {
  order_types: Type
  order_id: string
  order_sn: string
  create_at: string
  currency_code: string
  total_amount: Amount
}

export interface GolfRow extends Row<'BALL_ORDER'> {
  order_status: Flag
  order_status_s: string
  golf_course_id: number
  golf_course_name: string
  golf_course_name_en: string
  date_play_day: string
  date_tee_time: string
  start_day: string
  end_day: string
  number_of_players: number
  payment_type: Flag
  due_payment: Sum
  /** What the service allows. Orders of customer 0 cannot be cancelled here. */
  payment: Flag
  cancel: Flag
  customer_id: Flag
}

export interface HotelRow extends Row<'HOTEL_ORDER'> {
  hotel_order_status: Flag
  order_status_name: string
  hotel_id: number
  hotel_name: string
  hotel_name_en: string
  plan_name: string
  /** The first day, in spite of its name, and the last. */
  diff_night: string
  end_day: string
  base_image: string
  currency_money: Amount
  /** Seconds, counted from the answer. */
  remaining_time: number
  /** The moment itself, noted when the answer came. */
  ends?: number
  button_info: { is_to_pay: Flag; is_again: Flag; is_again_name: string }
}

export interface CarRow extends Row<'CAR_ORDER'> {
  order_status: Flag
  order_status_name: string
  car_time: string
  address: string
  /** One for each day. */
  price_list: { title: string; car_title: string[]; car_num: number[] }[]
  due_amount: Amount
  button_cancel: Flag
  button_cancel_name: string
  button_pay_name: string
}

export interface TravelRow extends Row<'TOURISM_ORDER'> {
  /** A plain package, one with golf and hotel, or a flash-sale combo. */
  travel_order_type: 'TRIP' | 'BALL_AND_HOTEL' | 'LIMIT_COMBO'
  order_status: Flag
  order_status_str: string
  combo_name?: string
  tourism_title?: string
  base_image: string
  start_vaild_time?: string
  end_vaild_time?: string
  begin_date?: string
  end_date?: string
  start_day?: string
  end_day?: string
  tourist_num?: number
  traveler_num?: number
  due_payment: Sum
  pay_btn: string
  pay_btn_show: Flag
  cancel_btn: string
  cancel_btn_show: Flag
  /** Of a combo: seconds, counted from the answer. */
  remaining_time?: number
  ends?: number
}

export interface SkiRow extends Row<'SKIING_ORDER'> {
  order_status: Flag
  order_status_name: string
  skiing_id: number
  skiing_name: string
  skiing_plan_id: number
  price_id: number
  booking_plan_name: string
  booking_date: string
  start_day: string
  booking_num: number
  payment_type: Flag
  due_payment: Sum
}

/** Goes by its `order_sn` wherever others go by `order_id`. */
export interface ClubRow extends Row<'MEMBERSHIP_ORDER'> {
  order_status: Flag
  order_status_name: string
  issuer_name: string
  card_name: string
  sub_title: string
  validity_time: string
  quantity: number
  button_info: { is_to_pay: Flag; is_to_pay_name: string; is_apply_cancel: Flag }
}

/** Rented cars come from lists of their own: the Chinese one has `goods_info`, the international one the other fields. */
export interface RentalRow {
  order_sn: string
  /** 0 to be paid, 1 ahead, 2 cancelled. */
  status: Flag
  create_time: string
  total_amount?: Amount
  goods_info?: {
    car?: { carName: string }
    travel?: { pickup?: { dateTime: string; pickupCn: string }; dropoff?: { dateTime: string; dropoffCn: string } }
  }
  vehicle_name?: string
  pickup_date?: string
  pickup_time?: string
  pickup_address?: string
  dropoff_date?: string
  dropoff_time?: string
  dropoff_address?: string
  currency?: string
  total_price?: Amount
}

export type OrderRow = GolfRow | HotelRow | CarRow | TravelRow | SkiRow | ClubRow

/** What the order list holds: it gives rented cars a type like that of the others. */
export type ListedOrder = OrderRow | (RentalRow & { order_types: 'CARRENTAL_ORDER' })
export type RowOf<Type extends ListedOrder['order_types']> = Extract<ListedOrder, { order_types: Type }>

/** In the journal of trips, orders are gathered by their day. */
export type TripRow = OrderRow & { booking_day: string }
