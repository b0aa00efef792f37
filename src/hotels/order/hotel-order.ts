import type { Id } from '@/service/id'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'

/** A hotel order as the service describes it. Amounts are in CNY. */
export interface HotelOrder {
  order_id: string
  order_sn: string
  hotel_order_status: Flag
  order_status_name?: string
  /** Duration or start of the current state, and its description. */
  processing_time?: string
  processing_msg?: string
  /** Seconds left to pay. */
  remaining_time: Amount
  hotel_id: Id
  hotel_name: string
  hotel_name_en?: string
  room_type_name: string
  bed_type?: string
  plan_name?: string
  booking_room_num: Amount
  meal_str?: string
  plan_options?: string
  /** Arrival and departure, in Unix seconds and as texts. */
  booking_start_time: Amount
  booking_end_time: Amount
  booking_start_time_str?: string
  booking_end_time_str?: string
  /** Nights. */
  diff_number: Amount
  estimated_time_of_arrival?: string
  checkin_person_list: string[]
  contact_name?: string
  contact_phone?: string
  email?: string
  total_amount: Amount
  /** The part to be paid online. */
  total_amount_online: Amount
  /** Discount for paying from the prepaid card. */
  qlm_discount_amount?: Amount
  /** The hotel's reservation number. */
  hotel_payment_no?: string
  create_at?: string
  /** Markup. */
  cancel_policy_info?: string
  /** 1 shows the button. */
  button_info: Partial<Record<'is_again' | 'is_cancel_order' | 'is_to_contact' | 'is_to_evaluate' | 'is_to_pay', Flag>>
}
