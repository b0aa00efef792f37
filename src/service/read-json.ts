import { isRecord } from './shapes'

/** Reads a record from a page's query. Invalid JSON counts as an empty record. */
export const readJson = <T extends object>(text = ''): Partial<T> => {
  try {
    const value = JSON.parse(text) as unknown
    return isRecord(value) ? (value as Partial<T>) : {}
  } catch {
    return {}
  }
}
