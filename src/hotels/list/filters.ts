import type { TextKey } from '@/locales'

/** How hotels are sorted and filtered. */

export const sorts: { label: TextKey; by: number }[] = [
  { label: 'recommended', by: 1 },
  { label: 'priceForLowToHiht', by: 2 },
  { label: 'priceForHihtTolow', by: 3 },
  { label: 'evalForHihtTolow', by: 5 },
]
/** The order while nobody has chosen one. */
export const usualSort = 4

/** A part of the place that is searched: a district, or the surroundings of a landmark. */
export interface Spot {
  /** The district's own, or the two coordinates as the service takes them. */
  id: string
  name: string
  isDistrict: boolean
}

export interface Filters {
  sortBy: number
  /** The mark can be taken from a sort that the list still follows. */
  sortMarked: boolean
  stars: string[]
  options: string[]
  brands: string[]
  spot?: Spot
}

export const noFilters = (): Filters => ({ sortBy: usualSort, sortMarked: false, stars: [], options: [], brands: [] })

export const toggled = (codes: string[], code: string) =>
  codes.includes(code) ? codes.filter(other => other !== code) : [...codes, code]
