/*
 * Describes the filters as rows of texts, each with functions that read and store the chosen
 * position. The rows hold no choice themselves, so they follow the stored values whenever they are
 * asked.
 */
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

/** Choices are stored at once, and apply from the next request on. */
export interface FilterRow {
  title: string
  options: string[]
  /** The position of the stored choice, or -1. */
  chosen: () => number
  choose: (position: number) => void
}

const priceBands = ['CNY 0~500', 'CNY 500~800', 'CNY 800~1200', 'CNY 1200+']
/** Kilometres. */
const distances = [150, 80, 50, 30]

const texts = (...keys: TextKey[]) => keys.map(key => $t(key))
/**
 * Here the position is itself the stored value. A cleared filter holds an empty text, which reads
 * as 0, the first option.
 */
const storedIn = (key: typeof selectedTime) => ({ chosen: () => Number(key.get()), choose: key.set })

const distanceRow = (): FilterRow => ({
  title: $t('distanceToCourse'),
  options: distances.map(distance => `${distance}km`),
  // Stored as kilometres, not as a position: 50 gives 2, and 0 falls back to 150, so position 0.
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
  { title: $t('time'), options: texts('allDayLong', 'morning', 'afternoon'), ...storedIn(selectedTime) },
  { title: $t('price'), options: [...texts('unlimited'), ...priceBands], ...storedIn(selectedPrice) },
  ...(withDistance ? [distanceRow()] : []),
  { title: $t('methodOfPay'), options: texts('unlimited', 'prepaid', 'StadiumNowPay'), ...storedIn(selectedPay) },
]

/**
 * The distance and the order are not among the cleared filters, so they get their first options
 * here.
 */
export const resetFilters = () => {
  clearFilters()
  selectedDistance.set(distances[0]!)
  chooseSort(0)
}
