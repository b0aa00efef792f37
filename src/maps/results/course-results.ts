import { computed, reactive, ref, shallowRef, watchEffect } from 'vue'
import { $t } from '@/locales'
import { amountText, readAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { isFavourite, noteFavourite } from '@/service/favourites'
import { noAnswer, succeeded } from '@/service/requests'
import { showAnswerFault } from '@/service/sign-in'
import { spotAt, type Spot, type VisibleArea } from '@/ui/map/spots'
import { askMaps, cornersOf, markedCourses, type CourseCount, type MarkedCourse } from '../service'
import { priceOrDays } from './price-or-days'

/** Zoom levels. Below `coursesFrom`, the map shows numbers of courses; outside the other two, it loads nothing. */
const coursesFrom = 8
const minZoom = 4
const maxZoom = 18

export interface CourseSpot extends Spot {
  course: MarkedCourse
  /** The position of its card. */
  card: number
}
export interface CountSpot extends Spot {
  count: number
}

const longestName = 12
/** Shortened to fit into a bubble. */
export const shortName = ({ abbr, golf_course_name }: MarkedCourse) => {
  const name = String(abbr || golf_course_name || '')
  return name.length > longestName ? `${name.slice(0, 10)}...` : name
}

export const priceLine = ({ lowest_price_30days = {}, configured_date_counter }: MarkedCourse) =>
  priceOrDays(lowest_price_30days.currency_code ?? '', lowest_price_30days.price, configured_date_counter)

const spotsOf = (courses: MarkedCourse[]): CourseSpot[] =>
  courses.flatMap((course, card) => {
    const spot = spotAt(course.golf_course_longitude, course.golf_course_latitude)
    return spot ? { ...spot, course, card } : []
  })

const countsOf = (counts: CourseCount[]): CountSpot[] =>
  counts.flatMap(({ longitude, latitude, count }) => {
    const spot = spotAt(longitude, latitude)
    const courses = Math.trunc(readAmount(count)) || 0
    return spot && courses ? { ...spot, count: courses } : []
  })

/** The courses found, by default those of the list, replaced by those in view once the map is moved. */
export const useCourseResults = (found: MarkedCourse[] = markedCourses()) => {
  const courses = shallowRef(found)
  const counts = shallowRef<CountSpot[]>()
  /** The position of the chosen card. */
  const chosen = ref<number>()
  const pending = ref(false)
  const spots = computed(() => spotsOf(courses.value))
  const shown = computed<(CourseSpot | CountSpot)[]>(() => counts.value ?? spots.value)
  const total = computed(() => counts.value?.reduce((sum, { count }) => sum + count, 0) ?? courses.value.length)
  watchEffect(() =>
    courses.value.forEach(({ golf_course_id: id, is_collection }) => noteFavourite('COURSE', id, is_collection)),
  )
  chosen.value = courses.value.length ? 0 : undefined

  let latest = 0
  /** Keeps the results if the request fails. */
  const search = async (area: VisibleArea) => {
    if (area.zoom < minZoom || area.zoom > maxZoom) return
    const mine = ++latest
    pending.value = true
    const coordinate = cornersOf(area)
    const isNear = area.zoom >= coursesFrom
    const answer = isNear
      ? await askMaps('GET_COURSE_BY_LATLNG', { coordinate, is_uniapp: 1 }).catch(noAnswer)
      : await askMaps('GET_COURSE_COUNT_BY_LATLNG_RANGE', { coordinate }).catch(noAnswer)
    if (mine !== latest) return
    pending.value = false
    if (!answer || !succeeded(answer)) return void showAnswerFault(answer)
    courses.value = isNear ? (answer.data as MarkedCourse[]) : []
    counts.value = isNear ? undefined : countsOf(answer.data as CourseCount[])
    chosen.value = courses.value.length ? 0 : undefined
  }

  const title = computed(() => phrase($t('show'), amountText(total.value), $t('courts', total.value)))
  const totalLine = computed(() => phrase(amountText(total.value), $t('MAP_TEXT5', total.value)))
  const isLiked = ({ golf_course_id }: MarkedCourse) => isFavourite('COURSE', golf_course_id)
  return reactive({ courses, spots, shown, chosen, pending, title, totalLine, isLiked, search })
}
