import type { Amount } from '@/service/money'
import type { Id } from '@/service/id'
/** Golf courses and their plans, as the service sends them. */

import type { FlashOffer, NearbyHotel, PackageOffer } from '@/booking/offers/offered'
import type { Flag } from '@/service/flags'

export type { FlashOffer, NearbyHotel, PackageOffer }

/** The price for a member's level. */
interface LevelPrice {
  level_price: Amount
  level_icon?: string
  /** The discount from the regular price. */
  concessions?: Amount
}

/** The plan's prices in the currency of the course's own country. */
export interface LocalPrices {
  show_price: Amount
  level_price: Amount
  qlm_price?: Amount
  fee_cash_adv?: Amount
  prepay_price: Amount
}

export interface CouponReward {
  /** 1 an amount, 2 a discount. */
  type_id: Flag
  total_value: string
  title_str: string
  apply_lan: string
}

export type CancelType = 'FREE_CANCEL' | 'CONDITION_CANCEL' | 'REFUSE_CANCEL'

/** A price for a window of tee times on one day. */
export interface Plan {
  id: Id
  /** 1 can be booked, 3 sold out, anything else not on sale on that day. */
  course_status: Flag
  course_status_msg: string
  time_begin: string
  time_to: string
  /** 0 for a single start time. */
  time_long: Flag
  is_fee: Flag
  sync_platform_type: string
  /** The original price of a special offer, or 0. */
  special_original_price: Amount
  /** Icon names and their titles, joined by "/". */
  service_content_img: string
  service_content_title: string
  service_item_name: string
  service_item_rule: string
  cancel_type: CancelType
  currency_code: string
  show_price: Amount
  is_member_level_discount: Flag
  member_level_price: LevelPrice
  local_currency_price?: LocalPrices
  is_qlm_discount: Flag
  qlm_discount_money: Amount
  deposit: Amount
  fee_cash_adv: Amount
  is_prepay: Flag
  is_cash: Flag
  prepay_price: Amount
  point_money: Amount
  give_coupon_info: CouponReward[]
  points_reward: Amount
}

export interface Offers {
  limit_discount_list: FlashOffer[]
  ball_and_hotel_list: PackageOffer[]
  trip_list: PackageOffer[]
}

/** A course in a list, with its plans of the day that was asked for. */
export interface ListedCourse extends Offers {
  golf_course_id: Id
  golf_course_name: string
  golf_course_name_en: string
  is_collection: Flag
  is_recommend: Flag
  images: string[]
  org_image: string
  lowest_price_30days: { price: Amount; currency_code: string; date: string }
  distance: string
  general_eval_point: Amount
  eval_num: Amount
  have_nearby_hotel: Flag | boolean
  have_car_route: Flag | boolean
  local_currency: string
  configured_date_counter: Amount
  comboList: Plan[]
  golf_course_latitude: Amount
  golf_course_longitude: Amount
  address_detail: string
  price: Amount
  currency_code: string
  /** Set by the app once all plans are shown. */
  is_open?: boolean
}

export interface CarRoute {
  route_id: Id
  route_img: string
  route_name: string
  currency: string
  price: Amount
}

interface RecommendedCourse {
  id: Id
  image: string
  course_name: string
  currency_code: string
  low_price: Amount
}

export interface ServiceGroup {
  /** 1 ways to pay, 2 facilities, 3 services with a price, 4 languages. */
  addition_type: Flag
  item_name: string
  golf_service: { icon_url: string; icon_name: string; currency_code?: string; price?: Amount }[]
}

export interface CourseDetail extends Offers {
  id: Id
  course_index_id: Id
  course_name: string
  course_name_en: string
  /** The same as `course_name_en`. */
  golf_course_name_en?: string
  total_eval: { general_eval_point: Amount; peop_total: Amount }
  course_video: { video_url: string; image_url: string } | null
  images: string[]
  course_longitude: Amount
  course_latitude: Amount
  display_address: string
  course_claim: string
  /** Rich text that the order form shows. */
  course_policy: string
  phone: string
  combo_list: Plan[]
  local_currency: string
  nearby_hotel_list: NearbyHotel[]
  car_list: CarRoute[]
  recommend_course_list: RecommendedCourse[]
  holes: Flag
  par: Flag
  distance: string
  rating: string
  slope: string
  course_style: string
  designer: string
  build_time: string
  introduction_detail: string
  ball_path_img_list: { images_url: string }[]
  golf_service_gr: ServiceGroup[]
  is_collection: Flag
  share: { url: string; content: string; img_thumb: string }
}

/** With the id that the page was opened with. All requests use it, except those for the album and reviews. */
export type ShownCourse = CourseDetail & { golf_course_id: string }
