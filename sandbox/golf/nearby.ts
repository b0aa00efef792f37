import type { CarRoute, NearbyHotel } from '@/golf/course'
import type { Customer } from '../customer'
import { convert } from '../money'
import { pictureAddress } from '../pictures/address'
import { dice } from '../pictures/pen.mjs'
import type { Words } from '../words'
import type { Course } from './courses'

type HotelName = readonly [en: string, zh: string]

const hotelNames: HotelName[] = [
  ['Coral Terrace Resort', '珊瑚露台度假酒店'],
  ['Nineteenth Hole Lodge', '十九洞客栈'],
  ['Fairway House', '球道之家酒店'],
  ['Grand Lantern Hotel', '大灯笼酒店'],
  ['Quiet Garden Inn', '静园旅馆'],
  ['Hotel Morning Tee', '晨开球酒店'],
  ['Banyan Courtyard Residences and Spa', '榕树庭院公寓及水疗酒店'],
]

/** Up to five, and none for one course in six. */
const hotelsOf = ({ town, id }: Course) =>
  Array.from({ length: (id * 5) % 6 }, (_, position) => ({
    name: hotelNames[(town.id + position + 5) % hotelNames.length]!,
    /** The first in Sanya is the one that the home tab shows. */
    id: town.id === 310 ? 3 + position : town.id * 10 + position,
  }))

export const hasHotels = (course: Course) => hotelsOf(course).length > 0

export const nearbyHotels = (course: Course, { say, currency }: Customer): NearbyHotel[] =>
  hotelsOf(course).map(({ id, name: [en, zh] }) => {
    const { between, whole } = dice(`hotel ${id}`)
    const town = course.town.name
    return {
      hotel_id: id,
      img_url: pictureAddress(`hotel-${id}`),
      hotel_score: between(3.8, 5).toFixed(1),
      hotel_name: say([`${en} ${town[0]}`, town[1] + zh]),
      star_rating: whole(3, 5),
      currency_code: currency,
      reference_price: Math.round(convert(whole(28, 190) * 10, 'CNY', currency)),
    }
  })

const from: Words = [
  '~ Airport to the course',
  '~机场至球场',
  'Flughafen ~ zum Platz',
  '~空港からコース',
  '~ 공항에서 코스',
]
const wholeDay: Words = [
  'A driver in ~ for the whole day',
  '~全天包车',
  'Ein Fahrer in ~ für den ganzen Tag',
  '~1日チャーター',
  '~ 종일 전세차',
]

export const hasCar = ({ id }: Course) => id % 5 < 3

export const carRoutes = (course: Course, { say, currency }: Customer): CarRoute[] => {
  if (!hasCar(course)) return []
  const { town } = course
  return [from, wholeDay].map((name, position) => ({
    route_id: town.id * 10 + position,
    route_img: pictureAddress(`car-${town.id + position}`),
    route_name: say(name).replace('~', say(town.name)),
    currency,
    price: Math.round(convert(160 + position * 520 + (town.id % 9) * 10, 'CNY', currency)),
  }))
}
