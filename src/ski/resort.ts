/** Ski resorts and their tickets as the booking service describes them. */

import type { FlashOffer, NearbyHotel, PackageOffer } from '@/booking/offers/offered'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'

/** A ticket for one day. Orders identify it by resort, plan and price. */
export interface SkiPlan {
  skiing_id: Flag
  skiing_plan_id: Flag
  price_id: Flag
  plan_name: string
  plan_options_icon: { image: string; name: string }[]
  plan_options_str: string
  /** Rich text; may be empty. */
  booking_intro: string
  /** 1 no cancellation, 2 conditional. */
  cancel_type: Flag
  cancel_rule: string
  /** 1 is paid in advance, anything else at the resort. */
  price_type: Flag
  show_price: Amount
  currency_code?: string
}

interface Named {
  skiing_id: Flag
  skiing_name: string
  skiing_name_en?: string
  longitude: Amount
  latitude: Amount
}

/** A resort in a list, with its tickets for the requested day. */
export interface ListedResort extends Named {
  image: string
  skiing_score: Amount
  skiing_review_count: Amount
  other_info: Partial<Record<'number_of_slopes' | 'ski_length' | 'number_of_cables' | 'maximum_slope', Amount>>
  have_nearby_hotel: Flag | boolean
  have_car_route: Flag | boolean
  plan_list: SkiPlan[]
  /** Number of bookable days in the season. */
  days_of_setting_price: Amount
  open_skiing_date_explain: string
  trip_list: PackageOffer[]
  limit_discount_list: FlashOffer[]
  /** The lowest price of the day, if there are tickets. */
  low_price?: Amount
  currency_code?: string
}

/** Shares are sent as "45%". Any field may be missing. */
export type SlopeInfo = Partial<
  Record<
    | 'primary_ramp'
    | 'intermediate_ramp'
    | 'advanced_ramp'
    | 'uncompressed_snow'
    | 'pressure_snow'
    | 'cat_jumping_ski'
    | 'number_of_slopes'
    | 'ski_length'
    | 'height_drop'
    | 'wave'
    | 'maximum_slope'
    | 'snow_thickness',
    string
  >
> & {
  /** 1 ungroomed, 2 groomed. */
  snow_quality?: Flag
  runs_image_list: string[]
}

interface ResortReview {
  avatar: string
  nick_name: string
  rating_overall: Amount
  content: string
}

export interface ResortDetail extends Named {
  skiing_score: Amount
  image: string
  media_list: string[]
  full_address: string
  open_skiing_date_explain: string
  open_skiing_time_explain: string
  /** Rich texts. */
  skiing_traffic: string
  skiing_info: string
  plan_list: SkiPlan[]
  trip_list: PackageOffer[]
  limit_discount_list: FlashOffer[]
  nearby_hotel_list: NearbyHotel[]
  eval_list: ResortReview[]
  is_collection: Flag
  share: { url: string; content: string }
  ski_info: SlopeInfo
  skiing_facility: { facility_name: string; facility_info: string }[]
  cableway_info: Partial<Record<'cable_car_brand' | 'cable_car_capacity' | 'total_length_of_cableway', string>>
  checkbox_cable_car: { icon: string; count: Amount; dict_comment: string }[]
  /** The first group has the payment methods accepted there. */
  checkbox_service: { child: { icon: string }[] }[]
}

export interface WeatherDay {
  date_str: string
  work_str: string
  /** The folder and the name of its picture. */
  weather_icon_url: string
  weather_icon: string
  /** In degrees Celsius. */
  temp: Amount
  temp_min: Amount
  temp_max: Amount
  /** In metres a second. */
  wind_speed: Amount
  /** In millimetres. */
  rain: Amount
}
