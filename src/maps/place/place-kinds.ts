import { askGolf } from '@/golf/service'
import { askHotel } from '@/hotels/service'
import type { TextKey } from '@/locales'
import { succeeded, type Answer } from '@/service/requests'
import { askSki } from '@/ski/service'
import { mapsPages } from '../pages'

type Query = Partial<Record<string, string>>
type Degrees = number | string | undefined

interface MapPlace {
  name: string
  secondName?: string
  address: string
  longitude: Degrees
  latitude: Degrees
}

interface PlaceKind {
  /** Rental cars have none: their page only shows directions. */
  load?: (query: Query) => Promise<Answer<MapPlace>>
  /** Shown if the position is unknown. */
  unknown: TextKey
}

const course: PlaceKind = {
  load: async ({ golf_course_id = '', playDate = '' }) => {
    const { data, ...answer } = await askGolf('COURSE_DETAIL', { golf_course_id, playDate })
    return {
      ...answer,
      data: data && {
        name: data.course_name,
        secondName: data.golf_course_name_en || data.course_name_en,
        address: data.display_address,
        longitude: data.course_longitude,
        latitude: data.course_latitude,
      },
    }
  },
  unknown: 'noCoursePosition',
}

const hotel: PlaceKind = {
  load: async ({ hotel_id = '' }) => {
    const answer = await askHotel('HOTEL_DETAIL', {}, { id: hotel_id })
    const { hotel_name: name, hotel_name_en: secondName, address = '', longitude, latitude } = answer.data ?? {}
    return {
      succeed: succeeded(answer) ? 1 : 0,
      reason: answer.msg,
      data: { name, secondName, address, longitude, latitude },
    }
  },
  unknown: 'noHotelPosition',
}

const resort: PlaceKind = {
  load: async ({ skiing_id = '', booking_date = '' }) => {
    const { data, ...answer } = await askSki('GET_SKIING_INFO', { skiing_id, booking_date })
    return {
      ...answer,
      data: data && {
        name: data.skiing_name,
        secondName: data.skiing_name_en,
        address: data.full_address,
        longitude: data.longitude,
        latitude: data.latitude,
      },
    }
  },
  unknown: 'noResortPosition',
}

const rental: PlaceKind = { unknown: 'noRentalPosition' }

/** By page address. */
export const placeKinds: Record<string, PlaceKind> = {
  [mapsPages.coursePlace.address]: course,
  [mapsPages.coursePlaceNative.address]: course,
  [mapsPages.hotelPlace.address]: hotel,
  [mapsPages.hotelPlaceNative.address]: hotel,
  [mapsPages.skiPlace.address]: resort,
  [mapsPages.skiPlaceNative.address]: resort,
  [mapsPages.rentalPlace.address]: rental,
  [mapsPages.rentalPlaceNative.address]: rental,
  [mapsPages.rentalPlaceChina.address]: rental,
  [mapsPages.rentalPlaceNativeChina.address]: rental,
}
