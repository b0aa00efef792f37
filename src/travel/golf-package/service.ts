import { travelOrderStates } from '../order/states'
import { askTravel } from '../service'
import { createChange } from '@/service/change'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, type Answer, dataOf } from '@/service/requests'

/** Golf-and-hotel packages. All prices are in CNY. */

export interface Departure {
  travel_date: string
  share_price: Amount
}

export interface GolfPackage {
  travel_info: {
    title: string
    travel_sn: string
    browse_num: Amount
    /** Per guest. */
    lowest_price: Amount
    image: string
    /** Markup, like the following texts. */
    recom_reason?: string
    product_detail?: string
    cost_explain?: string
    book_notice?: string
    book_process?: string
    clause_explain?: string
  }
  img_list: { img: string }[]
  /** Empty if the package is only sold by phone. */
  data_list: Departure[]
}

export interface PackageHotel {
  travel_hotel_id: Flag
  city: string
  check_date_m: string
  check_out_date_m: string
  hotel_name: string
  address: string
  image: string
  room_name: string
  bed_type: string
  is_breakfast: Flag
  room_num_min: Flag
  room_num_max: Flag
  /** Surcharge by number of rooms. */
  room_num_price?: Record<string, Amount> | Amount[]
}

export interface PackageCourse {
  travel_course_id: Flag
  city_name: string
  play_num: Amount
  play_date_m: string
  course_name: string
  address_detail: string
  image: string
  service_content_img_arr_pc: string[]
  tee_time: { time_name: string; time: string }[]
}

interface Service {
  type_name: string
  service_name: string
  unit_count: Flag
}

/** Costs `total_unit` times `unit_price`; the number of units is fixed. */
export interface OptionalService extends Service {
  total_unit: Flag
  unit_price: Amount
  /** Above 0 if selected by default. */
  selected: Flag
}

/** The options of a package for a day and number of travellers. */
export interface PackageOffer {
  travel_info: { title: string; travel_sn: string; price_type: Flag }
  num: Amount
  travel_date: string
  /** With the minimum number of rooms and the services selected by default. */
  total_price: Amount
  hotel_list: { hotel: PackageHotel[] }
  course_list: PackageCourse[]
  service_arr: {
    give: (Service & { total_price: Amount })[]
    product: (OptionalService & { travel_service_id: Flag; total_price: Amount; add_time: Flag })[]
  }
  service_city: { city_name: string; service_list: (OptionalService & { city_id: Flag })[] }[]
}

/** Values by the index of their service; an empty text if there are none. */
type ByIndex<Kind> = Record<string, Kind> | ''

export interface CustomisedPackage {
  tourism_id: string
  total_price: number
  uuid: '1'
  hotel: Flag[]
  hotel_num: Flag[]
  hotel_price: Amount[]
  course: Flag[]
  course_time: string[]
  product: ByIndex<Flag>
  product_num: ByIndex<Flag>
  product_price: ByIndex<Amount>
  product_date: ByIndex<Flag>
  city: ByIndex<Flag>
  city_num: ByIndex<Flag>
  city_price: ByIndex<Amount>
  city_date: ByIndex<string>
}

export interface PackageRequest {
  names: string[]
  /** Countries by traveller, up to the last one entered. */
  countrys: (string | null)[]
  remarks: string
  /** The coupon's number. */
  serial_num: string
  name: string
  phone: string
  area_code: string
  email: string
  tourism_id: string
  uuid: string
  total_price: number
  use_points: number
  order_source: number
}

/** The service keeps the customised package in the session, so the order itself doesn't repeat it. */
export interface GolfPackageCommands {
  TRAVEL_INFO: {
    sends: { tourism_id: string }
    answers: Answer<GolfPackage> & { share?: { url: string; content: string } }
  }
  GET_PRICE_ROOM: {
    sends: { tourism_id: string; travel_date: string; travel_num: number }
    answers: Answer<{ total_price: Amount }>
  }
  TRAVEL_ONE: {
    sends: { tourism_id: string; date: string; num: string; uuid: string }
    answers: Answer<PackageOffer>
  }
  TRAVEL_TWO: { sends: CustomisedPackage; answers: Answer }
  TRAVEL_FOUR: { sends: PackageRequest; answers: Answer<{ order_id: string }> }
  CANCEL_RULE: { sends: { order_id: string; cancel_remark: string }; answers: Answer }
}

export const askGolfPackage = createAsk<GolfPackageCommands>({
  TRAVEL_INFO: { data: { travel_info: {}, img_list: [{}], data_list: [{}] } },
  GET_PRICE_ROOM: { data: {} },
  TRAVEL_ONE: {
    data: {
      travel_info: {},
      hotel_list: { hotel: [{}] },
      course_list: [{ service_content_img_arr_pc: [], tee_time: [{}] }],
      service_arr: { give: [{}], product: [{}] },
      service_city: [{ service_list: [{}] }],
    },
  },
  TRAVEL_FOUR: { data: {} },
})

export const changeGolfPackage = createChange<GolfPackageCommands>({
  CANCEL_RULE: {
    isDone: async ({ order_id }) => {
      const { order_status } = dataOf(await askTravel('SEE_ORDER_INFO', { order_id }))
      return travelOrderStates.BALL_AND_HOTEL[order_status]?.tab === 'cancelled'
    },
  },
})
