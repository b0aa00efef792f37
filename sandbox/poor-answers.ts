import { isRecord } from '@/service/shapes'

const isEmpty = (value: unknown) =>
  value === '' || value === null || value === undefined || (Array.isArray(value) && !value.length)

const withoutLists = (row: unknown) =>
  isRecord(row)
    ? Object.fromEntries(Object.entries(row).map(([name, value]) => [name, Array.isArray(value) ? null : value]))
    : row

/**
 * What a page must cope with: numbers as texts, no field for what is empty, and no list within every second row of a list.
 */
export const poorer = (value: unknown): unknown => {
  if (typeof value === 'number') return String(value)
  if (Array.isArray(value)) return value.map((row, place) => poorer(place % 2 ? withoutLists(row) : row))
  if (!isRecord(value)) return value
  return Object.fromEntries(
    Object.entries(value).flatMap(([name, inner]) => (isEmpty(inner) ? [] : [[name, poorer(inner)]])),
  )
}

let count = 0
/** Every second answer is overtaken by the next. */
export const poorDelay = () => (count++ % 2 ? 0 : 700)
