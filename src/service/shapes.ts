/** The service may leave out lists, records and rows, or send null for them. Shapes say which ones to fill in. */

type Plain = string | number | boolean
type Every<Kind> = (Kind extends unknown ? (shape: Shape<Kind>) => void : never) extends (shape: infer All) => void
  ? All
  : never
type Promises<T> = [T] extends [readonly unknown[]] ? true : [T] extends [object] ? keyof Shape<T> : never

/**
 * The lists and records that a type requires: `[]` is a list of strings or numbers, `[{}]` a list of records, `{}` a
 * record. The braces hold nested lists and records. Optional fields are listed only if they contain required ones, with a
 * question mark behind their name.
 */
export type Shape<T> = T extends readonly (infer Row)[]
  ? [Row] extends [Plain]
    ? []
    : [Every<Row>]
  : {
      [
        Name in keyof T & string as [T[Name]] extends [object]
          ? Name
          : [Promises<NonNullable<T[Name]>>] extends [never]
            ? never
            : `${Name}?`
      ]: Every<NonNullable<T[Name]>>
    }

type ListShape = readonly [] | readonly [AnyShape]
export type AnyShape = ListShape | { readonly [name: string]: AnyShape }

const isList = (shape: AnyShape): shape is ListShape => Array.isArray(shape)

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const isRow = (row: unknown, shape?: AnyShape) => {
  if (!shape) return typeof row !== 'object'
  return isList(shape) ? Array.isArray(row) : isRecord(row)
}

const sentCounts = new WeakMap<readonly unknown[], number>()
/** The number of rows that the service sent, including invalid ones, to tell whether a page is full. */
export const rowsSent = (rows: readonly unknown[]) => sentCounts.get(rows) ?? rows.length

const normalizeList = (rows: unknown[], [shape]: ListShape) => {
  const valid = rows.filter(row => isRow(row, shape))
  const list = shape ? valid.map(row => normalize(row, shape)) : valid
  sentCounts.set(list, rows.length)
  return list
}

/** Adds the missing lists and records of the shape, and drops rows that don't fit it. */
export const normalize = (value: unknown, shape: AnyShape): unknown => {
  if (isList(shape)) return normalizeList(Array.isArray(value) ? value : [], shape)
  const record = isRecord(value) ? value : {}
  for (const [key, inner] of Object.entries(shape)) {
    const name = key.replace('?', '')
    // The service may send an empty list for a missing record.
    const isPresent = name === key || isRow(record[name], inner)
    record[name] = isPresent ? normalize(record[name], inner) : undefined
  }
  return record
}
