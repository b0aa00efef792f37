/**
 * Key-value storage that survives restarts. Reads and writes are immediate: everything is held in memory, and each
 * write is passed on to the phone. Where the phone takes no more, the app goes on with what it has in memory.
 */
export interface Store {
  load: () => Promise<Record<string, string>>
  write: (name: string, text: string) => void
  remove: (name: string) => void
}

export interface StoredKey<T> {
  /** The empty text when nothing is stored, or nothing that can be read. */
  get: () => T | ''
  set: (value: T) => void
  remove: () => void
}

const held = new Map<string, string>()
const memoryOnly: Store = { load: async () => ({}), write: () => {}, remove: () => {} }
let store = memoryOnly

/** Names of the personal keys in use, kept beside them: ending a session must find the keys of domains that were never loaded. */
const personalNames = '_personal'
/** Those of the domains that are loaded. An earlier version of the app may have stored them without that list. */
const declared = new Set<string>()

/** A store that can't be read isn't written to either: that would overwrite what it keeps. */
export const setUpStorage = async (from: Store) => {
  store = memoryOnly
  held.clear()
  for (const [name, text] of Object.entries(await from.load())) held.set(name, text)
  store = from
}

const read = (name: string): unknown => {
  const text = held.get(name)
  if (text === undefined) return ''
  try {
    return JSON.parse(text)
  } catch {
    return ''
  }
}

const write = (name: string, value: unknown) => {
  const text = JSON.stringify(value)
  if (held.get(name) === text) return
  held.set(name, text)
  store.write(name, text)
}

const remove = (name: string) => {
  if (held.delete(name)) store.remove(name)
}

/** A good value in short: what must be there to work with it. Any text stands for texts, any row for the rows of a list. */
type Sample<T> = T extends string
  ? string
  : T extends number
    ? number
    : T extends boolean
      ? boolean
      : T extends readonly (infer Row)[]
        ? [] | [Sample<Row>]
        : { [Name in keyof T]?: Sample<T[Name]> }

const isLike = (value: unknown, sample: unknown): boolean => {
  if (typeof value !== typeof sample || value === null) return false
  if (typeof sample !== 'object') return true
  if (Array.isArray(sample))
    return Array.isArray(value) && (!sample.length || value.every(row => isLike(row, sample[0])))
  return Object.entries(sample!).every(([name, inner]) => isLike((value as Record<string, unknown>)[name], inner))
}

const readLike = <T>(name: string, sample: Sample<T>) => {
  const value = read(name)
  return isLike(value, sample) ? (value as T) : ''
}

const listPersonal = () => readLike<string[]>(personalNames, ['']) || []

/**
 * Declares a stored key, once, where it belongs, with a sample of a good value: one that is not like it counts as none.
 * A personal one goes when its member's session ends.
 */
export const stored = <T>(name: string, kind: 'personal' | 'kept', sample: Sample<T>): StoredKey<T> => {
  if (kind === 'personal') declared.add(name)
  return {
    get: () => readLike<T>(name, sample),
    set: value => {
      if (kind === 'personal' && !listPersonal().includes(name)) write(personalNames, [...listPersonal(), name])
      write(name, value)
    },
    remove: () => remove(name),
  }
}

export const removePersonal = () => {
  new Set([...declared, ...listPersonal()]).forEach(remove)
  remove(personalNames)
}

/** The browser's own store: each key under its own name, as JSON text. */
export const browserStore: Store = {
  load: async () => ({ ...localStorage }),
  write: (name, text) => {
    try {
      localStorage.setItem(name, text)
    } catch {
      localStorage.removeItem(name)
    }
  },
  remove: name => localStorage.removeItem(name),
}
