import type { Amount } from '@/service/money'
import { serviceNow } from '@/service/clock'
import { dayText, today } from '@/service/days'

const hour = 3_600_000
/** Hours by which a country's time can differ from what its longitude suggests. */
const leeway = 3

/** Answers for order forms lack the course's position, so the pages before note it here. */
const longitudes = new Map<string, number>()
export const noteLongitude = (course: number | string, longitude?: Amount) => {
  if (longitude) longitudes.set(String(course), Number(longitude))
}

/**
 * The local time at a course, as a timestamp to be read in the phone's time zone. If that can't be the course's zone,
 * the time is estimated from the longitude, as early as possible.
 */
export const nowAt = (course?: number | string) => {
  const ahead = (longitudes.get(String(course)) ?? NaN) / 15 + new Date().getTimezoneOffset() / 60
  return serviceNow() + (Math.abs(ahead) > leeway ? (ahead - leeway) * hour : 0)
}

/** Replaces `day` with the courses' current day if it is over at all of them, but not yet on the phone. */
export const dayAtCourses = (day: string, courses: (number | string)[]) => {
  const located = courses.filter(course => longitudes.has(String(course)))
  const [earliest = day] = located.map(course => dayText(new Date(nowAt(course)))).sort()
  return day >= dayText(today()) && day < earliest ? earliest : day
}
