import type { Amount } from '@/service/money'
import { $date } from '@/service/current-dates'
import type { FoundPlace } from '@/pickers/places/found-place'
import { pageOf } from '@/ui/list/paged-list'
import type { GolfDestination } from '../pages'
import { askGolf, type KeywordResults } from '../service'

interface GolfPlace extends FoundPlace {
  destination: GolfDestination
  /** The number of courses in a region. */
  courses?: Amount
}

const icons = { region: 'pin', golf: 'golf', landmark: 'flag' }
const found = (destination: Required<Pick<GolfDestination, 'type'>> & GolfDestination, where: string): GolfPlace => ({
  destination,
  name: destination.name,
  icon: icons[destination.type],
  where,
})

/** Regions, then courses, then landmarks, in the service's order. */
const placesOf = ({ area_list, course_list, landmark_list, landmark_list_abroad }: KeywordResults): GolfPlace[] => [
  ...area_list.map(({ region_id, region_name, place, course_counter }) => ({
    ...found({ id: String(region_id ?? ''), name: region_name, type: 'region' }, place),
    courses: course_counter,
  })),
  ...course_list.map(({ id, course_name, place }) =>
    found({ id: String(id ?? ''), name: course_name, type: 'golf' }, place),
  ),
  ...[...landmark_list, ...landmark_list_abroad]
    .filter(({ location: { lat, lng } }) => lat && lng)
    .map(({ name, address, location: { lat, lng } }) =>
      found({ name, type: 'landmark', latitude: String(lat), longitude: String(lng) }, address),
    ),
]

/** Finds regions, courses and landmarks by a part of their name. */
export const findPlaces = async (keyword: string, withLandmarks: boolean) => {
  const fields = { keyword, playDate: $date.getCurrentDate(), is_landmark: withLandmarks ? (1 as const) : undefined }
  const answer = await askGolf('SEARCH_COURSE_BY_KEYWORD', fields)
  return pageOf(answer, placesOf)
}
