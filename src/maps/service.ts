import type { FoundHotel } from '@/hotels/service'
import { stored } from '@/phone/storage'
import type { Flag } from '@/service/flags'
import type { ListedResort } from '@/ski/service'
import { createAsk, type Answer } from '@/service/requests'
import type { Sector } from '@/ui/map/spots'

type Degrees = number | string

/** A course, as far as the map tells of it. */
export interface MapCourse {
  golf_course_id: number | string
  golf_course_name: string
  golf_course_name_en: string
  /** Its short name; lists come without. */
  abbr?: string
  org_image: string
  general_eval_point: number | string
  eval_num: number | string
  is_collection: Flag
  /** Without a price nothing is on sale online. */
  lowest_price_30days: { price?: number | string; currency_code?: string }
  /** On how many days it can be booked. */
  configured_date_counter: number | string
  golf_course_longitude: Degrees
  golf_course_latitude: Degrees
}

/** How many courses lie around a point. */
export interface CourseCount {
  longitude: Degrees
  latitude: Degrees
  count: number | string
}

type Corner = [latitude: number, longitude: number]

/** From the north-west to the south-east, as one reads. */
export const cornersOf = ({ north, south, east, west }: Sector): Corner[] => [
  [north, west],
  [north, east],
  [south, west],
  [south, east],
]

export interface MapsCommands {
  GET_COURSE_COUNT_BY_LATLNG_RANGE: { sends: { coordinate: Corner[] }; answers: Answer<CourseCount[]> }
  GET_COURSE_BY_LATLNG: { sends: { coordinate: Corner[]; is_uniapp: 1 }; answers: Answer<MapCourse[]> }
}

export const askMaps = createAsk<MapsCommands>({
  GET_COURSE_COUNT_BY_LATLNG_RANGE: { data: [{}] },
  GET_COURSE_BY_LATLNG: { data: [{ lowest_price_30days: {} }] },
})

/** What the lists had loaded when the map was opened from them. */
export const markList = stored<MapCourse[]>('markList', 'personal', [{}])

/** The ski resorts, likewise. */
export const skiMarkList = stored<ListedResort[]>('skiingMarkList', 'personal', [{}])
export const hotelMarkList = stored<FoundHotel[]>('hotelMarkList', 'personal', [{}])
