import type { TextKey } from '@/locales'
import { stored } from '@/phone/storage'

/** How holidays are sorted, and the topic that they are about. */
export interface HolidayFilter {
  /** A place in the list of orders. */
  sort: number
  /** The topic's key at the service; 0 for all. */
  tag_ids: string | number
  /** The topic's name. */
  topic?: string
}

/** What was chosen for the next list that shows. The empty text once that has it. */
export const storedFilter = stored<HolidayFilter | ''>('_travel_filter', 'personal', { sort: 0 })

/** The orders that the service knows, by their place. */
export const holidaySorts: TextKey[] = ['recommended', 'priceForHihtTolow', 'priceForLowToHiht']

/** What the service calls each place. Earlier versions of the app had more of them; nearest first was never known. */
export const sortCode = ({ sort }: HolidayFilter) => [1, 3, 2, 3][sort] ?? 0
