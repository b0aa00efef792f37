/*
 * Supplies the districts and landmarks by which hotels are narrowed down within a place. Towns are
 * divided into four invented quarters, with each hotel assigned by its id, while larger places are
 * divided into their towns. Landmarks come from golf courses and the landmark list, sorted into
 * kinds that each know how to find their own spots.
 */
import type { District, Landmark, LandmarkType } from '@/hotels/service'
import { courses } from '../golf/courses'
import { placeOf } from '../places'
import { landmarks } from '../places/landmarks'
import type { Say, Words } from '../words'
import type { Hotel } from './hotels'

/** Districts and landmarks, by which hotels are searched within a place. */

const quarters: Words[] = [
  ['Old town', '老城区', 'Altstadt', '旧市街', '구시가지'],
  ['New town', '新城区', 'Neustadt', '新市街', '신시가지'],
  ['Station quarter', '站前区', 'Bahnhofsviertel', '駅前地区', '역세권'],
  ['Garden quarter', '花园区', 'Gartenviertel', 'ガーデン地区', '가든 지구'],
]

/**
 * Hotel 3 in town 310 gives 3 % 4 = 3, so 310-3, the Garden quarter. districtsOf must build its
 * ids in the same form, or a chosen quarter would match no hotel.
 */
const quarterOf = ({ id, town }: Hotel) => `${town.id}-${id % quarters.length}`

/** The quarters of a town, or the towns of a larger place. */
export const districtsOf = (id: string, say: Say): District[] => {
  const place = placeOf(id)
  if (!place) return []
  // A town has itself as its first entry in towns. Anything else is a larger place and is split
  // into its towns.
  if (place.towns[0]?.id !== place.id)
    return place.towns.map(town => ({ region_id: String(town.id), region_name: say(town.name) }))
  return quarters.map((name, position) => ({ region_id: `${id}-${position}`, region_name: say(name) }))
}

/**
 * Accepts both forms of id that districtsOf hands out, a quarter or a whole town.
 */
export const isInDistrict = (hotel: Hotel, district: string) =>
  district === quarterOf(hotel) || district === String(hotel.town.id)

/**
 * Tests the English name, so the result doesn't depend on the caller's language.
 */
const isTransport = ({ name }: { name: Words }) => /Airport|Station/.test(name[0])

/**
 * An unknown place gives an empty set, so searches in it find nothing instead of failing.
 */
const townsOf = (id: string) => new Set(placeOf(id)?.towns.map(town => town.id))
const landmarksIn = (id: string) => landmarks.filter(({ town }) => townsOf(id).has(town))

interface Spot {
  name: Words
  latitude: number
  longitude: number
}

const kinds: { id: number; code: string; name: Words; find: (place: string) => Spot[] }[] = [
  {
    id: 1,
    code: 'golf',
    name: ['Golf courses', '高尔夫球场', 'Golfplätze', 'ゴルフ場', '골프장'],
    // Courses without a position are left out, as they can't be placed on a map.
    find: place =>
      courses.flatMap(({ town, name, position }) =>
        position && townsOf(place).has(town.id) ? [{ name, ...position }] : [],
      ),
  },
  {
    id: 2,
    code: 'sight',
    name: ['Sights', '景点', 'Sehenswürdigkeiten', '観光地', '명소'],
    find: place => landmarksIn(place).filter(landmark => !isTransport(landmark)),
  },
  {
    id: 3,
    code: 'transport',
    name: ['Airports and stations', '机场车站', 'Flughäfen und Bahnhöfe', '空港・駅', '공항·역'],
    find: place => landmarksIn(place).filter(isTransport),
  },
]

/**
 * Kinds with no spot in this place are hidden, so a listed type leads to at least one landmark.
 */
export const landmarkTypes = (place: string, say: Say): LandmarkType[] =>
  kinds.filter(({ find }) => find(place).length).map(({ id, code, name }) => ({ id, code, type_name: say(name) }))

/**
 * The number is added to the latitude in degrees: a bay at 18.20 gets shores at about 18.22 and
 * 18.18.
 */
const shores: [Words, number][] = [
  [['North shore', '北岸', 'Nordufer', '北岸', '북쪽 해안'], 0.02],
  [['South shore', '南岸', 'Südufer', '南岸', '남쪽 해안'], -0.02],
]

/**
 * An unknown type gives an empty list. Spots whose English name ends in Bay or Beach also get the
 * two shores as children.
 */
export const landmarksOf = (type: string, place: string, say: Say): Landmark[] =>
  (kinds.find(({ id }) => String(id) === type)?.find(place) ?? []).map(({ name, latitude, longitude }) => ({
    landmark_name: say(name),
    latitude,
    longitude,
    child_list: /Bay$|Beach$/.test(name[0])
      ? shores.map(([shore, north]) => ({ child_name: say(shore), latitude: latitude + north, longitude }))
      : [],
  }))
