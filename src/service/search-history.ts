import { stored } from '@/phone/storage'
import { dayWithWeekday } from './dates'

/** A search that the home tab offers to repeat. */
export interface PastSearch {
  icon: 'golf' | 'skiing' | 'hotel' | 'travel' | 'car'
  /** With `icon`, tells one search from another. */
  name: string
  /** The kind of the chosen place. */
  type?: string
  /** The page with the results, without its dates. */
  url: string
  /** The first day. */
  time?: string
  week?: string
  /** Nights in a hotel, days with a car. */
  dayCount?: number | string
  /** The dates as they are shown. */
  date?: string
}

/** For `date`. */
export const searchedDays = (from: Date, to = from) => [...new Set([from, to].map(dayWithWeekday))].join('~')

/** Oldest first. */
export const searchHistory = stored<PastSearch[]>('searchHistory', 'personal', [{ icon: 'golf', name: '', url: '' }])
const most = 10

/** To be called by every page that starts a search. A repeated one becomes the newest. */
export const addSearch = (search: PastSearch) => {
  const others = (searchHistory.get() || []).filter(({ icon, name }) => icon !== search.icon || name !== search.name)
  searchHistory.set([...others, search].slice(-most))
}
