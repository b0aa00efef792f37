import { stored } from '@/phone/storage'
import type { DayRange } from '@/pickers/calendar/range'
import { datePair } from '@/service/dates'
import { daysBetween, unpaddedDay } from '@/service/days'

/** The days of a stay as hotel pages and maps take them from the calendar. */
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

export const stayOf = ({ from, to }: DayRange): ChosenStay => ({
  start: unpaddedDay(from),
  end: unpaddedDay(to),
  selday: daysBetween(from, to),
  hotel_date: datePair(from, to),
})
