/** The real service's records vary in format, so the sandbox's do, too. */

export type Change = (value: unknown) => unknown

/** Maps all values of a record, nested ones first. */
export const mapDeep = (value: unknown, change: Change): unknown => {
  if (typeof value !== 'object' || value === null) return change(value)
  if (Array.isArray(value)) return change(value.map(inner => mapDeep(inner, change)))
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, mapDeep(inner, change)]))
}

const isNothing = (value: unknown) => value === '' || value === null || (Array.isArray(value) && !value.length)

const formats: Change[] = [
  value => value,
  value => (typeof value === 'number' ? String(value) : value),
  value => (isNothing(value) ? undefined : value),
  value => (isNothing(value) ? null : value),
]

/**
 * Returns the record unchanged, with numbers as strings, without its empty fields, or with null for them. The format depends
 * on the record's number, so it is always the same for a record.
 */
export const inVaryingFormat = <Sent>(number: number, record: Sent) =>
  mapDeep(record, formats[number % formats.length]!) as Sent
