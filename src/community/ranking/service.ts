import type { Flag } from '@/service/flags'
import { createAsk, type Answer } from '@/service/requests'

export interface SubRegion {
  region_id: string | number
  region_name: string
  region_type: Flag
}
/** A continent with its countries. */
export interface Area {
  name: string
  continent_id: string | number
  children: SubRegion[]
}

/** A course with its rank in each of its regions. */
export interface RankedCourse {
  id: string | number
  image?: string
  world?: Flag
  continent?: Flag
  country?: Flag
  province?: Flag
  city?: Flag
  course_name: string
  english_name?: string
  region_name?: string
  eval_point_avg?: Flag
  ranking_reason?: string
  world_image?: string
  continents_image?: string
  national_flag?: string
  continents_id: string | number
  continents_name: string
  country_id: string | number
  country_region_type: Flag
  country_name: string
}

export interface RankingCommands {
  TOP100AREA: { sends: object; answers: Answer<Area[]> }
  TOP100AREACHILDREN: { sends: { region_id: string | number }; answers: Answer<SubRegion[]> }
  TOP100INDEX: {
    sends: { page: number; region_id: string | number; region_type: Flag; sort_by: string }
    answers: Answer<{ list: RankedCourse[]; page_count?: Flag }>
  }
  HOT_AREA: {
    sends: object
    answers: Answer<{
      continent_list: { id: string | number; continent_id: string | number; continent_name: string }[]
      region_list: SubRegion[]
    }>
  }
}

export const askRanking = createAsk<RankingCommands>({
  TOP100AREA: { data: [{ children: [{}] }] },
  TOP100AREACHILDREN: { data: [{}] },
  TOP100INDEX: { data: { list: [{}] } },
  HOT_AREA: { data: { continent_list: [{}], region_list: [{}] } },
})
