import type { PopularCourse } from '@/golf/service'
import type { Customer } from '../customer'
import type { Words } from '../words'
import { lowestPrice } from './course-detail'
import { isRecommended } from './course-list'
import { courses, type Course } from './courses'
import { coverOf } from './pictures'

const popular = courses.filter(course => course.pictures && isRecommended(course)).sort((one, other) => other.reviews - one.reviews).slice(0, 38)

const heights = [215, 172, 129, 172, 215, 129, 172]

const praises: Words[] = [
  ['Where locals play on Sunday', '当地人周日打球的地方', 'Wo Einheimische am Sonntag spielen'],
  ['Fast greens, slow lunches', '快果岭，慢午餐', 'Schnelle Grüns, lange Mittagspausen'],
  ['A view from every tee', '每个发球台都有风景', 'Aussicht von jedem Abschlag'],
  ['Kind to beginners, honest with everybody else', '对新手友好，对高手诚实', 'Freundlich zu Anfängern, ehrlich zu allen anderen'],
]

const card = (course: Course, customer: Customer): PopularCourse => {
  const { say, currency } = customer
  const price = lowestPrice(course, customer)
  return {
    data: { golfid: course.id },
    img: coverOf(course),
    img_height: heights[course.id % heights.length]!,
    addr: say(course.town.name),
    title: say(course.name),
    subheading: say(praises[course.id % praises.length]!),
    score: course.score,
    review_num: course.reviews,
    min_price: price ? { currency_code: currency, prepay_price: price } : undefined,
  }
}

export const popularCourses = (page: number, size: number, customer: Customer) =>
  ({ data: popular.slice((page - 1) * size, page * size).map(course => card(course, customer)), count: popular.length })
