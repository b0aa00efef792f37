import type { ViewedItem } from '@/home/service'
import type { Say } from '../words'
import { courseOf } from './courses'
import { coverOf } from './pictures'

/** "COURSE 12" as the home tab shows it; nothing for things of another kind. */
export const viewedCourse = (thing: string, say: Say): ViewedItem | undefined => {
  const [type = '', id = ''] = thing.split(' ')
  const course = type === 'COURSE' && courseOf(id)
  return course
    ? {
        type,
        id: course.id,
        name: say(course.name),
        img: coverOf(course),
        score: course.score,
        review_num: course.reviews,
      }
    : undefined
}
