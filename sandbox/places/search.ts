/*
 * Finds places and landmarks whose names match a keyword. The search texts are built once, when
 * the module loads, and each search filters them with a matcher made from the keyword.
 * `foundRegions` turns the matching places into the rows that the place picker expects, in the
 * caller's language.
 */
import type { FoundRegion } from '@/pickers/places/found-place'
import { matcher, searchText } from '../search-text'
import type { Say, Words } from '../words'
import { placeLine, places, type Place } from '.'
import { landmarks } from './landmarks'

const maxPlaces = 20
const indexed = <T extends { name: Words }>(items: T[]) => items.map(item => ({ item, text: searchText([item.name]) }))
const placeTexts = indexed(places)
const landmarkTexts = indexed(landmarks)

export const landmarksNamed = (keyword: string) => {
  const matches = matcher(keyword)
  return landmarkTexts.filter(({ text }) => matches(text)).map(({ item }) => item)
}

/** Finds places by part of their name. With `among`, only those that share a town with one of them. */
export const placesNamed = (keyword: string, among?: Place[]) => {
  const matches = matcher(keyword)
  // A missing `among` lifts the town condition, but an empty list finds nothing, as no town is
  // wanted then.
  const wanted = new Set(among?.flatMap(({ towns }) => towns))
  return placeTexts
    .filter(({ item: place, text }) => (!among || place.towns.some(town => wanted.has(town))) && matches(text))
    .slice(0, maxPlaces)
    .map(({ item }) => item)
}

export const foundRegions = (keyword: string, say: Say, among?: Place[]): FoundRegion[] =>
  placesNamed(keyword, among).map(({ id, name, within }) => ({
    region_id: String(id),
    region_name: say(name),
    region_name_full: placeLine([name, ...within], say),
  }))
