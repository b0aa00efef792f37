import { readAddress, writeAddress } from '@/phone/address'
import { openAddress } from '@/phone/pages'
import { datePair, shortWeekday } from '@/service/dates'
import { addDays, dayText, readDay, today, unpaddedDay } from '@/service/days'
import type { PastSearch } from '@/service/search-history'
import { chosenSkiDay } from '@/ski/pages'

type Dates = Record<string, string>

const playDay =
  (name: string) =>
  (day: Date, { time, week = '' }: PastSearch, renewed: boolean): Dates =>
    renewed ? { [name]: dayText(day), week: shortWeekday(day) } : { [name]: time!, week }

const stay = (from: Date, { dayCount }: PastSearch): Dates => {
  const to = addDays(from, Number(dayCount))
  return { date_from: dayText(from), date_to: dayText(to), date: JSON.stringify(datePair(from, to)) }
}

const carDays = (day: Date, { time, dayCount }: PastSearch, renewed: boolean): Dates => ({
  start_date: renewed ? unpaddedDay(day) : time!,
  end_date: unpaddedDay(addDays(day, Math.max(0, Number(dayCount) - 1 || 0))),
})

/** What each kind of search is asked with, and how many days ahead it is moved once its day has passed. */
const kinds: Record<
  PastSearch['icon'],
  { ahead: number; dates: (day: Date, search: PastSearch, renewed: boolean) => Dates }
> = {
  golf: { ahead: 2, dates: playDay('playDate') },
  skiing: { ahead: 2, dates: playDay('booking_date') },
  hotel: { ahead: 3, dates: stay },
  car: { ahead: 2, dates: carDays },
  travel: { ahead: 0, dates: () => ({}) },
}

/** The page that shows the results again: with the days of the search, or with new ones when they have passed. */
export const resultsOf = (search: PastSearch) => {
  const { ahead, dates } = kinds[search.icon]
  const day = readDay(search.time)
  const renewed = !day || day < today()
  const { path, query } = readAddress(search.url)
  return { path, query: { ...query, ...dates(renewed ? addDays(today(), ahead) : day, search, renewed) } }
}

export const repeatSearch = (search: PastSearch) => {
  const { path, query } = resultsOf(search)
  if (query.booking_date) chosenSkiDay.set(query.booking_date)
  openAddress(writeAddress(path, query))
}
