import { stored } from '@/phone/storage'
import { readDay } from './days'
import { minutesOf, timeAt } from './time-of-day'

/** Whether the phone's calendar opens after a booking, to add the tee time. */
export const teeTimesInCalendar = stored<boolean>('teeTimesInCalendar', 'kept', true)

/** Tee times can be booked until 15 minutes before. */
const minutesAhead = 15

/** Splits a play date into slots of `step` minutes; the last one may be shorter. `select` is 1 if a slot can still be chosen. */
export const renderTeeTime = (start: string, end: string, step: number | string, date: string) => {
  const [first, last, length] = [minutesOf(start), minutesOf(end), Number(step)]
  const soonest = Date.now() + minutesAhead * 60_000
  return Array.from({ length: Math.max(0, Math.ceil((last - first) / length)) }, (_, position) => {
    const from = first + position * length
    const begins = readDay(date)?.setMinutes(from) ?? 0
    return { select: begins < soonest ? 0 : 1, time: `${timeAt(from)}-${timeAt(Math.min(from + length, last))}` }
  })
}
