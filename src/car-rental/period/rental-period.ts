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

/** Adds the number of days, and the weekdays in the user's language. */
export const periodOf = ({ startDate, startTime, endDate, endTime }: Ends): RentalPeriod => ({
  startDate,
  endDate,
  startTime,
  endTime,
  selday: rentalDays(...endsOf({ startDate, startTime, endDate, endTime })),
  startDay: weekday(startDate),
  endDay: weekday(endDate),
})

/** Rounds down to the ten-minute steps of the time picker. */
export const roundToStep = (time?: string) => (time || '00:00').replace(/\d$/, '0')

const defaultTime = '10:00'
/** Begins in a week. */
const defaultPeriod = (days: number) =>
  periodOf({
    startDate: dayText(addDays(today(), 7)),
    startTime: defaultTime,
    endDate: dayText(addDays(today(), 7 + days)),
    endTime: defaultTime,
  })

const isAhead = ({ startDate, endDate }: Ends) => {
  const [from, to] = [readDay(startDate), readDay(endDate)]
  return !!from && !!to && from >= today() && to > today()
}

/** The period, or the default one if its first day has passed. */
export const comingPeriod = (period: Ends | '', days = 2) =>
  period && isAhead(period) ? periodOf(period) : defaultPeriod(days)
