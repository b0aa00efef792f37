import { asks } from '@/service/requests'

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

export interface HotelCommands {
  HOTEL_SEARCH_KEYWORD: {
    sends: { keyword: string; lan_type?: string; is_show_landmark: 1 }
    answers: HotelAnswer<{ place: HotelPlace[] }>
  }
  REGION_SEARCH: {
    sends: { lan_type: string }
    answers: HotelAnswer<{ grid_list: { name: string; city_list: City[] }[] }>
  }
}

export const askHotel = asks<HotelCommands>({
  HOTEL_SEARCH_KEYWORD: { data: { place: [{}] } },
  REGION_SEARCH: { data: { grid_list: [{ city_list: [{}] }] } },
})
