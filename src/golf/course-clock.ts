import type { Amount } from '@/service/money'
import { serviceNow } from '@/service/clock'
import { dayText, today } from '@/service/days'

const hour = 3_600_000
/** By so many hours a country's clock may differ from what its longitude says. */
const leeway = 3

/** Order forms do not learn where a course lies: whatever shows it before notes that here. */
const longitudes = new Map<string, number>()
export const noteLongitude = (course: number | string, longitude?: Amount) => {
  if (longitude) longitudes.set(String(course), Number(longitude))
}

/**
 * The time at a course, as a moment on the phone's own clock. The phone's zone serves where it may be that of the course.
 * Elsewhere the time is estimated by the longitude, as early as it can be there.
 */
export const nowAt = (course?: number | string) => {
  const ahead = (longitudes.get(String(course)) ?? NaN) / 15 + new Date().getTimezoneOffset() / 60
  return serviceNow() + (Math.abs(ahead) > leeway ? (ahead - leeway) * hour : 0)
}

/**
 * The day to ask for in place of `day`. What is today on the phone may have passed at all of the courses: then it is their
 * today. A day that is past on the phone, too, is meant so.
 */
export const dayThere = (day: string, courses: (number | string)[]) => {
  const located = courses.filter(course => longitudes.has(String(course)))
  const [earliest = day] = located.map(course => dayText(new Date(nowAt(course)))).sort()
  return day >= dayText(today()) && day < earliest ? earliest : day
}
