import { computed, reactive, ref, shallowRef, watchEffect } from 'vue'
import { $t } from '@/locales'
import { amountText, wholeAmount, readAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { isFavourite, noteFavourite } from '@/service/favourites'
import { $classHeader, noAnswer, succeeded } from '@/service/requests'
import { showAnswerFault } from '@/service/sign-in'
import { spotAt, type Sector, type Spot } from '@/ui/map/spots'
import { askMaps, cornersOf, markList, type CourseCount, type MapCourse } from '../service'

/** From so near the map shows each course; further out how many there are, and from very far nothing new. */
const near = 8
const far = 4
const nearest = 18

export interface CourseSpot extends Spot {
  course: MapCourse
  /** Where its card stands. */
  card: number
}
export interface CountSpot extends Spot {
  count: number
}

const longestName = 12
/** What fits into a bubble. */
export const shortName = ({ abbr, golf_course_name }: MapCourse) => {
  const name = String(abbr || golf_course_name || '')
  return name.length > longestName ? `${name.slice(0, 10)}...` : name
}

/** A price, else the days on which it can be booked. Cards say at least that one can call. */
export const priceLine = ({ lowest_price_30days: { price, currency_code }, configured_date_counter }: MapCourse) => {
  if (readAmount(price)) return { currency: currency_code ?? '', price: amountText(price), whole: wholeAmount(price) }
  const days = Number(configured_date_counter) || 0
  return { instead: days > 0 ? $t('BookableDays', days) : '' }
}

const spotsOf = (courses: MapCourse[]): CourseSpot[] =>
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

/** The courses of a search, and then those of wherever the map is moved. */
export const useCourseResults = () => {
  const courses = shallowRef<MapCourse[]>(markList.get() || [])
  const counts = shallowRef<CountSpot[]>()
  /** The card in view. Nothing is marked where that is the last one, which is no course. */
  const chosen = ref<number>()
  const asking = ref(false)
  const spots = computed(() => spotsOf(courses.value))
  const shown = computed<(CourseSpot | CountSpot)[]>(() => counts.value ?? spots.value)
  const total = computed(() => counts.value?.reduce((sum, { count }) => sum + count, 0) ?? courses.value.length)
  watchEffect(() =>
    courses.value.forEach(({ golf_course_id: id, is_collection }) => noteFavourite('COURSE', id, is_collection)),
  )
  chosen.value = courses.value.length ? 0 : undefined

  let latest = 0
  /** What stands stays where the service refuses or nothing answers. */
  const look = async (sector: Sector) => {
    if (sector.zoom < far || sector.zoom > nearest) return
    const mine = ++latest
    asking.value = true
    const coordinate = cornersOf(sector)
    const way = { header: $classHeader() }
    const isNear = sector.zoom >= near
    const answer = isNear
      ? await askMaps('GET_COURSE_BY_LATLNG', { coordinate, is_uniapp: 1 }, way).catch(noAnswer)
      : await askMaps('GET_COURSE_COUNT_BY_LATLNG_RANGE', { coordinate }, way).catch(noAnswer)
    if (mine !== latest) return
    asking.value = false
    if (!answer || !succeeded(answer)) return void showAnswerFault(answer)
    courses.value = isNear ? (answer.data as MapCourse[]) : []
    counts.value = isNear ? undefined : countsOf(answer.data as CourseCount[])
    chosen.value = courses.value.length ? 0 : undefined
  }

  const title = computed(() => phrase($t('show'), amountText(total.value), $t('courts', total.value)))
  const totalLine = computed(() => phrase(amountText(total.value), $t('MAP_TEXT5', total.value)))
  const isLiked = ({ golf_course_id }: MapCourse) => isFavourite('COURSE', golf_course_id)
  return reactive({ courses, spots, shown, chosen, asking, title, totalLine, isLiked, look })
}
