import type { MapCourse, MapsCommands } from '@/maps/service'
import type { Answers } from '../commands'
import { customerOf } from '../customer'
import { listedCourse } from '../golf/course-record'
import { courses, type Course } from '../golf/courses'

type Corners = (string | number)[][]

/** On a map across the date line, the eastern edge has the lower longitude. */
const coursesBetween = (coordinate: Corners) => {
  const [[north, west], , , [south, east]] = coordinate.map(corner => corner.map(Number)) as [
    [number, number],
    unknown,
    unknown,
    [number, number],
  ]
  const eastOfEdge = (degrees: number) => (((degrees - west) % 360) + 360) % 360
  return courses.flatMap(course => {
    const { position } = course
    const isInside =
      position &&
      position.latitude <= north &&
      position.latitude >= south &&
      (east - west >= 360 || eastOfEdge(position.longitude) <= eastOfEdge(east))
    return isInside ? [course] : []
  })
}
const maxCourses = 300

const shortName = ({ name }: Course, english: boolean) =>
  english ? name[0].replace(/ (Golf|Country|Links).*/, '') : ''

export const maps: Answers<MapsCommands> = {
  GET_COURSE_BY_LATLNG: ({ coordinate }, caller) => {
    const customer = customerOf(caller)
    const data = coursesBetween(coordinate)
      .slice(0, maxCourses)
      .map((course): MapCourse => {
        const listed = listedCourse({ course, plans: [] }, customer)
        return {
          golf_course_id: course.id,
          golf_course_name: listed.golf_course_name,
          golf_course_name_en: listed.golf_course_name_en,
          abbr: shortName(course, !['1', '2', '3', '5'].includes(caller.language)) || listed.golf_course_name,
          org_image: listed.org_image,
          general_eval_point: listed.general_eval_point,
          eval_num: listed.eval_num,
          is_collection: listed.is_collection,
          lowest_price_30days: listed.lowest_price_30days,
          configured_date_counter: listed.configured_date_counter,
          golf_course_longitude: String(listed.golf_course_longitude),
          golf_course_latitude: String(listed.golf_course_latitude),
        }
      })
    return { succeed: 1, data }
  },
  GET_COURSE_COUNT_BY_LATLNG_RANGE: ({ coordinate }) => {
    const cells = new Map<string, { longitude: number; latitude: number }[]>()
    for (const { position } of coursesBetween(coordinate)) {
      if (!position) continue
      const cell = `${Math.round(position.longitude / 2)} ${Math.round(position.latitude / 2)}`
      cells.set(cell, [...(cells.get(cell) ?? []), position])
    }
    const middle = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length
    return {
      succeed: 1,
      data: [...cells.values()].map(positions => ({
        longitude: middle(positions.map(({ longitude }) => longitude)),
        latitude: middle(positions.map(({ latitude }) => latitude)),
        count: positions.length,
      })),
    }
  },
}
