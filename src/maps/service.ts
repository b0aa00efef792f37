import type { Amount } from '@/service/money'
import type { Id } from '@/service/id'
import type { FoundHotel } from '@/hotels/service'
import { stored, type Sparse } from '@/phone/storage'
import type { Flag } from '@/service/flags'
import type { ListedResort } from '@/ski/service'
import { createAsk, type Answer } from '@/service/requests'
import type { VisibleArea } from '@/ui/map/spots'

type Degrees = number | string

export interface MapCourse {
  golf_course_id: Id
  golf_course_name: string
  golf_course_name_en: string
  /** A short name, which is missing in lists. */
  abbr?: string
  org_image: string
  general_eval_point: number | string
  eval_num: number | string
  is_collection: Flag
  /** Without a price, the course can't be booked online. */
  lowest_price_30days: { price?: number | string; currency_code?: string }
  /** The number of days that can be booked. */
  configured_date_counter: number | string
  golf_course_longitude: Degrees
  golf_course_latitude: Degrees
}

/** The number of courses around a point. */
export interface CourseCount {
  longitude: Degrees
  latitude: Degrees
  count: number | string
}

type Corner = [latitude: Amount, longitude: Amount]

/** In reading order, starting in the north-west. */
export const cornersOf = ({ north, south, east, west }: VisibleArea): Corner[] => [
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

/** A row of which only the identifier is certain, as it can be stored. */
export type MarkedCourse = Sparse<MapCourse, 'golf_course_id'>
export type MarkedResort = Sparse<ListedResort, 'skiing_id'>
export type MarkedHotel = Sparse<FoundHotel, 'hotel_id'>

/** The rows loaded by the list that opened the map. */
export const markList = stored<Sparse<MapCourse>[]>('markList', 'personal', [{}])

export const skiMarkList = stored<Sparse<ListedResort>[]>('skiingMarkList', 'personal', [{}])
export const hotelMarkList = stored<Sparse<FoundHotel>[]>('hotelMarkList', 'personal', [{}])

const withId = <Row, Name extends keyof Row>(rows: Row[], id: Name) =>
  rows.filter((row): row is Row & Required<Pick<Row, Name>> => row[id] !== undefined)

export const markedCourses = () => withId(markList.get() || [], 'golf_course_id')
export const markedResorts = () => withId(skiMarkList.get() || [], 'skiing_id')
export const markedHotels = () => withId(hotelMarkList.get() || [], 'hotel_id')
