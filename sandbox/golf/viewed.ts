/*
 * Turns an entry of the viewing history into a card for the home tab.
 */
import type { ViewedItem } from '@/home/service'
import type { Say } from '../words'
import { courseOf } from './courses'
import { coverOf } from './pictures'

/** Reads "COURSE 12" for the home tab. Undefined for other types. */
export const viewedCourse = (viewed: string, say: Say): ViewedItem | undefined => {
  const [type = '', id = ''] = viewed.split(' ')
  // The type is checked before the id is looked up, so ids of other types cannot match a course by
  // chance.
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
