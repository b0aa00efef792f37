import { minutesOf } from '@/service/time-of-day'
import { twoDigits } from '@/service/time-text'

export type WheelValue = string | number
export interface WheelOption {
  value: WheelValue
  text: string
}
export interface WheelColumn {
  /** For screen readers. */
  label?: string
  /** The options, which may depend on the choices in earlier columns. */
  options: (before: WheelValue[]) => WheelOption[]
}
interface SettledColumn extends WheelColumn {
  offered: WheelOption[]
  position: number
}

/** The wanted value, else the nearest number, else the first option. */
const closest = (options: WheelOption[], wanted: WheelValue | undefined) => {
  const same = options.findIndex(({ value }) => value === wanted)
  if (same >= 0 || typeof wanted !== 'number') return Math.max(0, same)
  const away = options.map(({ value }) => Math.abs(Number(value) - wanted))
  return Math.max(0, away.indexOf(Math.min(...away)))
}

export const chosenIn = (columns: SettledColumn[]) =>
  columns.map(({ offered, position }) => offered[position]?.value ?? '')

/** Each column with its options and the one closest to the wanted value. */
export const settle = (columns: WheelColumn[], wanted: (WheelValue | undefined)[]) =>
  columns.reduce<SettledColumn[]>((before, column, index) => {
    const offered = column.options(chosenIn(before))
    return [...before, { ...column, offered, position: closest(offered, wanted[index]) }]
  }, [])

export const numbers = (
  from: number,
  to: number,
  step = 1,
  write: (value: number) => string = twoDigits,
): WheelOption[] =>
  Array.from({ length: Math.max(0, Math.floor((to - from) / step) + 1) }, (_, index) => from + index * step).map(
    value => ({ value, text: write(value) }),
  )

const partsOf = (day: Date) => [day.getFullYear(), day.getMonth() + 1, day.getDate()] as const

/** Year, month and day, limited to the days from `first` to `last`. */
export const dayColumns = (first: Date, last: Date, writeMonth?: (month: number) => string): WheelColumn[] => {
  const [firstYear, firstMonth, firstDay] = partsOf(first)
  const [lastYear, lastMonth, lastDay] = partsOf(last)
  return [
    { options: () => numbers(firstYear, lastYear) },
    {
      options: ([year]) =>
        numbers(year === firstYear ? firstMonth : 1, year === lastYear ? lastMonth : 12, 1, writeMonth),
    },
    {
      options: ([year, month]) =>
        numbers(
          year === firstYear && month === firstMonth ? firstDay : 1,
          year === lastYear && month === lastMonth ? lastDay : new Date(Number(year), Number(month), 0).getDate(),
        ),
    },
  ]
}

/** Hour and minute of the times between `first` and `last`, at multiples of `step` minutes after midnight. */
export const timeColumns = (first: string, last: string, step: number): WheelColumn[] => {
  const times = numbers(Math.ceil(minutesOf(first) / step) * step, minutesOf(last), step).map(({ value }) =>
    Number(value),
  )
  const hours = [...new Set(times.map(time => Math.floor(time / 60)))]
  const write = (value: number): WheelOption => ({ value, text: twoDigits(value) })
  return [
    { options: () => hours.map(write) },
    { options: ([hour]) => times.filter(time => Math.floor(time / 60) === hour).map(time => write(time % 60)) },
  ]
}
