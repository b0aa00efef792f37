/**
 * Persistent key-value storage with synchronous access: all values are held in memory, and each write is passed on to
 * the phone. When the phone's storage is full, the app continues with the values in memory.
 */
export interface Store {
  load: () => Promise<Record<string, string>>
  write: (name: string, text: string) => void
  remove: (name: string) => void
}

export interface StoredKey<T> {
  /** An empty text if nothing valid is stored. */
  get: () => T | ''
  set: (value: T) => void
  remove: () => void
}

const held = new Map<string, string>()
const memoryOnly: Store = { load: async () => ({}), write: () => {}, remove: () => {} }
let store = memoryOnly

/**
 * Names of the stored personal keys. They are stored, too, because the end of a session must also remove the keys of
 * modules that aren't loaded.
 */
const personalNames = '_personal'
/** Personal keys of the loaded modules. Earlier versions of the app stored them without that list. */
const declared = new Set<string>()

/** If the store can't be read, nothing is written to it, as that would overwrite its values. */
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

type Plain = string | number | boolean | null | undefined

/** A record from which fields can be missing, also in nested records and lists. Only `Checked` are certain. */
export type Sparse<T, Checked extends keyof T = never> = T extends Plain
  ? T
  : T extends readonly (infer Row)[]
    ? Sparse<Row>[]
    : Pick<T, Checked> & { [Name in Exclude<keyof T, Checked>]?: Sparse<T[Name]> }

/** Whether a field and all that it holds are optional. */
type IsUncertain<T, Name extends keyof T> =
  Record<never, never> extends Pick<T, Name> ? ([Sparse<T[Name]>] extends [T[Name]] ? true : false) : false

/**
 * All fields that `T` promises, with any values of the right types. One array item stands for all. Fields that aren't
 * checked must be optional in `T`.
 */
type Sample<T> = T extends string
  ? string
  : T extends number
    ? number
    : T extends boolean
      ? boolean
      : T extends readonly (infer Row)[]
        ? number extends T['length']
          ? [Sample<Row>]
          : never
        : { [Name in keyof T as IsUncertain<T, Name> extends true ? never : Name]-?: Sample<T[Name]> }

const hasShape = (value: unknown, sample: unknown): boolean => {
  if (typeof value !== typeof sample || value === null) return false
  if (typeof sample !== 'object') return true
  if (Array.isArray(sample))
    return Array.isArray(value) && (!sample.length || value.every(row => hasShape(row, sample[0])))
  return Object.entries(sample!).every(([name, inner]) => hasShape((value as Record<string, unknown>)[name], inner))
}

const readShaped = <T>(name: string, sample: Sample<T>) => {
  const value = read(name)
  return hasShape(value, sample) ? (value as T) : ''
}

const listPersonal = () => readShaped<string[]>(personalNames, ['']) || []

/**
 * Declares a stored key. Stored values without the shape of `sample` are ignored. Personal keys are removed when the
 * member's session ends.
 */
export const stored = <T>(name: string, kind: 'personal' | 'kept', sample: Sample<T>): StoredKey<T> => {
  if (kind === 'personal') declared.add(name)
  return {
    get: () => readShaped<T>(name, sample),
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

/** Uses `localStorage`. */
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
