import type { Id } from '@/service/id'
import type { HotelFields } from '@/service/hotel-fields'
import type { Amount } from '@/service/money'
import { createAsk } from '@/service/requests'
import type { HotelPhotos, HotelRecord, RoomType } from './hotel'

export { hotelFields } from '@/service/hotel-fields'

/** The hotel service has its own response format. */
export interface HotelAnswer<Data> {
  /** 1 is success. */
  code: number | string
  msg?: string
  data: Data
  /** As in `Answer`. */
  empty?: true
}

/** A region, hotel or landmark that matches a typed text. */
export interface HotelPlace {
  place_id: string
  place_name: string
  place_type: 'region' | 'hotel' | 'landmark'
  /** The surrounding region. */
  location?: string
  /** A hotel's lowest price per night, in CNY; 0 if unknown. */
  min_price?: number | string
  /** Only for regions; takes precedence over `place_id` and `place_name`. */
  region_id?: string
  name?: string
}

export interface City {
  region_id: string
  name: string
}

export interface HotArea {
  region_id: string
  name: string
  img?: string
}

export interface HotHotel {
  hotel_id: Id
  hotel_name: string
  hotel_en_name?: string
  address?: string
  main_img?: string
  /** In pixels. */
  img_height?: Amount
  star_rating: Amount
  /** In CNY. */
  price?: Amount
}

/** Lists are joined by commas. */
export interface HotelSearchRequest extends Partial<HotelFields> {
  /** The currency, which the map's search sends under this name. */
  current_code?: string
  date_from: string
  date_to: string
  room_count: number
  adults: number
  children: string
  /** "latitude,longitude", optionally followed by a radius in metres. */
  location?: string
  region_id?: string
  region_name?: string
  place_id?: string
  hotel_id?: ''
  district_id?: string
  page?: number
  page_size?: number
  /** 1 recommended, 2 price ascending, 3 price descending, 4 the service's default, 5 best rated. */
  sort_by?: number
  price_from?: number | ''
  price_to?: number | ''
  filter_options?: string
  brand_id?: string
  room_category?: ''
  options?: ''
}

export interface FoundHotel {
  hotel_id: Id
  hotel_name: string
  hotel_name_en?: string
  img_url?: string
  extra_img: string[]
  score?: number | string
  star_rating: Amount
  distance?: string
  address?: string
  facilities: string[]
  min_price?: { price: Amount; currency_code: string }
  /** Added to the price; 0 if included. */
  tax_fee?: Amount
  meal_str?: string
  latitude: Amount
  longitude: Amount
}

interface HotelOption {
  code: string
  name: string
}
export interface OptionGroup extends HotelOption {
  items: HotelOption[]
}
export interface HotelOptions {
  /** The first group is the star rating. */
  options: OptionGroup[]
  brand: { id: Id; name: string }[]
  max_price: Amount
  currency_code: string
}

export interface LandmarkType {
  id: Id
  code: string
  type_name: string
}
export interface Landmark {
  landmark_name: string
  latitude: Amount
  longitude: Amount
  child_list: { child_name: string; latitude: Amount; longitude: Amount }[]
}
export interface District {
  region_id: string
  region_name: string
}

interface StayFields {
  start_date: string
  end_date: string
  room_count: number
  /** Per room. */
  adults: number
}

export interface HotelCommands {
  /** The hotel's ID is part of the URL. */
  HOTEL_DETAIL: {
    /** Empty if only the name or the position is needed. Here, `children` is a number. */
    sends: Partial<StayFields & { lan_type: string; children: number }>
    answers: HotelAnswer<HotelRecord>
  }
  /** The rooms of one supplier. `children` is a list of ages, joined by commas. */
  HOTEL_ROOM_BY_SUPPLIER: {
    sends: HotelFields & StayFields & { hotel_id: string; children: string; supplier_id: number | string }
    answers: HotelAnswer<{ room_type_list: RoomType[] }>
  }
  HOTEL_IMAGES: { sends: { img_type: 'hotel_banner'; key_id: string }; answers: HotelAnswer<HotelPhotos> }
  HOTEL_INDEX_HOTLIST: {
    sends: { region_id: string; show_hotel: 0 | 1 }
    answers: HotelAnswer<{ hot_area: HotArea[]; hot_hotel: HotHotel[] }>
  }
  HOTEL_SEARCH: { sends: HotelSearchRequest; answers: HotelAnswer<{ total: Amount; hotel: FoundHotel[] }> }
  HOTEL_OPTIONS_V2: { sends: HotelFields; answers: HotelAnswer<HotelOptions> }
  GETCITYCHILD: { sends: HotelFields & { region_id: string }; answers: HotelAnswer<District[]> }
  GETALLLANDMARKTYPE: { sends: HotelFields & { city_id: string }; answers: HotelAnswer<LandmarkType[]> }
  GETLANDMARKBYTYPE: {
    sends: HotelFields & { type_id: number | string; city_id: string }
    answers: HotelAnswer<Landmark[]>
  }
  HOTEL_SEARCH_KEYWORD: {
    sends: { keyword: string; lan_type?: string; is_show_landmark: 1 }
    answers: HotelAnswer<{ place: HotelPlace[] }>
  }
  REGION_SEARCH: {
    sends: { lan_type: string }
    answers: HotelAnswer<{ grid_list: { name: string; city_list: City[] }[] }>
  }
}

export const askHotel = createAsk<HotelCommands>({
  HOTEL_DETAIL: {
    data: {
      supplier_list: [],
      facilities_service: [{ option_value: [] }],
      'fs_available_language?': { option_value: [{}] },
      'fs_payment_method?': { option_value: [{}] },
      share_info: {},
    },
  },
  HOTEL_ROOM_BY_SUPPLIER: {
    data: { room_type_list: [{ banner: [{}], plan_list: [{ service_list: [{}], plan_tag: [{}] }] }] },
  },
  HOTEL_IMAGES: { data: { tag_list: [{}], img_list: [{}] } },
  HOTEL_INDEX_HOTLIST: { data: { hot_area: [{}], hot_hotel: [{}] } },
  HOTEL_SEARCH: { data: { hotel: [{ extra_img: [], facilities: [] }] } },
  HOTEL_OPTIONS_V2: { data: { options: [{ items: [{}] }], brand: [{}] } },
  GETCITYCHILD: { data: [{}] },
  GETALLLANDMARKTYPE: { data: [{}] },
  GETLANDMARKBYTYPE: { data: [{ child_list: [{}] }] },
  HOTEL_SEARCH_KEYWORD: { data: { place: [{}] } },
  REGION_SEARCH: { data: { grid_list: [{ city_list: [{}] }] } },
})

export { hotelQuery, readSearch } from './hotel-search'
export { mapSearch } from './list/map-search'
