import type { TextKey } from '@/locales'
import { stored } from '@/phone/storage'

export interface HolidayFilter {
  /** Index in `holidaySorts`. */
  sort: number
  /** The topic's key at the service; 0 for all. */
  tag_ids?: string | number
  /** The topic's name. */
  topic?: string
}

/** The choice for the next list that appears, which then clears it. */
export const storedFilter = stored<HolidayFilter | ''>('_travel_filter', 'personal', { sort: 0 })

export const holidaySorts: TextKey[] = ['recommended', 'priceForHihtTolow', 'priceForLowToHiht']

/** The service's code. Filters stored by earlier versions may have an index above 2. */
export const sortCode = ({ sort }: HolidayFilter) => [1, 3, 2, 3][sort] ?? 0
