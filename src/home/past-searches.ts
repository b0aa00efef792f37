import { tripDaysQuery } from '@/car-service/pages'
import { playDayQuery } from '@/golf/pages'
import { stayQuery } from '@/hotels/pages'
import { readAddress, writeAddress } from '@/phone/address'
import { openAddress } from '@/phone/pages'
import { shortWeekday } from '@/service/dates'
import { addDays, readDay, today } from '@/service/days'
import type { PastSearch } from '@/service/search-history'
import { skiDayQuery } from '@/ski/pages'

interface Kind {
  /** By how many days from today it is moved once its day has passed. */
  ahead: number
  daysQuery: (day: Date, search: PastSearch) => object
}

const kinds: Record<PastSearch['icon'], Kind> = {
  golf: { ahead: 2, daysQuery: (day, { week }) => playDayQuery(day, week) },
  skiing: { ahead: 2, daysQuery: (day, { week }) => skiDayQuery(day, week) },
  hotel: {
    ahead: 3,
    daysQuery: (from, { dayCount }) => stayQuery({ from, to: addDays(from, Number(dayCount)) }),
  },
  car: {
    ahead: 2,
    daysQuery: (from, { dayCount }) =>
      tripDaysQuery({ from, to: addDays(from, Math.max(0, Number(dayCount) - 1 || 0)) }),
  },
  travel: { ahead: 0, daysQuery: () => ({}) },
}

/** The page that shows the results again: with the days of the search, or with new ones when they have passed. */
export const resultsOf = (search: PastSearch) => {
  const { ahead, daysQuery } = kinds[search.icon]
  const day = readDay(search.time)
  const later = addDays(today(), ahead)
  const days =
    day && day >= today() ? daysQuery(day, search) : daysQuery(later, { ...search, week: shortWeekday(later) })
  const { path, query } = readAddress(search.url)
  return { path, query: { ...query, ...days } }
}

export const repeatSearch = (search: PastSearch) => {
  const { path, query } = resultsOf(search)
  openAddress(writeAddress(path, query))
}
