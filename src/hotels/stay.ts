import { $t } from '@/locales'
import { stored } from '@/phone/storage'
import { readRange, type DayRange } from '@/pickers/calendar/day-range'
import { datePair, longWeekday } from '@/service/weekdays'
import { addDays, dayText, daysBetween, today, unpaddedDay } from '@/service/days'

/** A stay as handed back by the calendar. */
export interface ChosenStay {
  start: string
  end: string
  /** Nights. */
  selday: number
  hotel_date: ReturnType<typeof datePair>
}

export const chosenStay = stored<ChosenStay>('_hotel_date', 'personal', {
  start: '',
  end: '',
  selday: 1,
  hotel_date: [{ year: '', month: '', week: '', day: '' }],
})

export const toChosenStay = ({ from, to }: DayRange): ChosenStay => ({
  start: unpaddedDay(from),
  end: unpaddedDay(to),
  selday: daysBetween(from, to),
  hotel_date: datePair(from, to),
})

/** One night, from the day after tomorrow. */
const defaultStay = (): DayRange => ({ from: addDays(today(), 2), to: addDays(today(), 3) })

const readStay = (from: unknown, to: unknown) => readRange(from, to, 1)

/** The given stay, else the stored one, else the default. Stays that have already begun are skipped. */
export const stayOrDefault = (from?: string, to?: string): DayRange => {
  const { start, end } = chosenStay.get() || { start: '', end: '' }
  return readStay(from, to) ?? readStay(start, end) ?? defaultStay()
}

export const readChosenStay = ({ start, end }: ChosenStay) => readStay(start, end) ?? defaultStay()

/** Moves a stay to another first day. */
export const moveStay = (day: Date, stay: DayRange): DayRange => ({ from: day, to: addDays(day, nightsOf(stay)) })

export const nightsOf = ({ from, to }: DayRange) => daysBetween(from, to)

export const calendarQuery = ({ from, to }: DayRange) => ({ startDate: dayText(from), endDate: dayText(to) })

const nearDays = ['today', 'tomorrow', 'afterTomorrow'] as const

/** "Today", "Tomorrow" or "In 2 days", else the weekday. */
export const nearDay = (day: Date) => {
  const near = nearDays[daysBetween(today(), day)]
  return near ? $t(near) : longWeekday(day)
}

/** For a hotel list. */
export const stayQuery = (stay: DayRange) => ({
  date_from: dayText(stay.from),
  date_to: dayText(stay.to),
  dayCount: nightsOf(stay),
  date: JSON.stringify(datePair(stay.from, stay.to)),
})
