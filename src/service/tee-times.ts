import { stored } from '@/phone/storage'
import { readDay } from './days'
import { twoDigits } from './time-text'

/** Whether the phone's calendar opens after a booking, to add the tee time. */
export const teeTimesInCalendar = stored<boolean>('teeTimesInCalendar', 'kept', true)

/** Tee times can be booked until 15 minutes before. */
const minutesAhead = 15

export const minutesOf = (clock: string) => {
  const [hour, minute] = clock.split(':').map(Number) as [number, number]
  return hour * 60 + minute
}
export const clockOf = (minutes: number) => `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`

/** Splits a play date into slots of `step` minutes; the last one may be shorter. `select` is 1 if a slot can still be chosen. */
export const renderTeeTime = (start: string, end: string, step: number | string, date: string) => {
  const [first, last, length] = [minutesOf(start), minutesOf(end), Number(step)]
  const soonest = Date.now() + minutesAhead * 60_000
  return Array.from({ length: Math.max(0, Math.ceil((last - first) / length)) }, (_, position) => {
    const from = first + position * length
    const begins = readDay(date)?.setMinutes(from) ?? 0
    return { select: begins < soonest ? 0 : 1, time: `${clockOf(from)}-${clockOf(Math.min(from + length, last))}` }
  })
}
