import type { Amount } from '@/service/money'
import type { Flag } from '@/service/flags'
import type { Id } from '@/service/id'
import { createAsk, type Answer } from '@/service/requests'
import type { Shape } from '@/service/shapes'
import type { CourseDetail, ListedCourse, NearbyHotel, Offers, Plan } from './course'

export type SortCode = 'DEFAULT' | 'PRICE_DESC' | 'PRICE_ASC' | 'GENERANCE_EVAL' | 'DISTANCE_ASC' | 'DISTANCE_DESC'

export interface CourseSearch {
  keyword?: string
  region?: string
  latitude?: string
  longitude?: string
  playDate: string
  page: number
  page_size: number
  orderBy?: SortCode
  language_type?: string
  /** 1 morning, 2 afternoon. */
  playTime?: number
  /** Price band, 1 to 4. */
  price?: Amount
  /** 1 in advance, 2 at the course. */
  payType?: number
  /** Metres. */
  distance?: number
  is_show_fee?: 1
  is_uniapp?: '1'
}

export interface CourseList {
  succeed: Flag
  reason?: string
  golfList: ListedCourse[]
  filter: { course_total: Amount }
  share: { title: string; url: string; content: string; img_thumb: string }
}

export interface Landmark {
  name: string
  address: string
  location: { lat: string; lng: string }
}

export interface KeywordResults {
  succeed: Flag
  reason?: string
  area_list: { region_id: string; region_name: string; place: string; course_counter: Amount }[]
  course_list: { id: Id; course_name: string; place: string }[]
  landmark_list: Landmark[]
  landmark_list_abroad: Landmark[]
}

export interface Destination {
  region_name: string
  region_id: string
  addr?: string
}

type PicturedDestination = Destination & { image: string }

export interface PopularCountry {
  name: string
  /** The most popular places. */
  image: PicturedDestination[]
  /** All places by region. */
  list: { name: string; list: Destination[] }[]
}

export interface PopularDestinations {
  head_image: { image: string; addr: string; region_id: string }[]
  /** The continents. */
  area_type: { name: string; list: PopularCountry[] }[]
}

export interface PopularCourse {
  data: { golfid: Id }
  img: string
  img_height: Amount
  addr: string
  title: string
  subheading: string
  score: Amount
  review_num: Amount
  min_price?: { currency_code: string; prepay_price: Amount }
}

export interface Article {
  new_id: Id
  title_img: string
  title: string
  avatar: string
  author_name: string
}

export interface OfficialPictures {
  video_list: { image_url: string; video_url: string }[]
  labels: { label_id: Id; label_name: string; nums: Amount; image_list: string[] }[]
  image_list: { images_url: string }[]
}

export interface Hole {
  id: Id
  name: string
  ball_path_thumbnail: string
  ball_path_video: string
  design_image_list: string[]
  real_image_list: string[]
}

export interface PlayerPhoto {
  img: string
  content: string
}

interface AlbumQuery {
  language_type: string
  course_id: string
  course_index_id: string
}

export interface GolfCommands {
  GOLF_LIST: { sends: CourseSearch; answers: CourseList }
  COURSE_DETAIL: { sends: { golf_course_id: string; playDate: string; is_uniapp?: '1' }; answers: Answer<CourseDetail> }
  /** The days that can be booked, with their prices. */
  COURSE_PRICE_LIST: {
    sends: { course_id: string }
    answers: Answer<{ combo_list: { bdate: number | string; result: string; currency_code: string }[] }>
  }
  SEARCH_COURSE_BY_KEYWORD: { sends: { keyword: string; playDate: string; is_landmark?: 1 }; answers: KeywordResults }
  GET_HOT_GOLF_LIST: { sends: object; answers: Answer<PopularDestinations> }
  ACTIVITIES: {
    sends: { plan_type: 'COURSE'; page: number; page_size: number }
    answers: { status: boolean; data: PopularCourse[]; count: Amount }
  }
  GET_COURSE_HOTEL_LIST: { sends: { course_id: string }; answers: Answer<NearbyHotel[]> }
  GET_COURSE_RELATED_NEWS_LIST: { sends: { course_id: string }; answers: Answer<Article[]> }
  GETOFFICIALIMAGES: { sends: AlbumQuery; answers: Answer<OfficialPictures> }
  GETBALLPATHIMAGES: { sends: AlbumQuery; answers: Answer<Hole[]> }
  GETCOMMENTIMAGESNEW: {
    sends: AlbumQuery & { page: number; nums: number }
    answers: Answer<{ list: PlayerPhoto[]; total: Amount }>
  }
}

const offers: Shape<Offers> = { limit_discount_list: [{}], ball_and_hotel_list: [{}], trip_list: [{}] }
const plan: Shape<Plan> = { member_level_price: {}, give_coupon_info: [{}] }

export const askGolf = createAsk<GolfCommands>({
  GOLF_LIST: {
    golfList: [{ ...offers, images: [], lowest_price_30days: {}, comboList: [plan] }],
    filter: {},
    share: {},
  },
  COURSE_DETAIL: {
    data: {
      ...offers,
      total_eval: {},
      images: [],
      combo_list: [plan],
      nearby_hotel_list: [{}],
      car_list: [{}],
      recommend_course_list: [{}],
      ball_path_img_list: [{}],
      golf_service_gr: [{ golf_service: [{}] }],
      share: {},
    },
  },
  COURSE_PRICE_LIST: { data: { combo_list: [{}] } },
  SEARCH_COURSE_BY_KEYWORD: {
    area_list: [{}],
    course_list: [{}],
    landmark_list: [{ location: {} }],
    landmark_list_abroad: [{ location: {} }],
  },
  GET_HOT_GOLF_LIST: {
    data: { head_image: [{}], area_type: [{ list: [{ image: [{}], list: [{ list: [{}] }] }] }] },
  },
  ACTIVITIES: { data: [{ data: {} }] },
  GET_COURSE_HOTEL_LIST: { data: [{}] },
  GET_COURSE_RELATED_NEWS_LIST: { data: [{}] },
  GETOFFICIALIMAGES: { data: { video_list: [{}], labels: [{ image_list: [] }], image_list: [{}] } },
  GETBALLPATHIMAGES: { data: [{ design_image_list: [], real_image_list: [] }] },
  GETCOMMENTIMAGESNEW: { data: { list: [{}] } },
})
