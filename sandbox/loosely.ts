/** The real service is not strict with its records. Here are its ways, so that the app meets them every day. */

export type Change = (value: unknown) => unknown

/** Changes every value of a record, the inner ones first. */
export const throughout = (value: unknown, change: Change): unknown => {
  if (typeof value !== 'object' || value === null) return change(value)
  if (Array.isArray(value)) return change(value.map(inner => throughout(inner, change)))
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, throughout(inner, change)]))
}

const isNothing = (value: unknown) => value === '' || value === null || (Array.isArray(value) && !value.length)

const ways: Change[] = [
  value => value,
  value => (typeof value === 'number' ? String(value) : value),
  value => (isNothing(value) ? undefined : value),
  value => (isNothing(value) ? null : value),
]

/**
 * As it is, with numbers as texts, without what the record has nothing of, or with null for that. It follows from the
 * record's number: the same one always comes the same way.
 */
export const loosely = <Sent>(number: number, record: Sent) => throughout(record, ways[number % ways.length]!) as Sent
