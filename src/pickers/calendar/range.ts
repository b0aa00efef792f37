import { computed, proxyRefs, shallowRef } from 'vue'
import { daysBetween, today } from '@/service/days'
import type { DayRange } from './day-range'
import { isSameDay, type DayLook } from './month-grid'

interface Chosen {
  from: Date
  to?: Date
  /** This is the first tap after a complete range, not a correction of the first day. */
  restarted?: boolean
}

/** The range after a tap. A complete range starts over, and a last day that is too early becomes the first. */
const tapped = ({ from, to }: Chosen, day: Date, least: number): Chosen => {
  if (to) return { from: day, restarted: true }
  return daysBetween(from, day) < least ? { from: day } : { from, to: day }
}

/** The range being chosen. `end` is the last day of the calendar. */
export const useRange = (begin: DayRange, { least, end }: { least: number; end: Date }) => {
  const chosen = shallowRef<Chosen>(begin)
  /** Undefined while the last day is missing or beyond the calendar. */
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

/** Shows a range in a calendar: `label` above the last day, `endLabels` below both ends. */
export const rangeLook = (chosen: Chosen, label: string, endLabels: [from: string, to: string] = ['', '']) => {
  const now = today()
  return (day: Date): DayLook => {
    const ends = [isSameDay(day, chosen.from), isSameDay(day, chosen.to)]
    return {
      disabled: day < now,
      chosen: ends.includes(true),
      part: partOf(day, chosen),
      notes: [endLabels[ends.indexOf(true)] ?? ''],
      label: ends[1] ? label : undefined,
    }
  }
}
