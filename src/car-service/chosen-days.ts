import { stored } from '@/phone/storage'
import { readRange, type DayRange } from '@/pickers/calendar/day-range'
import { daysBetween, today, unpaddedDay } from '@/service/days'

/** The same two days twice, since pages differ in the names they read. */
export const choiceDate = stored<Record<'start_date' | 'end_date' | 'startDate' | 'endDate', string>>(
  'choiceDate',
  'personal',
  { start_date: '', end_date: '', startDate: '', endDate: '' },
)
export const dayCount = stored<number>('dayCount', 'personal', 1)
export const choiceDateArr = stored<string[]>('choiceDateArr', 'personal', [''])

/** Stores the days in all forms that the car pages read. */
export const chosenDays = {
  set: ({ from, to }: DayRange) => {
    const [first, last] = [unpaddedDay(from), unpaddedDay(to)]
    choiceDate.set({ start_date: first, end_date: last, startDate: first, endDate: last })
    dayCount.set(daysBetween(from, to) + 1)
    choiceDateArr.set([first, last])
  },
}

/** The given days, or today if the first has passed. */
export const comingDays = (from?: string, to?: string): DayRange =>
  readRange(from, to, 0) ?? { from: today(), to: today() }
