import type { HotelFields } from '@/service/hotel-fields'
import type { Amount } from '@/service/money'
import { createAsk } from '@/service/requests'
import type { HotelPhotos, HotelRecord, RoomType } from './hotel'

export { hotelFields } from '@/service/hotel-fields'

/** Hotels have a service of their own, with an envelope of its own. */
export interface HotelAnswer<Data> {
  /** 1 is success. */
  code: number | string
  msg?: string
  data: Data
}

/** A region, a hotel or a landmark that a typed text finds. */
export interface HotelPlace {
  place_id: string
  place_name: string
  place_type: 'region' | 'hotel' | 'landmark'
  /** Where it lies. */
  location?: string
  /** From what a hotel costs for a night, in CNY; 0 where that is not known. */
  min_price?: number | string
  /** A region may also be named in this way. */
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

/** Its price is in CNY. */
export interface HotHotel {
  hotel_id: number
  hotel_name: string
  hotel_en_name?: string
  address?: string
  main_img?: string
  /** Of the picture, in pixels. */
  img_height?: number
  star_rating: number
  price?: Amount
}

/** Lists go as texts with commas. */
export interface AskedHotels extends Partial<HotelFields> {
  /** The currency, as the map's search names it. */
  current_code?: string
  date_from: string
  date_to: string
  room_count: number
  adults: number
  children: string
  /** Latitude and longitude, and how far around in metres. */
  location?: string
  region_id?: string
  region_name?: string
  place_id?: string
  hotel_id?: ''
  district_id?: string
  page?: number
  page_size?: number
  /** 1 recommended, 2 the cheapest first, 3 the dearest first, 5 the best first; 4 as the service likes. */
  sort_by?: number
  price_from?: number | ''
  price_to?: number | ''
  filter_options?: string
  brand_id?: string
  room_category?: ''
  options?: ''
}

export interface FoundHotel {
  hotel_id: number
  hotel_name: string
  hotel_name_en?: string
  img_url?: string
  extra_img: string[]
  score?: number | string
  star_rating: number
  distance?: string
  address?: string
  facilities: string[]
  min_price?: { price: Amount; currency_code: string }
  /** What comes on top of the price; 0 where it is in it. */
  tax_fee?: Amount
  meal_str?: string
  latitude: number
  longitude: number
}

interface HotelOption {
  code: string
  name: string
}
export interface OptionGroup extends HotelOption {
  items: HotelOption[]
}
export interface HotelOptions {
  /** The first is about stars. */
  options: OptionGroup[]
  brand: { id: number; name: string }[]
  max_price: number
  currency_code: string
}

export interface LandmarkType {
  id: number | ''
  code: string
  type_name: string
}
export interface Landmark {
  landmark_name: string
  latitude: number
  longitude: number
  /** Its parts. */
  child_list: { child_name: string; latitude: number; longitude: number }[]
}
export interface District {
  region_id: string
  region_name: string
}

/** Who stays, and when. */
interface AskedStay {
  start_date: string
  end_date: string
  room_count: number
  /** In one room. */
  adults: number
}

export interface HotelCommands {
  /** The hotel's number stands in the address. */
  HOTEL_DETAIL: {
    /** Nothing, where only the place or the name is wanted; here `children` is their number. */
    sends: Partial<AskedStay & { lan_type: string; children: number }>
    answers: HotelAnswer<HotelRecord>
  }
  /** What one supplier sells. `children` are their ages, with commas. */
  HOTEL_ROOM_BY_SUPPLIER: {
    sends: HotelFields & AskedStay & { hotel_id: string; children: string; supplier_id: number | string }
    answers: HotelAnswer<{ room_type_list: RoomType[] }>
  }
  HOTEL_IMAGES: { sends: { img_type: 'hotel_banner'; key_id: string }; answers: HotelAnswer<HotelPhotos> }
  HOTEL_INDEX_HOTLIST: {
    sends: { region_id: string; show_hotel: 0 | 1 }
    answers: HotelAnswer<{ hot_area: HotArea[]; hot_hotel: HotHotel[] }>
  }
  HOTEL_SEARCH: { sends: AskedHotels; answers: HotelAnswer<{ total: number; hotel: FoundHotel[] }> }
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
