/*
 * Serves the popular courses page by page as picture cards. The ranking is made once, when the
 * module loads, while names, praise and prices are filled in for the customer of each request.
 */
import type { PopularCourse } from '@/golf/service'
import type { Customer } from '../customer'
import type { Words } from '../words'
import { inVaryingFormat } from '../varying-format'
import { lowestPrice } from './course-detail'
import { isRecommended } from './course-list'
import { courses, type Course } from './courses'
import { coverOf } from './pictures'

/**
 * Filtering makes a new array, so sorting leaves the shared list of courses untouched. With five
 * to a page, 38 courses fill seven pages and leave three for the eighth.
 */
const popular = courses
  .filter(course => course.pictures && isRecommended(course))
  .sort((one, other) => other.reviews - one.reviews)
  .slice(0, 38)

/** The app shows each page of five in two columns: three low pictures are as high as two tall ones. */
const heights = [129, 258, 118, 236, 118]

/**
 * Chosen by course id, so a course keeps its praise on whatever page it appears: course 6 gets 6 %
 * 4 = 2, the view from every tee.
 */
const praises: Words[] = [
  [
    'Where locals play on Sunday',
    '当地人周日打球的地方',
    'Wo Einheimische am Sonntag spielen',
    '地元の人が日曜に通うコース',
    '현지인이 일요일에 찾는 곳',
  ],
  [
    'Fast greens, slow lunches',
    '快果岭，慢午餐',
    'Schnelle Grüns, lange Mittagspausen',
    '速いグリーン、ゆっくりの昼食',
    '빠른 그린, 느긋한 점심',
  ],
  [
    'A view from every tee',
    '每个发球台都有风景',
    'Aussicht von jedem Abschlag',
    'どのティーからも絶景',
    '모든 티에서 펼쳐지는 전망',
  ],
  [
    'Kind to beginners, honest with everybody else',
    '对新手友好，对高手诚实',
    'Freundlich zu Anfängern, ehrlich zu allen anderen',
    '初心者にやさしく、上級者には手強い',
    '초보자에게는 친절하게, 고수에게는 까다롭게',
  ],
]

/**
 * The index counts within the page, not the whole ranking, so every page starts again with the
 * first height.
 */
const card = (course: Course, index: number, customer: Customer): PopularCourse => {
  const { say, currency } = customer
  const price = lowestPrice(course, customer)
  return {
    data: { golfid: course.id },
    img: coverOf(course),
    img_height: heights[index % heights.length]!,
    addr: say(course.town.name),
    title: say(course.name),
    subheading: say(praises[course.id % praises.length]!),
    score: course.score,
    review_num: course.reviews,
    min_price: price ? { currency_code: currency, prepay_price: price } : undefined,
  }
}

/**
 * Pages count from 1: page 2 of size 5 takes positions 5 to 9. A page after the last is empty but
 * still reports the full count.
 */
export const popularCourses = (page: number, size: number, customer: Customer) => ({
  data: popular
    .slice((page - 1) * size, page * size)
    .map((course, index) => inVaryingFormat(course.id, card(course, index, customer))),
  count: popular.length,
})
