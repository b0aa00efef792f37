/*
 * Generates the fixed list of 70 ski resorts once, when the module loads, and offers lookup by id
 * and texts for searching. A resort's position in the list determines its id, name and town, and
 * the id seeds its coordinates. Other modules seed their figures and pictures with the same id, so
 * changing the order or length of the lists below alters what existing ids stand for.
 */
import { placeOf, type Place } from '../places'
import { seededRandom } from '../random.mjs'
import { searchText } from '../search-text'
import type { Words } from '../words'

export interface Resort {
  /**
   * Starts at 1 and runs without gaps.
   */
  id: number
  name: Words
  /** The town that it belongs to. */
  town: Place
  latitude: number
  longitude: number
}

/** Towns with ski resorts nearby. */
export const skiTowns = [
  8102, 8105, 559, 8205, 1102, 3302, 6401, 3902, 4901, 6106, 4406, 562, 8101, 8104, 1101, 6402, 566, 4902, 6403, 3301,
].map(id => placeOf(id)!)

/**
 * The languages stand in the same order as in Words.
 */
type Part = readonly [en: string, zh: string, de: string, ja: string, ko: string]

const firstParts: Part[] = [
  ['White', '白', 'Weiß', '白', '화이트'],
  ['Silver', '银', 'Silber', '銀', '실버'],
  ['North', '北', 'Nord', '北', '노스'],
  ['Cedar', '雪松', 'Zedern', '杉', '시더'],
  ['Eagle', '鹰', 'Adler', '鷲', '이글'],
  ['Moon', '月', 'Mond', '月', '문'],
  ['Thunder', '雷', 'Donner', '雷', '선더'],
  ['Fox', '狐', 'Fuchs', '狐', '폭스'],
  ['Ice', '冰', 'Eis', '氷', '아이스'],
  ['Sun', '日', 'Sonnen', '陽', '선'],
]
/**
 * The German parts are in lower case because they form the end of a compound, as in Silbergrat.
 */
const lastParts: Part[] = [
  ['Ridge', '岭', 'grat', '嶺', '리지'],
  ['Peak', '峰', 'gipfel', '峰', '피크'],
  ['Valley', '谷', 'tal', '谷', '밸리'],
  ['Pass', '垭口', 'pass', '峠', '패스'],
  ['Bowl', '坳', 'kessel', '沢', '볼'],
  ['Plateau', '高原', 'hochebene', '高原', '고원'],
  ['Forest', '林', 'wald', '森', '포레스트'],
]

/**
 * Each position below 70 gives a different pair: 23 takes first part 3 and last part 2, which
 * makes Cedar Valley Ski Resort. From 70 on there is no last part left.
 */
const nameAt = (position: number): Words => {
  const first = firstParts[position % firstParts.length]!
  const last = lastParts[Math.floor(position / firstParts.length)]!
  return [
    `${first[0]} ${last[0]} Ski Resort`,
    `${first[1]}${last[1]}滑雪度假区`,
    `Skigebiet ${first[2]}${last[2]}`,
    `${first[3]}${last[3]}スキー場`,
    `${first[4]} ${last[4]} 스키장`,
  ]
}

const resortAt = (position: number): Resort => {
  const id = position + 1
  // There are 20 towns for 70 resorts, so the first ten towns get four resorts and the others
  // three.
  const town = skiTowns[position % skiTowns.length]!
  const [{ latitude, longitude }] = town.towns as [Place['towns'][number]]
  // Moves the resort up to 0.2 degrees away from its town, so that resorts of one town do not lie
  // on the same spot.
  const { between } = seededRandom(`resort ${id}`)
  return {
    id,
    name: nameAt(position),
    town,
    latitude: latitude + between(-0.2, 0.2),
    longitude: longitude + between(-0.2, 0.2),
  }
}

export const resorts = Array.from({ length: firstParts.length * lastParts.length }, (_, position) => resortAt(position))

const byId = new Map(resorts.map(resort => [resort.id, resort]))
/**
 * Accepts ids as text too. An unknown id, or a text that is no number, gives undefined, which
 * callers have to handle.
 */
export const resortOf = (id: number | string) => byId.get(Number(id))

/** The texts that a search looks through. */
export const resortTexts = resorts.map(resort => ({ resort, text: searchText([resort.name, resort.town.name]) }))
