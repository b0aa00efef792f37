import { pictureAddress } from '../pictures/address'
import type { Course } from './courses'

/** The course's landscape, drawn from another seed for each position. */
const view = ({ town, cover }: Course, position: number) =>
  pictureAddress(`golf-${town.land}-${cover + position * 1000}`)

/** Lists show the first one. */
export const courseViews = (course: Course) =>
  Array.from({ length: course.pictures }, (_, position) => view(course, position))

export const coverOf = (course: Course) => courseViews(course)[0] ?? ''

export const clubhouseViews = ({ id, pictures }: Course) =>
  pictures > 3 ? ([`hotel-${id}`, `room-${id}`, `hotel-${id + 1}`] as const) : []
export const foodViews = ({ id, pictures }: Course) => (pictures > 4 ? ([`food-${id}`, `food-${id + 1}`] as const) : [])

/** Two courses in three have a plan of each hole. */
export const holePlans = ({ id }: Course) =>
  id % 3 === 0 ? [] : Array.from({ length: 18 }, (_, position) => pictureAddress(`plan-${id * 18 + position}`))
