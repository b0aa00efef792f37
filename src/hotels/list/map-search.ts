/*
 * Turns the map page's query, where everything is text, into a request for hotels. A point takes
 * precedence over a region, and unusable prices, order or filters fall back to neutral values
 * instead of failing.
 */
import type { HotelMapQuery } from '@/maps/pages'
import { readSearch, travellersFields } from '../hotel-search'
import { hotelFields, type HotelSearchRequest } from '../service'
import { defaultSort } from './filters'

/**
 * `flat` lets a single code pass as well as a list: both "4" and "[4]" give ["4"]. Unreadable text
 * gives no codes.
 */
const codesIn = (text = '[]'): string[] => {
  try {
    return [JSON.parse(text)].flat().map(String)
  } catch {
    return []
  }
}
/**
 * Zero, missing or non-numeric prices become empty, meaning no bound.
 */
const bound = (price?: string) => (Number(price) > 0 ? Number(price) : '')

/** The region is left out when searching around a point. */
const placeFields = ({ latitude, longitude, region_id = '', region_name = '', place_id = '' }: HotelMapQuery) =>
  latitude && longitude
    ? { location: `${latitude},${longitude}`, region_id: '', region_name: '', place_id: '' }
    : { region_id, region_name, place_id }

/** The map shows only the first page of a search. */
export const mapSearch = (query: HotelMapQuery): HotelSearchRequest => {
  const { lan_type, currency_code: current_code } = hotelFields()
  return {
    lan_type,
    current_code,
    ...placeFields(query),
    ...travellersFields(readSearch(query)),
    page: 1,
    page_size: 20,
    price_from: bound(query.price_from),
    price_to: bound(query.price_to),
    sort_by: Number(query.sortBy) || defaultSort,
    filter_options: codesIn(query.filter_options).join(),
  }
}
