import { openPage } from '@/phone/pages'
import { shortWeekday } from '@/service/dates'
import { dayText } from '@/service/days'
import { golfPages, type GolfDestination } from '../pages'

export const isPoint = ({ latitude, longitude }: GolfDestination) => !!latitude && !!longitude

/** What the course list is asked with. */
export const searchFor = (destination: GolfDestination) => {
  const { id, name, type, latitude, longitude } = destination
  if (isPoint(destination)) return { latitude, longitude, keyword: name, navtitle: name }
  return { keyword: type === 'golf' ? name : '', region: type === 'region' ? id : '', navtitle: name }
}

export const openCourses = (destination: GolfDestination, day: Date) =>
  openPage(golfPages.courseList, { ...searchFor(destination), playDate: dayText(day), week: shortWeekday(day) })
