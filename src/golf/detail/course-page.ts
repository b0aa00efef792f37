import { computed, ref, watch } from 'vue'
import { noteSaleEnds } from '@/booking/offers/offered'
import { $t } from '@/locales'
import { showFault } from '@/phone/notices'
import { onDayPassed } from '@/pickers/passed-day'
import { askReviews } from '@/reviews/service'
import { dayText, readDay } from '@/service/days'
import { noteFavourite } from '@/service/favourites'
import { hasRecord, reasonOf } from '@/service/requests'
import { isSessionOver } from '@/service/session'
import { useRecord } from '@/ui/list/record'
import { dayAtCourses, noteLongitude } from '../course-clock'
import { playDay } from '../play-date'
import { askGolf } from '../service'

/** Hotels near a course, and articles about it. */
export const useSurroundings = (course_id: string, reloadOnShow = false) => {
  const hotels = useRecord(() => askGolf('GET_COURSE_HOTEL_LIST', { course_id }), { reloadOnShow })
  const articles = useRecord(() => askGolf('GET_COURSE_RELATED_NEWS_LIST', { course_id }), { reloadOnShow })
  return { hotels: computed(() => hotels.record ?? []), articles: computed(() => articles.record ?? []) }
}

export const useCoursePage = ({ golf_course_id, playDate: wanted }: { golf_course_id: string; playDate?: string }) => {
  const day = readDay(wanted)
  const playDate = ref(day ? dayText(day) : '')
  onDayPassed(
    () => readDay(playDate.value),
    now => (playDate.value = dayText(now)),
  )

  const ask = async () => {
    const asked = (playDate.value ||= dayText(playDay(0)))
    const answer = await askGolf('COURSE_DETAIL', { golf_course_id, playDate: asked, is_uniapp: '1' })
    noteLongitude(golf_course_id, answer.data?.course_longitude)
    return { ...answer, asked }
  }
  /** Moves on to the course's current day if the requested one is over there. */
  const moveToCurrentDay = (asked: string) => {
    const day = dayAtCourses(asked, [golf_course_id])
    if (day !== asked) playDate.value = day
    return day !== asked
  }

  const page = useRecord(
    async () => {
      const first = await ask()
      const { data, asked, ...answer } = moveToCurrentDay(first.asked) ? await ask() : first
      if (!hasRecord(answer)) {
        if (!isSessionOver(reasonOf(answer))) showFault($t('serviceFault'))
        return answer
      }
      noteFavourite('COURSE', golf_course_id, data.is_collection)
      noteSaleEnds(data.limit_discount_list)
      return { ...answer, data: { course: { ...data, golf_course_id }, playDate: asked } }
    },
    { reloadOnShow: true },
  )
  const course = computed(() => page.record?.course)

  const reviews = useRecord(
    () => askReviews('COURSE_COMMENT_LIST', { course_id: course.value!.id, page_now: 1, language: 0 }),
    { manual: true },
  )
  // After a new sign-in, the course is undefined until it has loaded again.
  watch(course, found => found && reviews.load())

  /** Shown only while their day is the chosen one. */
  const plans = computed(() => {
    if (page.record?.playDate === playDate.value) return page.record.course.combo_list
    return page.pending ? 'loading' : 'failed'
  })
  return {
    playDate,
    page,
    course,
    plans,
    reviews: computed(() => reviews.record?.eval_list.data ?? []),
    ...useSurroundings(golf_course_id, true),
  }
}
