import type { TextKey } from '@/locales'
import { stored } from '@/phone/storage'
import type { SortCode } from '../service'

/** How course searches are sorted and filtered. The list, its panel and the maps read the same keys; the empty text filters nothing. */

export interface SortChoice {
  sort_name: string
  sort_order: 'asc' | 'desc'
  /** The place in `sortOptions`. */
  Inv: number
}

/** The stored words are fixed: other pages read them. The service is asked with `code`. */
export const sortOptions: (Omit<SortChoice, 'Inv'> & { label: TextKey; code: SortCode })[] = [
  { label: 'recommended', sort_name: 'skiing_id', sort_order: 'asc', code: 'DEFAULT' },
  { label: 'priceForHihtTolow', sort_name: 'prcie', sort_order: 'asc', code: 'PRICE_DESC' },
  { label: 'priceForLowToHiht', sort_name: 'prcie', sort_order: 'desc', code: 'PRICE_ASC' },
  { label: 'evalForHihtTolow', sort_name: 'skiing_score', sort_order: 'desc', code: 'GENERANCE_EVAL' },
  { label: 'distanceForNearToFar', sort_name: 'distance', sort_order: 'asc', code: 'DISTANCE_ASC' },
  { label: 'distanceForFarToNear', sort_name: 'distance', sort_order: 'desc', code: 'DISTANCE_DESC' },
]

/** The position to begin with when the search is around a point. */
export const nearestFirst = 4

export const selectedSort = stored<SortChoice | ''>('selectedGolfCondition', 'personal', { Inv: 0 })
/** 0 all day, 1 morning, 2 afternoon. */
export const selectedTime = stored<number | ''>('selectedTime', 'personal', 0)
/** 0 any, 1 to 4 a price band. */
export const selectedPrice = stored<number | ''>('selectedPrice', 'personal', 0)
/** 0 any, 1 in advance, 2 at the course. */
export const selectedPay = stored<number | ''>('selectedPay', 'personal', 0)
/** Kilometres. */
export const selectedDistance = stored<number>('selectedDistance', 'personal', 0)

export const chooseSort = (position: number) => {
  const { sort_name, sort_order } = sortOptions[position]!
  selectedSort.set({ sort_name, sort_order, Inv: position })
}

export const clearFilters = () => [selectedTime, selectedPrice, selectedPay].forEach(key => key.set(''))
