/*
 * Finds courses by keyword, by place or by distance from a point. Each way filters the same list
 * and keeps its order, so sorting is left to the caller.
 */
import { placeOf } from '../places'
import { distanceBetween, type Point } from '../places/distance'
import { matcher, searchText } from '../search-text'
import { courses, type Course } from './courses'

/**
 * Prepared once for all courses, so a search only has to match its keyword.
 */
const texts = new Map(
  courses.map(course => [course, searchText([course.name, course.town.name, course.region.name, course.country.name])]),
)

export const coursesNamed = (keyword: string) => {
  const matches = matcher(keyword)
  return courses.filter(course => matches(texts.get(course)!))
}

export const coursesIn = (region: string) => {
  // An unknown region gives an empty set, and so no courses.
  const towns = new Set(placeOf(region)?.towns)
  return courses.filter(({ town }) => towns.has(town))
}

/**
 * The distance is set only when searching around a point.
 */
export interface Found {
  course: Course
  metres?: number
}

export const coursesNear = (point: Point, metres: number): Found[] =>
  courses
    .flatMap(course => (course.position ? [{ course, metres: distanceBetween(point, course.position) }] : []))
    .filter(found => found.metres <= metres)
