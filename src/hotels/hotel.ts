import type { Id } from '@/service/id'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'

/** A hotel and its suppliers' rooms, as the service describes them. */

export interface HotelRecord {
  hotel_id: Id
  hotel_name: string
  hotel_name_en?: string
  hotel_score?: number | string
  star_rating?: number | string
  main_pic?: string
  /** Number of photos. */
  banner_counter?: number | string
  address?: string
  location_introduce?: string
  latitude?: number | string
  longitude?: number | string
  is_collection?: Flag
  /** Each is asked for its rooms separately. */
  supplier_list: (number | string)[]
  /** Markup, like `hotel_notes`. */
  hotel_introduce?: string
  hotel_notes?: string
  facilities_service: { icon?: string; option_name: string; option_value: string[] }[]
  fs_available_language?: { option_value: { icon?: string; option_value?: string }[] }
  fs_payment_method?: { option_value: { icon?: string }[] }
  share_info: { url?: string; share_content?: string }
}

/** A room's price and what it includes. Amounts are for one room and one night. */
export interface RoomPlan {
  booking_plan_id: string
  plan_name: string
  service_list: { icon?: string; service_name: string }[]
  is_able_to_cancel: Flag
  /** Markup. */
  cancel_rule?: string
  currency_code: string
  prepay_price: Amount
  qlm_discount_amount?: Amount
  /** Added to the price; 0 if included. */
  tax_fee?: Amount
  show_tax_fee?: string
  /** `color` is six hexadecimal digits. */
  plan_tag: { tag_name: string; color: string }[]
  surplus_room?: number | string
  is_offer_meal?: Flag | boolean
  /** "DOUBLE", "TWIN" or anything else. */
  room_bed_category?: string
  bed_type?: string
}

/** A room as sold by one supplier. */
export interface RoomType {
  room_type_id: Id
  room_type_name: string
  supplier_id: Id
  min_price?: Amount
  main_pic?: string
  banner: { img_url: string }[]
  plan_list: RoomPlan[]
}

export interface HotelPhotos {
  tag_list: { code: string; tag_name: string; counter: number | string }[]
  img_list: { tag?: string; img_url: string }[]
}
