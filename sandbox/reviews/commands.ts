import type { ReviewCommands } from '@/reviews/service'
import type { Answers } from '../commands'
import { courseOf } from '../golf/courses'
import { noSuchCourse } from '../golf/unknown'
import { reviewsOf } from './course-reviews'

const pageSize = 10

export const reviews: Answers<ReviewCommands> = {
  COURSE_COMMENT_LIST: ({ course_id, page_now, language }, caller) => {
    const course = courseOf(course_id)
    if (!course) return noSuchCourse(caller)
    const from = (Math.max(1, Number(page_now)) - 1) * pageSize
    return {
      succeed: 1,
      reason: '',
      data: { eval_list: { data: reviewsOf(course, language).slice(from, from + pageSize) } },
    }
  },
}
