import { shortWeekday } from '@/service/dates'
import { addDays, dayText, readDay, today } from '@/service/days'
import type { RentalPeriod } from './chosen-period'
import { rentalDays } from './rental-days'

const weekday = (date: string) => {
  const day = readDay(date)
  return day ? shortWeekday(day) : ''
}

type Ends = Pick<RentalPeriod, 'startDate' | 'startTime' | 'endDate' | 'endTime'>

export const endsOf = ({ startDate, startTime, endDate, endTime }: Ends) =>
  [
    { date: startDate, time: startTime },
    { date: endDate, time: endTime },
  ] as const

/** With all that follows from its ends, in the reader's language. */
export const periodOf = ({ startDate, startTime, endDate, endTime }: Ends): RentalPeriod => ({
  startDate,
  endDate,
  startTime,
  endTime,
  selday: rentalDays(...endsOf({ startDate, startTime, endDate, endTime })),
  startDay: weekday(startDate),
  endDay: weekday(endDate),
})

/** Minutes are chosen in tens. */
export const stepBelow = (time?: string) => (time || '00:00').replace(/\d$/, '0')

const usualTime = '10:00'
/** In a week. */
const usualPeriod = (days: number) =>
  periodOf({
    startDate: dayText(addDays(today(), 7)),
    startTime: usualTime,
    endDate: dayText(addDays(today(), 7 + days)),
    endTime: usualTime,
  })

const isAhead = ({ startDate, endDate }: Ends) => {
  const [from, to] = [readDay(startDate), readDay(endDate)]
  return !!from && !!to && from >= today() && to > today()
}

/** The period itself, or the usual one once its first day has passed. */
export const comingPeriod = (period: Ends | '', days = 2) =>
  period && isAhead(period) ? periodOf(period) : usualPeriod(days)
