import type { Id } from '@/service/id'
import type { Amount } from '@/service/money'
import { createAsk, type Answer, type Outcome } from '@/service/requests'
import type { Shape } from '@/service/shapes'
import type { FoundHoliday } from '../list/holiday'
import type { Itinerary } from '../service'

interface NamedHoliday {
  id: Id
  title: string
}

interface HolidayRegion {
  region_id: Id
  region_name: string
  /** The surrounding region. */
  place: string
  region_type: number | string
}

/** Has a status only if the request was refused. */
export interface KeywordHolidays extends Outcome {
  area_list: HolidayRegion[]
  /** Golf-and-hotel packages; the other list has plain ones. */
  tourism_list: NamedHoliday[]
  tourism_travel_list: NamedHoliday[]
}

export interface Theme {
  img: { img: string }[]
  /** A video and its poster. */
  url?: string
  snapshot_url?: string
  trip_banner_title: string
  trip_banner_subtitle?: string
  trip_banner_content?: string
}

/** An item related to a theme. Its fields depend on its kind. */
export interface Related {
  id: Id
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
  /** In CNY, except for courses and ski resorts. */
  price?: Amount | { currency_code: string; prepay_price: Amount } | null
  original_price?: Amount
  /** Seconds until a sale ends. */
  surplus_time?: Amount
}

export interface ThemeProduct extends Omit<Itinerary, 'vice_title'> {
  tag_id?: Id
  subheading?: string
  vice_title?: string
}

interface Shared {
  title: string
  url: string
  content: string
  img_thumb: string
}

/** Pages are counted from 1. */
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
  /** A list of topics, or a record of topics by key. */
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
