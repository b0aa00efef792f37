import type { Flag } from '@/service/flags'
import { createAsk, type Answer } from '@/service/requests'

/** A banner's texts and target. */
export interface BannerInfo {
  activity_content_name?: string
  propaganda?: string
  course_id?: string | number
  hotel_id?: string | number
  /** A package or a flash-sale combo, as `combo_type` says. */
  travel_id?: string | number
  combo_type?: string
  banner_id?: string | number
  /** Regions, the most specific first. "0" if not set. */
  city?: string | number
  province?: string | number
  country?: string | number
  region_name?: string
}

export interface Banner {
  img: string
  /** In pixels, at the width of its column. */
  img_height: number | string
  activity_direction: string
  other_info: BannerInfo
  /** The day that the target opens with. */
  search_date?: string
  /** The URL for links. */
  wap_content?: string | null
}

export interface ViewedItem {
  type: string
  id: string | number
  name: string
  img: string
  score?: string | number
  review_num?: string | number
}

export interface MapGuide {
  id: string | number
  map_name: string
  image: string
}

/** The launch advert's picture and target. */
export interface AdvertPicture {
  img: string
  /** The web page for `url_type` 0. */
  url?: string
  data: { url_type: string | number; golfid?: string | number; keyword?: string; playdate?: string }
}

export interface HomeCommands {
  INDEX_BANNER_LIST: {
    sends: { page: number; page_size: number }
    answers: Answer<Banner[]> & { count?: number | string }
  }
  INDEX_MapGuide_LIST: { sends: { language: string }; answers: Answer<{ list: MapGuide[] }> }
  GET_USER_HISTORY: { sends: object; answers: Answer<ViewedItem[]> }
  GET_RECOMMENT_ACTIVITY: {
    sends: { lan_type: string }
    answers: { status: boolean | Flag; data?: { img2show: AdvertPicture } }
  }
}

export const askHome = createAsk<HomeCommands>({
  INDEX_BANNER_LIST: { data: [{ other_info: {} }] },
  INDEX_MapGuide_LIST: { data: { list: [{}] } },
  GET_USER_HISTORY: { data: [{}] },
  GET_RECOMMENT_ACTIVITY: { 'data?': { img2show: { data: {} } } },
})
