import type { KeywordResults, Landmark as FoundLandmark } from '@/golf/service'
import { placeLine, placeOf, places } from '../places'
import { landmarks, type Landmark } from '../places/landmarks'
import { matcher, searchText } from '../search-text'
import type { Say, Words } from '../words'
import { courses } from './courses'
import { coursesNamed } from './search'

const most = 20

const indexed = <T extends { name: Words }>(things: T[]) =>
  things.map(thing => ({ thing, text: searchText([thing.name]) }))
const placeTexts = indexed(places)
const landmarkTexts = indexed(landmarks)

const isAtHome = ({ town }: Landmark) => placeOf(town)!.country.code === 'CN'

const landmarkRow = ({ name, town, latitude, longitude }: Landmark, say: Say): FoundLandmark => {
  const place = placeOf(town)!
  return {
    name: say(name),
    address: placeLine([place.name, ...place.within], say),
    location: { lat: String(latitude), lng: String(longitude) },
  }
}

export const keywordResults = (keyword: string, withLandmarks: boolean, say: Say): KeywordResults => {
  const matches = matcher(keyword)
  const found = withLandmarks ? landmarkTexts.filter(({ text }) => matches(text)).map(({ thing }) => thing) : []
  return {
    succeed: 1,
    area_list: placeTexts
      .filter(({ text }) => matches(text))
      .slice(0, most)
      .map(({ thing: { id, name, within, towns } }) => ({
        region_id: String(id),
        region_name: say(name),
        place: placeLine(within, say),
        course_counter: courses.filter(({ town }) => towns.some(other => other.id === town.id)).length,
      })),
    course_list: coursesNamed(keyword)
      .slice(0, most)
      .map(({ id, name, town, region, country }) => ({
        id,
        course_name: say(name),
        place: placeLine([town.name, region.name, country.name], say),
      })),
    landmark_list: found.filter(isAtHome).map(landmark => landmarkRow(landmark, say)),
    landmark_list_abroad: found.filter(landmark => !isAtHome(landmark)).map(landmark => landmarkRow(landmark, say)),
  }
}
