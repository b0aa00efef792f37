import { addDays, daysBetween, readDay, today, unpaddedDay } from '@/service/days'

export interface DayRange {
  from: Date
  to: Date
}

/**
 * The range from one day to another, held as text: from a query, or stored on an earlier day. There is none when it begins
 * before today; one that begins today still holds. `least` is how many days lie between its ends at least: 1 for nights.
 */
export const readRange = (from: unknown, to: unknown, least: number): DayRange | undefined => {
  const [first, last] = [readDay(from), readDay(to)]
  if (!first || first < today()) return
  return { from: first, to: last && daysBetween(first, last) >= least ? last : addDays(first, least) }
}

/** What a range calendar may be opened with. */
export interface RangeQuery {
  startDate?: string
  endDate?: string
}

/** Where a calendar starts: with the days in its query, else with the next that are possible. */
export const beginRange = ({ startDate, endDate }: RangeQuery, least: number): DayRange =>
  readRange(startDate || unpaddedDay(today()), endDate, least) ?? { from: today(), to: addDays(today(), least) }
