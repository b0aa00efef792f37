import { stored } from '@/phone/storage'
import { dayWithWeekday } from './weekdays'
import { readDay } from './days'

/** A search that can be repeated from the home tab. */
export interface PastSearch {
  icon: 'golf' | 'skiing' | 'hotel' | 'travel' | 'car'
  /** Identifies the search together with `icon`. */
  name: string
  /** The kind of the chosen place. */
  type?: string
  /** The address of the results page, without dates. */
  url: string
  /** The first day. */
  time?: string
  week?: string
  /** Nights in a hotel, days with a car. */
  dayCount?: number | string
  /** The dates to show, made with `searchedDays`. */
  date?: string
}

export const searchedDays = (from: Date, to = from) => [...new Set([from, to].map(dayWithWeekday))].join('~')

/** A search's dates in the current language: its weekdays were stored in the language of that time. */
export const shownDates = ({ date = '' }: PastSearch) =>
  date.replace(/([\d-]+) ?\(.*?\)/g, (written, text: string) => {
    const day = readDay(text)
    return day ? dayWithWeekday(day) : written
  })

/** Oldest first. */
export const searchHistory = stored<PastSearch[]>('searchHistory', 'personal', [{ icon: 'golf', name: '', url: '' }])
const limit = 10

/** Call this on every page that starts a search. A repeated search becomes the newest. */
export const addSearch = (search: PastSearch) => {
  const others = (searchHistory.get() || []).filter(({ icon, name }) => icon !== search.icon || name !== search.name)
  searchHistory.set([...others, search].slice(-limit))
}
