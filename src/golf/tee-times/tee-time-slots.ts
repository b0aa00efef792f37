import { minutesOf, timeAt } from '@/service/time-of-day'
import { isOver } from '../plans/plan-facts'

/** Splits a plan's window into tee times, the last of which can be longer. A step of 0 gives only the start. */
export const slotsIn = (from: string, to: string, step: number) => {
  if (!step) return [from]
  const [first, end] = [minutesOf(from), minutesOf(to)]
  const count = Math.max(0, Math.floor((end - first) / step))
  return Array.from({ length: count }, (_, index) => {
    const begins = first + index * step
    return `${timeAt(begins)}-${timeAt(index === count - 1 ? end : begins + step)}`
  })
}

/** Whether a slot such as "07:00-07:30", or a group's start such as "West-07:00", is past. False for a time without either. */
export const isPast = (teeTime: string, day: string, course?: number | string) => {
  const [, time_to] = /-(\d\d:\d\d)$/.exec(teeTime) ?? []
  return time_to !== undefined && isOver({ time_to }, day, course)
}
