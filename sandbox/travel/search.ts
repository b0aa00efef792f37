/*
 * Finds holidays by keyword, region or filter function and turns them into list records. The
 * catalogue is ranked once when the module loads, and the search texts are built from that ranked
 * list. Every finder filters one of these two lists, so results come in recommended order and
 * callers need to sort only if they want another one.
 */
import type { FoundHoliday } from '@/travel/list/holiday'
import { inVaryingFormat } from '../varying-format'
import { pictureAddress } from '../pictures/address'
import { seededRandom } from '../random.mjs'
import { placeOf } from '../places'
import { matcher, searchText } from '../search-text'
import type { Say } from '../words'
import { holidays, numberOf, type Holiday } from './catalogue'
import { topicsOf } from './topics'

/** The examples, whose IDs are below 100, come first; the others in random order. */
const rank = ({ id }: Holiday) => (id < 100 ? 0 : seededRandom(`rank ${id}`).between(1, 2))
/**
 * Ranks are computed before sorting, once per holiday. The examples all have rank 0 and keep their
 * catalogue order, as sort is stable. The others are seeded by ID, so their order is the same
 * after a restart.
 */
const ranked = holidays.map(holiday => ({ holiday, rank: rank(holiday) })).sort((one, other) => one.rank - other.rank)
const recommended = ranked.map(({ holiday }) => holiday)

const texts = recommended.map(holiday => {
  const { name, place } = holiday
  return { holiday, text: searchText([name, place.name, ...place.within, [numberOf(holiday), '']]) }
})

export const holidaysNamed = (keyword: string) => {
  const matches = matcher(keyword)
  return texts.filter(({ text }) => matches(text)).map(({ holiday }) => holiday)
}

/** If a region is given, the keyword is just its name. */
export const findHolidays = (region: string, keyword: string) => {
  // An empty region, '0' and text that is not a number all lead to the keyword search.
  if (!Number(region)) return holidaysNamed(keyword)
  // For an unknown region the set is built from undefined and stays empty, so nothing is found.
  const towns = new Set(placeOf(region)?.towns.map(({ id }) => id))
  return recommended.filter(({ place }) => towns.has(place.id))
}

export const holidaysOf = (has: (holiday: Holiday) => boolean) => recommended.filter(has)

/** Most holidays have no badge. */
const badge = ({ id }: Holiday) => [2, 3, 4][id % 8] ?? ''

/** The price is in either of two fields. */
const priceFields = ({ id, kind, price }: Holiday) =>
  kind === 'TRAVEL' || id % 2 ? { play_ball_price: price, price: 0 } : { play_ball_price: 0, price }

/**
 * The badge depends on the remainder of the ID by 8: ID 17 leaves 1 and gets 3, while ID 20 leaves
 * 4 and gets an empty string.
 */
export const foundHoliday = (holiday: Holiday, say: Say): FoundHoliday =>
  inVaryingFormat(holiday.id, {
    id: holiday.id,
    combo_type: holiday.kind,
    img: pictureAddress(holiday.picture),
    tag_id: badge(holiday),
    trip_label_name_arr: topicsOf(holiday).map(({ name }) => say(name)),
    title: say(holiday.name),
    vice_title: say(holiday.subtitle),
    ...priceFields(holiday),
  })
