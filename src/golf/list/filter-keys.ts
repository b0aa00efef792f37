import type { TextKey } from '@/locales'
import { stored, type Sparse } from '@/phone/storage'
import type { SortCode } from '../service'

/** The order and filters of course searches, shared by the list and the maps. An empty text means no filter. */

export interface SortChoice {
  sort_name: string
  sort_order: 'asc' | 'desc'
  /** The position in `sortOptions`. */
  Inv: number
}

/** The stored names are fixed, as other pages read them. Requests use `code`. */
export const sortOptions: (Omit<SortChoice, 'Inv'> & { label: TextKey; code: SortCode })[] = [
  { label: 'recommended', sort_name: 'skiing_id', sort_order: 'asc', code: 'DEFAULT' },
  { label: 'priceForHihtTolow', sort_name: 'prcie', sort_order: 'asc', code: 'PRICE_DESC' },
  { label: 'priceForLowToHiht', sort_name: 'prcie', sort_order: 'desc', code: 'PRICE_ASC' },
  { label: 'evalForHihtTolow', sort_name: 'skiing_score', sort_order: 'desc', code: 'GENERANCE_EVAL' },
  { label: 'distanceForNearToFar', sort_name: 'distance', sort_order: 'asc', code: 'DISTANCE_ASC' },
  { label: 'distanceForFarToNear', sort_name: 'distance', sort_order: 'desc', code: 'DISTANCE_DESC' },
]

/** The default position for searches around a point. */
export const nearestFirst = 4

export const selectedSort = stored<Sparse<SortChoice, 'Inv'> | ''>('selectedGolfCondition', 'personal', { Inv: 0 })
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

const filters = [selectedTime, selectedPrice, selectedPay]
export const clearFilters = () => filters.forEach(key => key.set(''))
export const hasFilters = () => filters.some(key => Number(key.get()))
