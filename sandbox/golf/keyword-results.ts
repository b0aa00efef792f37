/*
 * Answers a keyword with the matching areas, courses and, if wanted, landmarks, as rows in the
 * customer's language. Landmarks are searched once and then split into those in China and those
 * abroad.
 */
import type { KeywordResults, Landmark as FoundLandmark } from '@/golf/service'
import { placeLine, placeOf } from '../places'
import type { Landmark } from '../places/landmarks'
import { landmarksNamed, placesNamed } from '../places/search'
import type { Say } from '../words'
import { courses } from './courses'
import { coursesNamed } from './search'

const maxCourses = 20

/**
 * Relies on every landmark's town being a known place; otherwise reading its country would throw.
 */
const isInChina = ({ town }: Landmark) => placeOf(town)!.country.code === 'CN'

const landmarkRow = ({ name, town, latitude, longitude }: Landmark, say: Say): FoundLandmark => {
  const place = placeOf(town)!
  return {
    name: say(name),
    address: placeLine([place.name, ...place.within], say),
    location: { lat: String(latitude), lng: String(longitude) },
  }
}

export const keywordResults = (keyword: string, withLandmarks: boolean, say: Say): KeywordResults => {
  const found = withLandmarks ? landmarksNamed(keyword) : []
  // Without landmarks, both landmark lists are empty but still present. The course counter goes
  // through all courses for each area and counts those whose town belongs to it, so an area
  // without courses shows 0.
  return {
    succeed: 1,
    area_list: placesNamed(keyword).map(({ id, name, within, towns }) => ({
      region_id: String(id),
      region_name: say(name),
      place: placeLine(within, say),
      course_counter: courses.filter(({ town }) => towns.some(other => other.id === town.id)).length,
    })),
    course_list: coursesNamed(keyword)
      .slice(0, maxCourses)
      .map(({ id, name, town, region, country }) => ({
        id,
        course_name: say(name),
        place: placeLine([town.name, region.name, country.name], say),
      })),
    landmark_list: found.filter(isInChina).map(landmark => landmarkRow(landmark, say)),
    landmark_list_abroad: found.filter(landmark => !isInChina(landmark)).map(landmark => landmarkRow(landmark, say)),
  }
}
