import { stored } from '@/phone/storage'
import { readRange, type DayRange } from '@/pickers/calendar/day-range'
import { daysBetween, today, unpaddedDay } from '@/service/days'

/** Twice the same two days: some pages read the first names, some the others. */
export const choiceDate = stored<Record<'start_date' | 'end_date' | 'startDate' | 'endDate', string>>(
  'choiceDate',
  'personal',
  { start_date: '', end_date: '', startDate: '', endDate: '' },
)
export const dayCount = stored<number>('dayCount', 'personal', 1)
export const choiceDateArr = stored<string[]>('choiceDateArr', 'personal', [''])

/** The days with a car, as the car pages read them. */
export const chosenDays = {
  set: ({ from, to }: DayRange) => {
    const [first, last] = [unpaddedDay(from), unpaddedDay(to)]
    choiceDate.set({ start_date: first, end_date: last, startDate: first, endDate: last })
    dayCount.set(daysBetween(from, to) + 1)
    choiceDateArr.set([first, last])
  },
}

/** These days, or today alone once the first of them has passed. */
export const comingDays = (from?: string, to?: string): DayRange =>
  readRange(from, to, 0) ?? { from: today(), to: today() }
