/*
 * Repeats a search from the history with days that can still be booked. The search's icon picks a
 * kind, which says how far ahead to move a passed day and how to write days into the query. The
 * result is merged into the query of the stored address, which is then opened.
 */
import { tripDaysQuery } from '@/car-service/pages'
import { playDayQuery } from '@/golf/pages'
import { stayQuery } from '@/hotels/pages'
import { readAddress, writeAddress } from '@/phone/address'
import { openAddress } from '@/phone/pages'
import { shortWeekday } from '@/service/weekdays'
import { addDays, readDay, today } from '@/service/days'
import type { PastSearch } from '@/service/search-history'
import { skiDayQuery } from '@/ski/pages'

interface Kind {
  /** Once its day has passed, a search is repeated for a day this many days from today. */
  daysAhead: number
  daysQuery: (day: Date, search: PastSearch) => object
}

const kinds: Record<PastSearch['icon'], Kind> = {
  golf: { daysAhead: 2, daysQuery: (day, { week }) => playDayQuery(day, week) },
  skiing: { daysAhead: 2, daysQuery: (day, { week }) => skiDayQuery(day, week) },
  hotel: {
    daysAhead: 3,
    daysQuery: (from, { dayCount }) => stayQuery({ from, to: addDays(from, Number(dayCount)) }),
  },
  car: {
    daysAhead: 2,
    // `dayCount` includes the first day: 3 days from 2026-12-31 end on 2027-01-02. A missing or
    // unreadable count gives NaN, which becomes 0 and so a single day.
    daysQuery: (from, { dayCount }) =>
      tripDaysQuery({ from, to: addDays(from, Math.max(0, Number(dayCount) - 1 || 0)) }),
  },
  travel: { daysAhead: 0, daysQuery: () => ({}) },
}

/** The address of the search's results. Days that have passed are replaced by new ones. */
export const resultsOf = (search: PastSearch) => {
  const { daysAhead, daysQuery } = kinds[search.icon]
  const day = readDay(search.time)
  const later = addDays(today(), daysAhead)
  // An unreadable day is treated like a passed one. The weekday must be replaced along with the
  // day, or the old one would be shown beside the new date.
  const days =
    day && day >= today() ? daysQuery(day, search) : daysQuery(later, { ...search, week: shortWeekday(later) })
  const { path, query } = readAddress(search.url)
  return { path, query: { ...query, ...days } }
}

export const repeatSearch = (search: PastSearch) => {
  const { path, query } = resultsOf(search)
  openAddress(writeAddress(path, query))
}
