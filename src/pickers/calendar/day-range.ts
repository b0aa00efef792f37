import { addDays, daysBetween, readDay, today, unpaddedDay } from '@/service/days'

export interface DayRange {
  from: Date
  to: Date
}

/**
 * Reads a range from a query or from storage. Undefined if it begins before today. `least` is the minimum number of days
 * between its ends: 1 for nights.
 */
export const readRange = (from: unknown, to: unknown, least: number): DayRange | undefined => {
  const [first, last] = [readDay(from), readDay(to)]
  if (!first || first < today()) return
  return { from: first, to: last && daysBetween(first, last) >= least ? last : addDays(first, least) }
}

export interface RangeQuery {
  startDate?: string
  endDate?: string
}

/** The range in a calendar's query, or else the earliest possible one. */
export const initialRange = ({ startDate, endDate }: RangeQuery, least: number): DayRange =>
  readRange(startDate || unpaddedDay(today()), endDate, least) ?? { from: today(), to: addDays(today(), least) }
