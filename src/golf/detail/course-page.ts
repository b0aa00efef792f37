import { computed, ref, shallowRef, type ShallowRef } from 'vue'
import { $t } from '@/locales'
import { showToast } from '@/phone/notices'
import { askReviews, type CourseReview } from '@/reviews/service'
import { dayText, readDay } from '@/service/days'
import { succeeded, type Answer } from '@/service/requests'
import { usePagedList } from '@/ui/list/paged-list'
import type { CourseDetail, NearbyHotel } from '../course'
import { noteFavourite } from '../favourites'
import { playDay } from '../play-date'
import { askGolf, type Article } from '../service'
import { noteSaleEnds } from '../travel-deals'

interface CourseOfDay {
  course: CourseDetail
  playDate: string
}

/** Fills a list that stands beside the course: a refusal empties it, silence leaves what is there. */
export const fill = async <Row>(rows: ShallowRef<Row[]>, asking: Promise<Answer<Row[]>>) => {
  const answer = await asking.catch(() => undefined)
  if (answer) rows.value = succeeded(answer) ? answer.data : []
}

const fetchReviews = async (course_id: number) => {
  const answer = await askReviews('COURSE_COMMENT_LIST', { course_id, page_now: 1, language: 0 })
  return { ...answer, data: succeeded(answer) ? answer.data.eval_list.data : [] }
}

/** A course with its plans of one day, and what there is around it. */
export const useCoursePage = ({
  golf_course_id: id,
  playDate: wanted,
}: {
  golf_course_id: string
  playDate?: string
}) => {
  const day = readDay(wanted)
  const playDate = ref(day ? dayText(day) : '')
  const hotels = shallowRef<NearbyHotel[]>([])
  const articles = shallowRef<Article[]>([])
  const reviews = shallowRef<CourseReview[]>([])

  const list = usePagedList<CourseOfDay>({
    waits: true,
    load: async () => {
      const asked = playDate.value
      const answer = await askGolf('COURSE_DETAIL', { golf_course_id: id, playDate: asked, is_uniapp: '1' })
      if (!succeeded(answer) || answer.empty) {
        showToast($t('serviceFault'), undefined, 2500)
        return { refused: answer.reason ?? '' }
      }
      noteFavourite(answer.data.id, answer.data.is_collection)
      noteSaleEnds(answer.data.limit_discount_list)
      void fill(reviews, fetchReviews(answer.data.id))
      return { rows: [{ course: answer.data, playDate: asked }], more: false }
    },
  })

  const renew = () => {
    playDate.value ||= dayText(playDay(0))
    void list.refresh()
    void fill(hotels, askGolf('GET_COURSE_HOTEL_LIST', { course_id: id }))
    void fill(articles, askGolf('GET_COURSE_RELATED_NEWS_LIST', { course_id: id }))
  }

  /** Plans are shown under their own day only. */
  const plans = computed(() => {
    const shown = list.rows[0]
    if (shown?.playDate === playDate.value) return shown.course.combo_list
    return list.asking ? 'loading' : 'failed'
  })
  return { playDate, list, course: computed(() => list.rows[0]?.course), plans, hotels, articles, reviews, renew }
}
