/*
 * Joins the country records into the area picker's top level and into one flat, searchable list of
 * places. Data flows from the country constants through `continents` into `places`, and from there
 * into `towns` and the id lookup, all computed once when the module loads. The order of the
 * constants matters, since each is built from those above it. `placeLine` turns a chain of names
 * into text for one language.
 */
import type { Say, Words } from '../words'
import { indonesia, japan, korea, malaysia, philippines, thailand, vietnam } from './asia'
import { china } from './china'
import { france, germany, ireland, italy, portugal, spain, turkey, unitedKingdom } from './europe'
import { australia, canada, emirates, mauritius, morocco, newZealand, southAfrica, unitedStates } from './overseas'
import type { Country, Town } from './place'

export type { Country, Land, Region, Town } from './place'

export interface Continent {
  name: Words
  countries: Country[]
}

/**
 * These countries stand on their own at the top of `areas` and are also part of Asia in
 * `continents`.
 */
const popularCountries = [china, japan, korea, thailand]
/**
 * Thailand is missing here because it is a popular country: listing it in both would put it into
 * `places` twice.
 */
const southEastAsia: Continent = {
  name: ['Southeast Asia', '东南亚', 'Südostasien', '東南アジア', '동남아시아'],
  countries: [vietnam, malaysia, indonesia, philippines],
}
const beyondAsia: Continent[] = [
  {
    name: ['Europe', '欧洲', 'Europa', 'ヨーロッパ', '유럽'],
    countries: [spain, portugal, unitedKingdom, ireland, france, germany, italy, turkey],
  },
  { name: ['North America', '北美洲', 'Nordamerika', '北米', '북아메리카'], countries: [unitedStates, canada] },
  { name: ['Oceania', '大洋洲', 'Ozeanien', 'オセアニア', '오세아니아'], countries: [australia, newZealand] },
  {
    name: ['Africa and the Middle East', '非洲与中东', 'Afrika und Naher Osten', 'アフリカ・中東', '아프리카·중동'],
    countries: [emirates, morocco, southAfrica, mauritius],
  },
]

/**
 * A country must occur once in this list, as `places` is flattened from it. A country left out
 * can't be found by id.
 */
export const continents: Continent[] = [
  { name: ['Asia', '亚洲', 'Asien', 'アジア', '아시아'], countries: [...popularCountries, ...southEastAsia.countries] },
  ...beyondAsia,
]

/** The top level of the area picker: popular countries, then continents. */
export const areas: (Country | Continent)[] = [...popularCountries, southEastAsia, ...beyondAsia]

/** A country, region or town. */
export interface Place {
  id: number
  name: Words
  /**
   * A town lists just itself, so code can read the towns of a place without asking what kind it
   * is.
   */
  towns: Town[]
  /** The places that contain it, smallest first. */
  within: Words[]
  country: Country
}

/**
 * Yields the country, then each region followed by its own towns. Sanya gets `within` Hainan,
 * China, while the country's own entry has an empty `within`.
 */
const placesOf = (country: Country): Place[] => [
  { ...country, towns: country.regions.flatMap(region => region.towns), within: [], country },
  ...country.regions.flatMap((region): Place[] => [
    { ...region, within: [country.name], country },
    ...region.towns.map(town => ({ ...town, towns: [town], within: [region.name, country.name], country })),
  ]),
]

export const places = continents.flatMap(({ countries }) => countries).flatMap(placesOf)

/**
 * Keeps the entries whose first town is the entry itself. Hainan (46) starts with Sanya (310) and
 * drops out; this relies on no region or country sharing an id with its first town.
 */
export const towns = places.filter(({ id, towns: [town] }) => town?.id === id)

/**
 * With duplicate ids the later place silently replaces the earlier one.
 */
const byId = new Map(places.map(place => [place.id, place]))
/**
 * Accepts text as well, so "310" finds Sanya; an unknown id or text that isn't a number gives
 * undefined.
 */
export const placeOf = (id: number | string) => byId.get(Number(id))

const largestFirst = ['1', '2', '3', '5']

/** "Sanya, Hainan, China" or "中国海南三亚", from names with the smallest place first. */
export const placeLine = (names: Words[], say: Say) => {
  // The set removes repeats after translation: Shanghai the town and Shanghai the region become
  // one, giving "Shanghai, China".
  const said = [...new Set(names.map(say))]
  if (!largestFirst.includes(say.language)) return said.join(', ')
  // Reversing in place is harmless to the caller, because `said` is a new array.
  return said.reverse().join(say.language === '5' ? ' ' : '')
}
