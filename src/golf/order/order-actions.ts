import type { Id } from '@/service/id'
import { openPage } from '@/phone/pages'
import { reviewsPages } from '@/reviews/pages'
import { addDays, dayText, today } from '@/service/days'
import { openCourse } from '../pages'
import { playDay } from '../play-date'

/** Opens the course for the last chosen day, or for tomorrow if that is not in the future. */
export const bookAgain = (course: Id) => {
  const day = playDay(1)
  openCourse(course, day > today() ? day : addDays(today(), 1))
}

export const reviewCourse = (order_id: string, golf_course_id: Id) =>
  openPage(reviewsPages.courseReviewForm, { order_id, golf_course_id, playDate: dayText(today()) })
