import { hotelOf, type NearbyHotel, type Offered } from '@/booking/offers/offered'
import { carServicePages, chosenCarDay } from '@/car-service/pages'
import { hotelsPages } from '@/hotels/pages'
import type { TextKey } from '@/locales'
import { openPage } from '@/phone/pages'
import type { CourseDetail } from '../course'
import { openCourse } from '../pages'
import { flashDeals, packageDeals } from '../travel-deals'

/** Other offers on the course's page. */

export const hotelOffer = (hotel: NearbyHotel, index: number): Offered => ({
  ...hotelOf(hotel, index),
  open: () => openPage(hotelsPages.hotelDetail, { hotel_id: hotel.hotel_id }),
})

const carOffer =
  (playDate: string) =>
  (route: CourseDetail['car_list'][number]): Offered => ({
    key: String(route.route_id),
    picture: route.route_img,
    title: route.route_name,
    code: route.currency,
    price: route.price,
    open: () => {
      chosenCarDay.set(playDate)
      openPage(carServicePages.routeDetail, { id: route.route_id })
    },
  })

const courseOffer =
  (playDate: string) =>
  (course: CourseDetail['recommend_course_list'][number]): Offered => ({
    key: String(course.id),
    picture: course.image,
    title: course.course_name,
    code: course.currency_code,
    price: course.low_price,
    from: true,
    open: () => openCourse(course.id, playDate),
  })

export const courseStrips = (course: CourseDetail, hotels: NearbyHotel[], playDate: string) => {
  const strips: { title: TextKey; offers: Offered[] }[] = [
    { title: 'flashSales', offers: flashDeals(course.limit_discount_list) },
    { title: 'index.category.travel', offers: packageDeals(course) },
    { title: 'NearTheHotel', offers: [...course.nearby_hotel_list, ...hotels].map(hotelOffer) },
    { title: 'COURSE_DETAIL_TEXT1', offers: course.car_list.map(carOffer(playDate)) },
    { title: 'BOOKLISTS_POPULARCOURSE', offers: course.recommend_course_list.map(courseOffer(playDate)) },
  ]
  return strips.filter(({ offers }) => offers.length)
}
