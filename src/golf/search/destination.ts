import { openPage } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { shortWeekday } from '@/service/dates'
import { dayText } from '@/service/days'
import type { CourseListFields } from '../list/course-search'
import { golfPages } from '../pages'

/** Where the member wants to play: an area, a course, a landmark, or the places near them. Without a name it counts as none. */
export interface GolfDestination {
  id?: string
  name: string
  /** Missing for the places near the member. */
  type?: 'region' | 'golf' | 'landmark'
  latitude?: string
  longitude?: string
}

export const selectedGolfRegion = stored<GolfDestination>('selectedGolfRegion', 'personal', {})

export const isPoint = ({ latitude, longitude }: GolfDestination) => !!latitude && !!longitude

/** What the course list is asked with. */
export const searchFor = (destination: GolfDestination) => {
  const { id, name, type, latitude, longitude } = destination
  if (isPoint(destination)) return { latitude, longitude, keyword: name, navtitle: name }
  return { keyword: type === 'golf' ? name : '', region: type === 'region' ? id : '', navtitle: name }
}

export const openCourses = (destination: GolfDestination, day: Date) =>
  openPage(golfPages.courseList, { ...searchFor(destination), playDate: dayText(day), week: shortWeekday(day) })

/** Fills the search panel of the course list. A point leaves the region there, since it counts before it. */
export const fillSearch = (list: Partial<CourseListFields> | undefined, destination: GolfDestination) => {
  if (!list?.newData) return
  Object.assign(
    list.newData,
    { latitude: '', longitude: '' },
    searchFor(destination),
    isPoint(destination) && { keyword: '' },
  )
  list.showTitle = destination.name
}
