import { isRecord } from './shapes'

/** Undefined for invalid JSON. */
export const parseJson = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/** Reads a record from a page's query. Invalid JSON counts as an empty record. */
export const readJson = <T extends object>(text = ''): Partial<T> => {
  const value = parseJson(text)
  return isRecord(value) ? (value as Partial<T>) : {}
}

/** Reads a list from a page's query. Invalid JSON counts as an empty list. */
export const readJsonList = <Row>(text = ''): Row[] => {
  const value = parseJson(text)
  return Array.isArray(value) ? (value as Row[]) : []
}
