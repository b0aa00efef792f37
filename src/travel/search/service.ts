import type { Amount } from '@/service/money'
import { createAsk, type Answer, type Outcome } from '@/service/requests'
import type { Shape } from '@/service/shapes'
import type { FoundHoliday } from '../list/holiday'
import type { Itinerary } from '../service'

interface NamedHoliday {
  id: number | string
  title: string
}

interface HolidayRegion {
  region_id: number | string
  region_name: string
  /** Where it lies. */
  place: string
  region_type: number | string
}

/** It says how it went only where it is refused. */
export interface KeywordHolidays extends Outcome {
  area_list: HolidayRegion[]
  /** With golf and hotel. */
  tourism_list: NamedHoliday[]
  tourism_travel_list: NamedHoliday[]
}

export interface Theme {
  img: { img: string }[]
  /** Of a video, and its picture. */
  url?: string
  snapshot_url?: string
  trip_banner_title: string
  trip_banner_subtitle?: string
  trip_banner_content?: string
}

/** Something that goes with a theme: which fields there are depends on what it is. */
export interface Related {
  id: number | string
  img: string
  title: string
  area_title?: string
  vice_title?: string
  title_en?: string
  address?: string
  score?: Amount
  review_num?: Amount
  star_rating?: Amount
  combo_type?: string
  /** In CNY, but for courses and ski resorts. */
  price?: Amount | { currency_code: string; prepay_price: Amount } | null
  original_price?: Amount
  /** Seconds until a sale ends. */
  surplus_time?: Amount
}

export interface ThemeProduct extends Omit<Itinerary, 'vice_title'> {
  tag_id?: string | number
  subheading?: string
  vice_title?: string
}

interface Shared {
  title: string
  url: string
  content: string
  img_thumb: string
}

/** Lists count their pages from 1. */
interface Page {
  page: number
  page_size: number
}

export interface TravelSearchCommands {
  KEYWORD_TOURISM_V2: { sends: { language: string; keyword: string }; answers: KeywordHolidays }
  TRAVEL_UNION_LIST: {
    sends: Page & { keyword: string; region: string; regionLevel: string }
    answers: Answer<FoundHoliday[]>
  }
  GET_BANNER_RELATION_LIST: {
    sends: Page & { trip_banner_id: string; price_sort: number; tag_ids: string | number }
    answers: Answer<{ header: Theme; list: FoundHoliday[] }>
  }
  GET_THEME_ACTIVITY_LISTL: {
    sends: { theme_id: string | number; theme_title: string }
    answers: Answer<{ list: ThemeProduct[] }>
  }
  /** A list of topics, or a record of them by their keys. */
  GET_TRIP_LABEL_LIST: { sends: object; answers: Answer<unknown> }
  GETBANNERRELATIONLISTV2: {
    sends: Page & { trip_banner_id: string; relation_type: number }
    answers: Answer<{ list: Related[]; header?: Theme; share?: Shared }>
  }
}

export const keywordLists: Shape<KeywordHolidays> = {
  area_list: [{}],
  tourism_list: [{}],
  tourism_travel_list: [{}],
}

export const askTravelSearch = createAsk<TravelSearchCommands>({
  KEYWORD_TOURISM_V2: keywordLists,
  TRAVEL_UNION_LIST: { data: [{ trip_label_name_arr: [] }] },
  GET_BANNER_RELATION_LIST: { data: { header: { img: [{}] }, list: [{ trip_label_name_arr: [] }] } },
  GET_THEME_ACTIVITY_LISTL: { data: { list: [{ data: {} }] } },
  GETBANNERRELATIONLISTV2: { data: { list: [{}], 'header?': { img: [{}] } } },
})
