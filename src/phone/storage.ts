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
let store: Store = { load: async () => ({}), write: () => {}, remove: () => {} }

/** Names of the personal keys in use, kept beside them: ending a session must find the keys of domains that were never loaded. */
const personalNames = '_personal'
/** Those of the domains that are loaded. An earlier version of the app may have stored them without that list. */
const declared = new Set<string>()

export const setUpStorage = async (from: Store) => {
  store = from
  held.clear()
  for (const [name, text] of Object.entries(await from.load())) held.set(name, text)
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

const listPersonal = () => (read(personalNames) || []) as string[]

/** Declares a stored key, once, where it belongs. A personal one goes when its member's session ends. */
export const stored = <T>(name: string, kind: 'personal' | 'kept'): StoredKey<T> => {
  if (kind === 'personal') declared.add(name)
  return {
    get: () => read(name) as T | '',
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
