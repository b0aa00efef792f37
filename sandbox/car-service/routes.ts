/*
 * Builds the list of routes once at load: for each town the general drives, then one route per
 * landmark. Lookups, search texts and well-known towns are prepared from the same data, so ids and
 * prices stay the same between calls.
 */
import { pictureAddress } from '../pictures/address'
import { towns, type Place } from '../places'
import { landmarks } from '../places/landmarks'
import { searchText } from '../search-text'
import type { Words } from '../words'
import { drives, sightseeing, type Drive } from './drives'

export interface Route extends Drive {
  id: number
  town: Place
}

/**
 * Replaces the first `~` in each text with the town's name in the same language.
 */
const inTown = (name: Words, town: Place) =>
  name.map((text, language) => text!.replace('~', town.name[language]!)) as unknown as Words

/**
 * Languages without their own landmark name fall back to the English one.
 */
const toLandmark = (town: Place, [en, zh, de = en, ja = en, ko = en]: Words): Words => [
  `${town.name[0]} to ${en}`,
  `${town.name[1]}至${zh}`,
  `${town.name[2]} – ${de}`,
  `${town.name[3]}から${ja}`,
  `${town.name[4]}에서 ${ko}`,
]

/**
 * Ids combine town and position: town 310 gets 3100, 3101 and so on. Reordering the drives
 * therefore changes ids, and an eleventh route would take 3110, the first id of a town 311. Drives
 * in town 310 cost (310 % 9) × 10 = 40 more than their base price; landmarks cost 220, 260, 300.
 */
const routesFrom = (town: Place): Route[] => {
  const sights = landmarks.filter(landmark => landmark.town === town.id)
  return [
    ...drives.map(drive => ({
      ...drive,
      name: inTown(drive.name, town),
      price: drive.price + (town.id % 9) * 10,
    })),
    ...sights.map(({ name }, position) => ({
      ...sightseeing,
      name: toLandmark(town, name),
      price: 220 + position * 40,
    })),
  ].map((route, position) => ({ ...route, id: town.id * 10 + position, town }))
}

export const routes = towns.flatMap(routesFrom)

const byId = new Map(routes.map(route => [route.id, route]))
/**
 * Takes ids as requests send them. A text that isn't a number becomes NaN and finds nothing.
 */
export const routeOf = (id: number | string) => byId.get(Number(id))

export const routesIn = (town: number) => routes.filter(route => route.town.id === town)

/** Two to five pictures. */
export const picturesOf = ({ id, shows, town }: Route) => {
  const kind = shows ?? (`golf-${town.towns[0]!.land}` as const)
  // Route 3100 gets 2 + 0 pictures, numbered 3100 and 3107.
  return Array.from({ length: 2 + (id % 4) }, (_, index) => pictureAddress(`${kind}-${id + index * 7}`))
}

/** Well-known towns, shown on the car home. */
export const cities = towns.filter(({ id }) => landmarks.some(({ town }) => town === id)).slice(0, 30)

/** The texts that a search looks through. */
export const routeTexts = routes.map(route => ({ route, text: searchText([route.name]) }))
