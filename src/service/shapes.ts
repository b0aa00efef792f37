/** The service is not ours: a list or a record may be absent or null, and so may a row. */

type Plain = string | number | boolean
type Every<Kind> = (Kind extends unknown ? (shape: Shape<Kind>) => void : never) extends (shape: infer All) => void
  ? All
  : never
type Promises<T> = [T] extends [readonly unknown[]] ? true : [T] extends [object] ? keyof Shape<T> : never

/**
 * What a type promises in lists and records: `[]` stands for a list of texts or numbers, `[{}]` for one of records, `{}`
 * for a record. Between the braces stand those within. What may be missing has a place there only for what it promises in
 * turn, under its name with a question mark.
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

const sent = new WeakMap<readonly unknown[], number>()
/** How many rows the service sent for a list, unreadable ones included: this tells whether a page is full. */
export const rowsSent = (rows: readonly unknown[]) => sent.get(rows) ?? rows.length

const regularList = (rows: unknown[], [shape]: ListShape) => {
  const whole = rows.filter(row => isRow(row, shape))
  const list = shape ? whole.map(row => normalize(row, shape)) : whole
  sent.set(list, rows.length)
  return list
}

/** The value with every list and record that its shape names. Rows of another kind are left out. */
export const normalize = (value: unknown, shape: AnyShape): unknown => {
  if (isList(shape)) return regularList(Array.isArray(value) ? value : [], shape)
  const record = isRecord(value) ? value : {}
  for (const [written, inner] of Object.entries(shape)) {
    const name = written.replace('?', '')
    // What may be missing is missing, too, where an empty list stands for a record.
    const comes = name === written || isRow(record[name], inner)
    record[name] = comes ? normalize(record[name], inner) : undefined
  }
  return record
}
