/*
 * Turns a search and the stored filters into the fields of one request. The filters are read when
 * the request is built, so a change counts from the next page on. A filter of 0 or an empty text
 * becomes undefined. The distance goes only with a point, in metres: 80 is sent as 80000.
 */
import { languageCode } from '@/locales/languages'
import { selectedDistance, selectedPay, selectedPrice, selectedTime, sortOptions, type SortChoice } from './filter-keys'
import type { CourseSearch, SortCode } from '../service'

/** The search form of the course list. */
export interface CourseSearchForm {
  keyword: string
  region: string
  latitude: string
  longitude: string
  playDate: string
  week: string
  navtitle: string
}

export const pageSize = 20

/**
 * Name and direction must both match: 'distance' with 'desc' gives 'DISTANCE_DESC', and an unknown
 * pair gives 'DEFAULT'.
 */
export const sortCodeOf = ({ sort_name, sort_order }: Partial<SortChoice>): SortCode =>
  sortOptions.find(option => option.sort_name === sort_name && option.sort_order === sort_order)?.code ?? 'DEFAULT'

/** A point takes precedence over a name or region. */
const placeOf = ({ latitude, longitude, keyword, region }: CoursePlace) =>
  latitude && longitude
    ? { latitude, longitude, distance: Number(selectedDistance.get()) * 1000 || undefined }
    : { keyword, region }

type CoursePlace = Pick<CourseSearchForm, 'keyword' | 'region' | 'latitude' | 'longitude'>

/** The fields of a search request, including the stored filters. */
export const courseSearch = (
  search: CoursePlace & { playDate: string },
  page: number,
  orderBy: SortCode,
): CourseSearch => ({
  ...placeOf(search),
  playDate: search.playDate,
  page,
  page_size: pageSize,
  orderBy,
  language_type: languageCode(),
  playTime: Number(selectedTime.get()) || undefined,
  price: Number(selectedPrice.get()) || undefined,
  payType: Number(selectedPay.get()) || undefined,
  is_show_fee: 1,
  is_uniapp: '1',
})
