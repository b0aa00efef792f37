import { towns, type Place } from '../places'
import { landmarks } from '../places/landmarks'
import { searchText } from '../search-text'
import type { Words } from '../words'

/** A drive that can be booked with a driver. */
export interface Route {
  id: number
  name: Words
  town: Place
  /** For the smallest car, in CNY. */
  price: number
}

/** "~" stands for the town. */
const drives: { name: Words; price: number }[] = [
  {
    name: ['~ Airport to the course', '~机场至球场', 'Flughafen ~ zum Platz', '~空港からコース', '~ 공항에서 코스'],
    price: 160,
  },
  {
    name: [
      'A driver in ~ for the whole day',
      '~全天包车',
      'Ein Fahrer in ~ für den ganzen Tag',
      '~1日チャーター',
      '~ 종일 전세차',
    ],
    price: 680,
  },
  {
    name: ['Half a day around ~', '~半日包车', 'Ein halber Tag rund um ~', '~半日チャーター', '~ 반일 전세차'],
    price: 390,
  },
]

const inTown = (name: Words, town: Place) =>
  name.map((text, language) => text!.replace('~', town.name[language]!)) as unknown as Words

const toLandmark = (town: Place, [en, zh, de = en, ja = en, ko = en]: Words): Words => [
  `${town.name[0]} to ${en}`,
  `${town.name[1]}至${zh}`,
  `${town.name[2]} – ${de}`,
  `${town.name[3]}から${ja}`,
  `${town.name[4]}에서 ${ko}`,
]

const routesFrom = (town: Place): Route[] => {
  const sights = landmarks.filter(landmark => landmark.town === town.id)
  return [
    ...drives.map(({ name, price }) => ({ name: inTown(name, town), price: price + (town.id % 9) * 10 })),
    ...sights.map(({ name }, position) => ({ name: toLandmark(town, name), price: 220 + position * 40 })),
  ].map((route, position) => ({ ...route, id: town.id * 10 + position, town }))
}

export const routes = towns.flatMap(routesFrom)

const byId = new Map(routes.map(route => [route.id, route]))
export const routeOf = (id: number | string) => byId.get(Number(id))

export const routesIn = (town: number) => routes.filter(route => route.town.id === town)

/** What each can be found by. */
export const routeTexts = routes.map(route => ({ route, text: searchText([route.name]) }))
