/*
 * Maps each golf command to a function that takes the request's fields and the caller and builds
 * the reply from the modules beside it. Commands about one course go through courseAnswer or
 * pictureAnswer, which look the course up first and run their callback only if it exists. Texts
 * follow the caller's language, while currency and membership come from customerOf. COURSE_DETAIL
 * also records the view when the caller is a member.
 */
import type { GolfCommands } from '@/golf/service'
import { readDay } from '@/service/days'
import type { Answer } from '@/service/requests'
import type { Answers, Caller } from '../commands'
import { customerOf } from '../customer'
import { midnightOf } from '../midnight'
import { convert } from '../money'
import { inVaryingFormat } from '../varying-format'
import { noteViewed } from '../members'
import { pageOf } from '../paging'
import { sayIn, type Say } from '../words'
import { holesOf, officialPictures, playerPhotos } from './album'
import { relatedArticles } from './articles'
import { courseDetail } from './course-detail'
import { searchCourses } from './course-list'
import { listedCourse } from './course-record'
import { courseOf, type Course } from './courses'
import { popularDestinations } from './destinations'
import { keywordResults } from './keyword-results'
import { nearbyHotels } from './nearby'
import { coverOf } from './pictures'
import { pricedDays } from './plans'
import { popularCourses } from './popular'
import { noSuchCourse } from './no-such-course'

/**
 * Without a first course, as when a search finds nothing, the text and picture are empty strings
 * but the title and url stay.
 */
const shareInfo = (say: Say, first?: Course) => ({
  title: say([
    'Golf courses to book',
    '可预订的高尔夫球场',
    'Golfplätze zum Buchen',
    '予約できるゴルフ場',
    '예약 가능한 골프장',
  ]),
  url: '/vantoro_wap/courses',
  content: first ? say(first.name) : '',
  img_thumb: first ? coverOf(first) : '',
})

/**
 * The callback can rely on a real course, because an unknown id is answered by noSuchCourse before
 * it runs. The id may be text, since courseOf converts it to a number.
 */
const courseAnswer = <Data>(id: string, caller: Caller, dataOf: (course: Course, say: Say) => Data) => {
  const course = courseOf(id)
  return course
    ? { succeed: 1, data: inVaryingFormat(course.id, dataOf(course, sayIn(caller.language))) }
    : noSuchCourse(caller)
}

/** Answers with pictures have no status. */
const pictureAnswer = <Data>(id: string, caller: Caller, dataOf: (course: Course, say: Say) => Data) => {
  const course = courseOf(id)
  return course ? ({ data: dataOf(course, sayIn(caller.language)) } as Answer<Data>) : noSuchCourse(caller)
}

export const golf: Answers<GolfCommands> = {
  GOLF_LIST: (search, caller) => {
    const customer = customerOf(caller)
    // Holds all matches, not one page, so course_total and the shared course are the same
    // whichever page is asked for.
    const found = searchCourses(search)
    return {
      succeed: 1,
      golfList: pageOf(found, search.page, search.page_size).map(listed =>
        inVaryingFormat(listed.course.id, listedCourse(listed, customer)),
      ),
      filter: { course_total: found.length },
      share: shareInfo(customer.say, found[0]?.course),
    }
  },
  COURSE_DETAIL: ({ golf_course_id, playDate }, caller) =>
    courseAnswer(golf_course_id, caller, course => {
      const customer = customerOf(caller)
      // Runs inside the callback, so unknown ids are not recorded. The key, such as COURSE 12, has
      // the same form as the one isFavourite looks up.
      if (customer.member) noteViewed(customer.member, `COURSE ${course.id}`)
      return courseDetail(course, readDay(playDate), customer)
    }),
  COURSE_PRICE_LIST: ({ course_id }, caller) =>
    courseAnswer(course_id, caller, course => {
      const { currency } = customerOf(caller)
      // Looks as far ahead as this course can be booked. toFixed makes each price a text with two
      // decimals, so 80 becomes 80.00.
      const combo_list = pricedDays(course, course.daysOnSale).map(({ day, price }) => ({
        bdate: midnightOf(day),
        result: convert(price, course.country.currency, currency).toFixed(2),
        currency_code: currency,
      }))
      return { combo_list }
    }),
  SEARCH_COURSE_BY_KEYWORD: ({ keyword, is_landmark }, { language }) =>
    keywordResults(keyword, is_landmark === '1', sayIn(language)),
  GET_HOT_GOLF_LIST: (_, { language }) => ({ succeed: 1, data: popularDestinations(sayIn(language)) }),
  ACTIVITIES: ({ page, page_size }, caller) => ({
    status: true,
    ...popularCourses(Number(page), Number(page_size), customerOf(caller)),
  }),
  // Leaves out the first two hotels because courseDetail already shows them; the two slices must
  // change together.
  GET_COURSE_HOTEL_LIST: ({ course_id }, caller) =>
    courseAnswer(course_id, caller, course => nearbyHotels(course, customerOf(caller)).slice(2)),
  GET_COURSE_RELATED_NEWS_LIST: ({ course_id }, caller) => courseAnswer(course_id, caller, relatedArticles),
  GETOFFICIALIMAGES: ({ course_id }, caller) => pictureAnswer(course_id, caller, officialPictures),
  GETBALLPATHIMAGES: ({ course_id }, caller) => pictureAnswer(course_id, caller, holesOf),
  GETCOMMENTIMAGESNEW: ({ course_id, page, nums }, caller) =>
    pictureAnswer(course_id, caller, course => {
      // Kept whole so that total counts all photos while list holds the requested page.
      const photos = playerPhotos(course)
      return { list: pageOf(photos, page, nums), total: photos.length }
    }),
}
