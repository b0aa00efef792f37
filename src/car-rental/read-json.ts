import { isRecord } from '@/service/shapes'

/** A record that an address carries as text. Nothing of it is there where the text is none. */
export const readJson = <T extends object>(text = ''): Partial<T> => {
  try {
    const value = JSON.parse(text) as unknown
    return isRecord(value) ? (value as Partial<T>) : {}
  } catch {
    return {}
  }
}
