import type { Id } from '@/service/id'
import { createAsk, type Answer } from '@/service/requests'

/** A map of a place with its landmarks. */
export interface MapGuide {
  id: Id
  map_name: string
  image: string
}

export interface GuideRegion {
  region_id: Id
  region_name: string
}

/** Groups of recommended guides, shown below those of a region. */
export const guideGroups = {
  allList: 'searchMapGuideText1',
  hotList: 'searchMapGuideText2',
  worldList: 'searchMapGuideText3',
} as const
export type GuideGroup = keyof typeof guideGroups

interface GuideSearch {
  keyword?: string
  region_id?: string
  is_hot?: 1
  is_world?: 1
  /** Searches have no page number and load everything at once. */
  page_param: { page_size: number; page_number?: number }
}

export interface GuideInfo {
  base_info: {
    id: Id
    longitude: number | string
    latitude: number | string
    map_view_level: number | string
  }
  landmark_type_list: { key: string; val: string }[]
}

export type LandmarkType = 'HOT_MAP' | 'HOT_GUIDE' | 'PICK_COURSE' | 'PICK_HOTEL' | 'PICK_SKI'

export interface GuideLandmark {
  longitude: number | string
  latitude: number | string
  landmark_name: string
  image: string
  landmark_type: LandmarkType
  /** A page of the website, which the app may have too. */
  href: string
}

export interface GuideCommands {
  GETMapGuideList: { sends: GuideSearch; answers: Answer<{ list: MapGuide[]; total: number | string }> }
  GETMapGuideAreaList: { sends: object; answers: Answer<{ hot_place: GuideRegion[]; relation_place: GuideRegion[] }> }
  GETRECOMMENDDATA: { sends: object; answers: Answer<Record<GuideGroup, MapGuide[]>> }
  GETMapGuideInfo: { sends: { id: string }; answers: Answer<GuideInfo> }
  GETMapGuideLANDMARKList: {
    sends: { map_id: number | string; landmark_type: '' }
    answers: Answer<{ list: GuideLandmark[] }>
  }
}

export const askGuides = createAsk<GuideCommands>({
  GETMapGuideList: { data: { list: [{}] } },
  GETMapGuideAreaList: { data: { hot_place: [{}], relation_place: [{}] } },
  GETRECOMMENDDATA: { data: { allList: [{}], hotList: [{}], worldList: [{}] } },
  GETMapGuideInfo: { data: { base_info: {}, landmark_type_list: [{}] } },
  GETMapGuideLANDMARKList: { data: { list: [{}] } },
})
