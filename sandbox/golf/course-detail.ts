/*
 * Builds the full record of one course for its detail page, in the customer's language and
 * currency. courseDetail gathers plans, pictures, hotels, car routes and texts from the
 * neighbouring modules and adds up to six other courses from the same country. Those suggestions
 * take their price from lowestPrice.
 */
import type { CourseDetail } from '@/golf/course'
import { addDays, today } from '@/service/days'
import type { Customer } from '../customer'
import { convert } from '../money'
import { addressOf, isFavourite } from './course-record'
import { courses, type Course } from './courses'
import { factsOf } from './facts'
import { flyover } from './flyover'
import { claim, introductionOf, policy } from './introduction'
import { carRoutes, nearbyHotels } from './nearby'
import { courseViews, coverOf, holePlans } from './pictures'
import { localCurrency, planRecord } from './plan-record'
import { plansOn, pricedDays } from './plans'
import { serviceGroups } from './service-groups'
import { travelOffers } from './travel-offers'

export const lowestPrice = (course: Course, { currency }: Customer) => {
  // Takes the first entry that pricedDays gives for a span of 14 days. With no entry the result is
  // undefined, which recommended shows as 0.
  const [soonest] = pricedDays(course, 14)
  return soonest && Math.round(convert(soonest.price, course.country.currency, currency))
}

/** The best-rated courses of the same country. */
const recommended = (course: Course, customer: Customer): CourseDetail['recommend_course_list'] =>
  courses
    .filter(other => other.country === course.country && other !== course && other.pictures)
    .sort((one, other) => other.score - one.score)
    .slice(0, 6)
    .map(other => ({
      id: other.id,
      image: coverOf(other),
      course_name: customer.say(other.name),
      currency_code: customer.currency,
      low_price: lowestPrice(other, customer) ?? 0,
    }))

/** Not a real number. */
const phoneOf = ({ id, country }: Course) =>
  `+${country.code === 'CN' ? 86 : country.id} 555 ${String(id % 10_000).padStart(4, '0')}`

/**
 * Without a day, both the plans and the car routes are for tomorrow, so the two must keep the same
 * default.
 */
export const courseDetail = (course: Course, day: Date | undefined, customer: Customer): CourseDetail => {
  const { say } = customer
  // Built once because it is used twice: in full, and as the share text, where tags become spaces
  // and the trimmed result is cut to 80 characters. A paragraph holding just Hello is shared as
  // Hello.
  const introduction_detail = introductionOf(course, say)
  // Missing coordinates become 0 and a missing video null. The phone number pads the id's last
  // four digits, so course 12 in China gets +86 555 0012. The travelOffers fields are spread last
  // and would replace earlier ones of the same name.
  return {
    id: course.id,
    course_index_id: course.id + 500_000,
    course_name: say(course.name),
    course_name_en: course.name[0],
    total_eval: { general_eval_point: course.score, peop_total: course.reviews },
    course_video: course.hasVideo ? { video_url: flyover, image_url: coverOf(course) } : null,
    images: courseViews(course),
    course_longitude: course.position?.longitude ?? 0,
    course_latitude: course.position?.latitude ?? 0,
    display_address: addressOf(course, say),
    course_claim: say(claim),
    course_policy: say(policy),
    phone: phoneOf(course),
    combo_list: plansOn(course, day ?? addDays(today(), 1)).map(plan => planRecord(plan, customer)),
    local_currency: localCurrency(course, customer),
    nearby_hotel_list: nearbyHotels(course, customer).slice(0, 2),
    car_list: carRoutes(course, day ?? addDays(today(), 1), customer),
    recommend_course_list: recommended(course, customer),
    ...factsOf(course, say),
    introduction_detail,
    ball_path_img_list: holePlans(course).map(images_url => ({ images_url })),
    golf_service_gr: serviceGroups(course, customer),
    is_collection: isFavourite(customer, course),
    share: {
      url: `/vantoro_wap/course/${course.id}`,
      content: introduction_detail
        .replace(/<[^>]+>/g, ' ')
        .trim()
        .slice(0, 80),
      img_thumb: coverOf(course),
    },
    ...travelOffers(course, customer, true),
  }
}
