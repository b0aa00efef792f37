import type { TextKey } from '@/locales'
import { chosenSkiSort, type SkiSort } from '../pages'

/** Sort options. `prcie` is spelled as the service expects it. */
export const skiSorts: (Omit<SkiSort, 'Inv'> & { label: TextKey })[] = [
  { label: 'recommended', sort_name: 'skiing_id', sort_order: 'asc' },
  { label: 'priceForHihtTolow', sort_name: 'prcie', sort_order: 'desc' },
  { label: 'priceForLowToHiht', sort_name: 'prcie', sort_order: 'asc' },
  { label: 'evalForHihtTolow', sort_name: 'skiing_score', sort_order: 'desc' },
]

export const chooseSort = (Inv: number) => {
  const { sort_name, sort_order } = skiSorts[Inv]!
  chosenSkiSort.set({ sort_name, sort_order, Inv })
}
