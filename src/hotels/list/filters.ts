import type { TextKey } from '@/locales'

export const sorts: { label: TextKey; by: number }[] = [
  { label: 'recommended', by: 1 },
  { label: 'priceForLowToHiht', by: 2 },
  { label: 'priceForHihtTolow', by: 3 },
  { label: 'evalForHihtTolow', by: 5 },
]
/** The service's own order, until the user chooses one. */
export const defaultSort = 4

/** A district, or a landmark to search around. */
export interface Spot {
  /** The district's ID, or "latitude,longitude". */
  id: string
  name: string
  isDistrict: boolean
}

export interface Filters {
  sortBy: number
  /** The check mark can be removed without changing the order. */
  sortMarked: boolean
  stars: string[]
  options: string[]
  brands: string[]
  spot?: Spot
}

export const noFilters = (): Filters => ({ sortBy: defaultSort, sortMarked: false, stars: [], options: [], brands: [] })

export const toggled = (codes: string[], code: string) =>
  codes.includes(code) ? codes.filter(other => other !== code) : [...codes, code]
