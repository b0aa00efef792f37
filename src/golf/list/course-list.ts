/*
 * Holds one search, its paged results and an editable form for the next search. The form can
 * change freely; submitting it or moving to another day copies values into the search and loads
 * the list anew. Each load builds its request from that search and the stored sort and filters,
 * then passes on what the rows say about favourites, longitudes and discounts. An answer counts
 * only while its search object is still the current one, so a new search must replace the object
 * and not change it in place.
 */
import { readAmount } from '@/locales/amounts'
import { reactive, ref, shallowRef } from 'vue'
import { noteSaleEnds } from '@/booking/offers/offered'
import { $t } from '@/locales'
import { scrollPageTo } from '@/phone/layout'
import { showFault } from '@/phone/notices'
import { onDayPassed } from '@/pickers/passed-day'
import { shortWeekday } from '@/service/dates'
import { dayText, readDay, today } from '@/service/days'
import { noteFavourite } from '@/service/favourites'
import { reasonOf, succeeded } from '@/service/requests'
import { isSessionOver } from '@/service/session'
import { usePagedList } from '@/ui/list/paged-list'
import type { ListedCourse } from '../course'
import { courseSearch, sortCodeOf, type CourseSearchForm } from './course-search'
import { selectedSort } from './filter-keys'
import { dayAtCourses, noteLongitude } from '../course-clock'
import { playDay } from '../play-date'
import type { GolfDestination } from '../pages'
import { isPoint, rememberSearch, searchFor } from '../search/destination'
import { askGolf, type CourseList, type SortCode } from '../service'

/**
 * A missing or unreadable play date falls back to the general play day. The weekday is derived
 * from the same day, so a week given in the query is ignored and the two agree.
 */
const formOf = ({
  keyword = '',
  region = '',
  latitude = '',
  longitude = '',
  navtitle = '',
  ...query
}: Partial<CourseSearchForm>): CourseSearchForm => {
  const day = readDay(query.playDate) ?? playDay()
  return {
    keyword,
    region,
    latitude,
    longitude,
    navtitle: navtitle || keyword,
    playDate: dayText(day),
    week: shortWeekday(day),
  }
}

/**
 * Runs before the day at the courses is worked out, as that call gets only the ids and the
 * longitudes are noted here.
 */
const prepare = ({ golfList }: CourseList) => {
  for (const course of golfList) {
    noteFavourite('COURSE', course.golf_course_id, course.is_collection)
    noteLongitude(course.golf_course_id, course.golf_course_longitude)
    noteSaleEnds(course.limit_discount_list)
  }
  return golfList
}

/** The results of a search, and the form for the next one. */
export const useCourseList = (query: Partial<CourseSearchForm>) => {
  const form = reactive(formOf(query))
  /** The search that the list shows. A copy, so that the form doesn't change it before it is submitted. */
  const search = shallowRef({ ...form })
  /** The number of courses on all pages. */
  const total = ref(0)
  const share = shallowRef<CourseList['share']>()
  const page = ref(1)
  /** The last chosen order, which is kept when the stored one is cleared. */
  let order: SortCode = 'DEFAULT'

  const list = usePagedList<ListedCourse>({
    load: async wanted => {
      // Kept to be compared by identity after the wait. A reload makes a new object even for equal
      // values, so answers to earlier requests are dropped then too.
      const asked = search.value
      const chosen = selectedSort.get()
      if (chosen) order = sortCodeOf(chosen)
      const answer = await askGolf('GOLF_LIST', courseSearch(asked, wanted, order))
      // Leaves before the total, page or share are touched, as they belong to the newer search by
      // now.
      if (asked !== search.value) return { refused: '' }
      if (!succeeded(answer)) {
        if (!isSessionOver(reasonOf(answer))) showFault($t('serviceFault'))
        return { refused: reasonOf(answer) }
      }
      const rows = prepare(answer)
      const currentDay = dayAtCourses(
        asked.playDate,
        rows.map(({ golf_course_id }) => golf_course_id),
      )
      // Where the courses already have another day, the first page is dropped and the search
      // starts again for that day. Later pages don't do this, as it would throw the reader back to
      // the top.
      if (wanted === 1 && currentDay !== asked.playDate) {
        moveTo(currentDay)
        return { refused: '' }
      }
      total.value = readAmount(answer.filter.course_total) || 0
      page.value = wanted
      if (wanted === 1) share.value = answer.share
      // True even for an empty page, so the end of the list is not decided here.
      return { rows, more: true }
    },
  })

  const reload = (next = search.value) => {
    search.value = { ...next }
    void list.reload()
    void scrollPageTo(0, 0)
  }

  /** A point doesn't clear the region, as it takes precedence. */
  const setPlace = (destination: GolfDestination) => {
    const place = searchFor(destination)
    // The old point is blanked first, so that it can't outlive a new name or region. For a point
    // the keyword is emptied last, which overrides one that came with the place.
    Object.assign(form, { latitude: '', longitude: '' }, place, isPoint(destination) && { keyword: '' })
  }
  const setDay = (playDate: string) =>
    Object.assign(form, { playDate, week: shortWeekday(readDay(playDate) ?? today()) })

  /** Resets the form to the search that the list shows. */
  const reset = () => Object.assign(form, search.value)

  const submit = () => {
    if (form.navtitle) rememberSearch(form, readDay(form.playDate) ?? today())
    reload(form)
  }

  // Builds on the shown search, so other changes in the form that were not submitted stay out of
  // it. The day is set in the form first, because its date and weekday are read back from there.
  const moveTo = (day: string) => {
    setDay(day)
    reload({ ...search.value, playDate: form.playDate, week: form.week })
  }
  onDayPassed(
    () => readDay(search.value.playDate),
    day => moveTo(dayText(day)),
  )

  return {
    form,
    search,
    total,
    share,
    page,
    list,
    setPlace,
    setDay,
    // Takes no argument, so that an event from a template can't be mistaken for a search.
    reload: () => reload(),
    reset,
    submit,
  }
}
