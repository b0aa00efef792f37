import { addDays, today } from '@/service/days'

export interface Month {
  /** Year and month, such as 2027/3. */
  title: string
  /** Empty cells before the first day. Weeks begin on Sunday in every language. */
  blanks: number
  days: Date[]
  rows: number
}

const usualRows = 5

const monthOf = (first: Date, last: Date, leastRows: number): Month => {
  const blanks = first.getDay()
  const end = Math.min(+new Date(first.getFullYear(), first.getMonth() + 1, 0), +last)
  const days = Array.from({ length: new Date(end).getDate() }, (_, position) => addDays(first, position))
  return {
    title: `${first.getFullYear()}/${first.getMonth() + 1}`,
    blanks,
    days,
    rows: Math.max(leastRows, Math.ceil((blanks + days.length) / 7)),
  }
}

/** The months from the current one up to the day `last`. */
export const monthsUntil = (last: Date, leastRows = usualRows): Month[] => {
  const now = today()
  const count = (last.getFullYear() - now.getFullYear()) * 12 + last.getMonth() - now.getMonth() + 1
  return Array.from({ length: count }, (_, position) =>
    monthOf(new Date(now.getFullYear(), now.getMonth() + position, 1), last, leastRows),
  )
}

/** The last day of most calendars. */
export const endOfNextYear = () => new Date(today().getFullYear() + 1, 11, 31)

export const isSameDay = (one: Date, other: Date | undefined) => +one === +(other ?? NaN)

/** How a calendar shows a day. */
export interface DayLook {
  disabled?: boolean
  chosen?: boolean
  /** Small lines under the number: a price, or a word. */
  notes?: string[]
  /** The notes contain the lowest price of the month. */
  cheapest?: boolean
  /** Position in a range. */
  part?: 'from' | 'between' | 'to'
  /** Shown in a bubble above the day. */
  label?: string
}
