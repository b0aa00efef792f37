import { computed, proxyRefs, shallowRef } from 'vue'
import { daysBetween, today } from '@/service/days'
import type { DayRange } from './day-range'
import { isSameDay, type DayLook } from './month-grid'

interface Chosen {
  from: Date
  to?: Date
  /** The day is a new start, not a correction of one. */
  anew?: boolean
}

/** The range after a tap on a day. A complete one begins anew, and a last day that comes too early is the first instead. */
const tapped = ({ from, to }: Chosen, day: Date, least: number): Chosen => {
  if (to) return { from: day, anew: true }
  return daysBetween(from, day) < least ? { from: day } : { from, to: day }
}

/** A range that is being chosen in a calendar which ends with the day `end`. */
export const useRange = (begin: DayRange, { least, end }: { least: number; end: Date }) => {
  const chosen = shallowRef<Chosen>(begin)
  /** Not while its last day is missing, or lies where the calendar does not reach. */
  const complete = computed(() => {
    const { from, to } = chosen.value
    return to && to <= end ? { from, to } : undefined
  })
  const tap = (day: Date) => {
    chosen.value = tapped(complete.value ?? { from: chosen.value.from }, day, least)
  }
  return proxyRefs({ chosen, complete, tap })
}

const partOf = (day: Date, { from, to }: Chosen): DayLook['part'] => {
  if (!to || isSameDay(from, to)) return
  if (isSameDay(day, from)) return 'from'
  if (isSameDay(day, to)) return 'to'
  return day > from && day < to ? 'between' : undefined
}

/** How the days of a range are drawn. `label` tells its length above the last one, `words` stand under its two ends. */
export const rangeLook = (chosen: Chosen, label: string, words: [from: string, to: string] = ['', '']) => {
  const now = today()
  return (day: Date): DayLook => {
    const ends = [isSameDay(day, chosen.from), isSameDay(day, chosen.to)]
    return {
      off: day < now,
      chosen: ends.includes(true),
      part: partOf(day, chosen),
      notes: [words[ends.indexOf(true)] ?? ''],
      label: ends[1] ? label : undefined,
    }
  }
}
