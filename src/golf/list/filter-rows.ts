import { $t, type TextKey } from '@/locales'
import {
  chooseSort,
  clearFilters,
  selectedDistance,
  selectedPay,
  selectedPrice,
  selectedSort,
  selectedTime,
  sortOptions,
} from './filter-keys'

/** One thing to choose in the filters. A choice is kept at once; searches read it when they ask next. */
export interface FilterRow {
  title: string
  options: string[]
  /** The position of the stored choice; -1 where there is none. */
  chosen: () => number
  choose: (position: number) => void
}

const priceBands = ['CNY 0~500', 'CNY 500~800', 'CNY 800~1200', 'CNY 1200+']
/** Kilometres. */
const distances = [150, 80, 50, 30]

const words = (...keys: TextKey[]) => keys.map(key => $t(key))
const ofKey = (key: typeof selectedTime) => ({ chosen: () => Number(key.get()), choose: key.set })

const distanceRow = (): FilterRow => ({
  title: $t('distanceToCourse'),
  options: distances.map(distance => `${distance}km`),
  chosen: () => distances.indexOf(selectedDistance.get() || distances[0]!),
  choose: position => selectedDistance.set(distances[position]!),
})

export const filterRows = (withDistance: boolean): FilterRow[] => [
  {
    title: $t('sort'),
    options: sortOptions.map(({ label }) => $t(label)),
    chosen: () => (selectedSort.get() || { Inv: -1 }).Inv,
    choose: chooseSort,
  },
  { title: $t('time'), options: words('allDayLong', 'morning', 'afternoon'), ...ofKey(selectedTime) },
  { title: $t('price'), options: [...words('unlimited'), ...priceBands], ...ofKey(selectedPrice) },
  ...(withDistance ? [distanceRow()] : []),
  { title: $t('methodOfPay'), options: words('unlimited', 'prepaid', 'StadiumNowPay'), ...ofKey(selectedPay) },
]

export const resetFilters = () => {
  clearFilters()
  selectedDistance.set(distances[0]!)
  chooseSort(0)
}
