import type { HotelSearchQuery } from '@/hotels/pages'
import { page } from '@/phone/pages'
import type { TextKey } from '@/locales'

/** The search of the course list. */
interface CourseMapQuery {
  playDate?: string
  week?: string
  keyword?: string
  region?: string
  latitude?: string
  longitude?: string
  page?: string
  page_size?: string
  total?: string
}

/** The search of the resort list. */
export interface ResortMapQuery {
  booking_date?: string
  id?: string
  type?: string
  page_number?: string
  page_size?: string
  sort_name?: string
  sort_order?: string
  total?: string
}

/** The search of the hotel list, with its order and filters. */
export interface HotelMapQuery extends HotelSearchQuery {
  sortBy?: string
  price_from?: string
  price_to?: string
  /** Codes, as JSON. */
  filter_options?: string
  total?: string
}

const skiMap = { view: () => import('./results/ResortMap.vue') }
const hotelMap = { view: () => import('./results/HotelMap.vue') }
const courseMap = { view: () => import('./results/CourseMap.vue') }

/** The map of one place. Without coordinates in the query, they are read from the place's record. */
const place = <T extends TextKey>(title: T) =>
  ({ bar: 'standard', title, view: () => import('./place/PlaceMap.vue') }) as const

interface CourseQuery {
  golf_course_id: string
  playDate?: string
  lng?: string
  lat?: string
}
interface HotelQuery {
  hotel_id: string
  lng?: string
  lat?: string
}
interface ResortQuery {
  skiing_id: string
  booking_date?: string
  lng?: string
  lat?: string
}
interface RentalQuery {
  longitude?: string
  latitude?: string
}

export const mapsPages = {
  courseMap: page<CourseMapQuery>('pagesB/golf/map/mapbox1', courseMap),
  courseMapOlder: page<CourseMapQuery>('pagesB/golf/map/mapbox', courseMap),
  courseMapByDay: page<CourseMapQuery>('pagesB/golf/map/index', {
    view: () => import('./results/CourseMapOfSearch.vue'),
  }),
  courseMapNative: page<CourseMapQuery>('pagesB/golf/map/newmap', courseMap),
  coursePlace: page<CourseQuery>('pagesB/golf/map/mapbox-detail', place('CourtPosition')),
  coursePlaceNative: page<CourseQuery>('pagesB/golf/map/detail', place('CourtPosition')),
  hotelPlace: page<HotelQuery>('pagesC/hotel/map/mapbox-detail', place('hotelPlace')),
  hotelPlaceNative: page<HotelQuery>('pagesC/hotel/map/detail', place('hotelPlace')),
  skiPlace: page<ResortQuery>('pagesD/skiing/map/mapbox-detail', place('skiResortPlace')),
  skiPlaceNative: page<ResortQuery>('pagesD/skiing/map/detail', place('skiResortPlace')),
  rentalPlace: page<RentalQuery>('pagesE/carRental/map/mapbox-detail', place('location')),
  rentalPlaceNative: page<RentalQuery>('pagesE/carRental/map/detail', place('location')),
  rentalPlaceChina: page<RentalQuery>('pagesH/carRental/map/mapbox-detail', place('location')),
  rentalPlaceNativeChina: page<RentalQuery>('pagesH/carRental/map/detail', place('location')),
  hotelMapNative: page<HotelMapQuery>('pagesC/hotel/map/newmap', hotelMap),
  hotelMap: page<HotelMapQuery>('pagesC/hotel/map/hotelMapbox-index', hotelMap),
  skiMapOlder: page<ResortMapQuery>('pagesD/skiing/map/index', {
    view: () => import('./results/ResortMapOfSearch.vue'),
  }),
  skiMapNative: page<ResortMapQuery>('pagesD/skiing/map/newmap', skiMap),
  skiMap: page<ResortMapQuery>('pagesD/skiing/map/mapbox-index', skiMap),
}
