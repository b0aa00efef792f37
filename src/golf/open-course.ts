import { openPage } from '@/phone/pages'
import { shortWeekday } from '@/service/dates'
import { readDay, today } from '@/service/days'
import { golfPages } from './pages'

/** Opens the page of a course with the plans of one day. */
export const openCourse = (id: number, playDate: string) =>
  openPage(golfPages.courseDetail, { golf_course_id: id, playDate, week: shortWeekday(readDay(playDate) ?? today()) })
