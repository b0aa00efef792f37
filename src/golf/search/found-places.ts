import { $date } from '@/service/dates'
import { succeeded } from '@/service/requests'
import type { ListPage } from '@/ui/list/paged-list'
import type { GolfDestination } from './destination'
import { askGolf, type KeywordResults, type Landmark } from '../service'

interface FoundPlace {
  destination: GolfDestination
  /** Where it lies. */
  place: string
  /** How many courses an area has. */
  courses?: number
}

const landmark = ({ name, address, location: { lat, lng } }: Landmark): FoundPlace => ({
  destination: { name, type: 'landmark', latitude: String(lat), longitude: String(lng) },
  place: address,
})

/** Areas, then courses, then landmarks, as the service has them in order. */
const placesOf = ({ area_list, course_list, landmark_list, landmark_list_abroad }: KeywordResults): FoundPlace[] => [
  ...area_list.map(({ region_id, region_name, place, course_counter }): FoundPlace => ({
    destination: { id: String(region_id), name: region_name, type: 'region' },
    place,
    courses: course_counter,
  })),
  ...course_list.map(({ id, course_name, place }): FoundPlace => ({
    destination: { id: String(id), name: course_name, type: 'golf' },
    place,
  })),
  ...[...landmark_list, ...landmark_list_abroad].map(landmark),
]

/** Finds where one could play by part of its name. */
export const findPlaces = async (keyword: string, withLandmarks: boolean): Promise<ListPage<FoundPlace>> => {
  const fields = { keyword, playDate: $date.getCurrentDate(), is_landmark: withLandmarks ? (1 as const) : undefined }
  const answer = await askGolf('SEARCH_COURSE_BY_KEYWORD', fields, { method: 'GET' })
  return succeeded(answer) ? { rows: placesOf(answer), more: false } : { refused: answer.reason ?? '' }
}
