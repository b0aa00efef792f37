/*
 * Turns a search result into the record shown in the course list. listedCourse combines the plans
 * and distance found by the search with facts about the course, and converts prices to the
 * customer's currency. addressOf and isFavourite also serve the detail page, so both show the same
 * values.
 */
import type { ListedCourse } from '@/golf/course'
import { dayText } from '@/service/days'
import type { Customer } from '../customer'
import { convert } from '../money'
import { placeLine } from '../places'
import type { Say } from '../words'
import { isRecommended, type Listed } from './course-list'
import type { Course } from './courses'
import { hasCar, hasHotels } from './nearby'
import { courseViews, coverOf } from './pictures'
import { localCurrency, planRecord } from './plan-record'
import { pricedDays } from './plans'
import { travelOffers } from './travel-offers'

/**
 * The house number is derived from the id and stays between 1 and 180: course 200 gets 21. The
 * last two languages show the place alone.
 */
export const addressOf = ({ id, town, region, country }: Course, say: Say) => {
  const place = placeLine([town.name, region.name, country.name], say)
  return say([
    `${(id % 180) + 1} Clubhouse Road, ${place}`,
    `${place}球场路 ${(id % 180) + 1} 号`,
    `Clubhausweg ${(id % 180) + 1}, ${place}`,
    place,
    place,
  ])
}

/**
 * A search without coordinates has no distance and gives an empty text, while 0 metres still gives
 * 0.0 km.
 */
const kilometres = (metres?: number) => (metres === undefined ? '' : `${(metres / 1000).toFixed(1)} km`)

/**
 * Gives 0 for callers who are not members.
 */
export const isFavourite = ({ member }: Customer, { id }: Course) => (member?.favourites.has(`COURSE ${id}`) ? 1 : 0)

const lowestSoon = (course: Course, { currency }: Customer): ListedCourse['lowest_price_30days'] => {
  // Prices can be compared before conversion because they are all in the currency of the course's
  // country.
  const lowest = pricedDays(course, 30).sort((one, other) => one.price - other.price)[0]
  if (!lowest) return { price: 0, currency_code: currency, date: '' }
  return {
    price: Math.round(convert(lowest.price, course.country.currency, currency)),
    currency_code: currency,
    date: dayText(lowest.day),
  }
}

/**
 * The price arrives in CNY for the searched day and defaults to 0 when no plan is open.
 * lowest_price_30days is worked out separately and ignores the search's day and filters.
 */
export const listedCourse = ({ course, metres, plans, price = 0 }: Listed, customer: Customer): ListedCourse => {
  const { say, currency } = customer
  // A single picture is sent only as org_image; images stays empty unless there are at least two.
  const views = courseViews(course)
  return {
    golf_course_id: course.id,
    golf_course_name: say(course.name),
    golf_course_name_en: course.name[0],
    is_collection: isFavourite(customer, course),
    is_recommend: isRecommended(course) ? 1 : 0,
    images: views.length > 1 ? views : [],
    org_image: coverOf(course),
    lowest_price_30days: lowestSoon(course, customer),
    distance: kilometres(metres),
    general_eval_point: course.score,
    eval_num: course.reviews,
    have_nearby_hotel: hasHotels(course),
    have_car_route: hasCar(course),
    local_currency: localCurrency(course, customer),
    configured_date_counter: course.daysOnSale,
    comboList: plans.map(plan => planRecord(plan, customer)),
    golf_course_latitude: course.position?.latitude ?? 0,
    golf_course_longitude: course.position?.longitude ?? 0,
    address_detail: addressOf(course, say),
    price: convert(price, 'CNY', currency),
    currency_code: currency,
    ...travelOffers(course, customer),
  }
}
