import { readAmount } from '@/locales/amounts'
import { wait } from '@/phone/idle'
import { stored } from '@/phone/storage'
import type { ChangingKey } from './endpoints'
import type { Id } from './id'
import type { Amount } from './money'
import { NoAnswerError } from './requests'

/** Changes whose answer was lost, and how each kind is looked up at the service. */

/** What a change belongs to, such as a post or an order. */
export interface About {
  id?: Id
  /** For lists without identifiers. */
  name?: string
  /** The place of the row in its list. */
  index?: number
}

interface Lookup {
  /** It may be there although it can't be found, so it isn't sent again without asking. */
  mayBeHidden?: true
}
/** Adds an entry: a new one with the content that was sent. */
interface Addition<Fields, Entry> extends Lookup {
  latest: (about: About) => Promise<Entry[]>
  /** Tells the entries apart; without an identifier, by their content. */
  keyOf: (entry: Entry) => unknown
  isSent: (entry: Entry, fields: Fields, about: About, before: string[]) => boolean
  /** The fields must not be stored. */
  secret?: true
  /** The caller needs the new entry if the answer lacks its identifier. */
  wanted?: true
}
interface Ending<Fields> extends Lookup {
  /** The answer holds what was deleted: an empty one means that nothing was. */
  returnsDeleted?: true
  isDone: (fields: Fields, about: About) => Promise<boolean>
}
/** `sets` for changes that can be made twice: they are sent once more. `hidden` for those that no list shows. */
export type Row<Fields> = 'sets' | 'hidden' | Addition<Fields, unknown> | Ending<Fields>

/** Infers the type of the entries. */
export const adds = <Fields, Entry>(row: Addition<Fields, Entry>) => row as Addition<Fields, unknown>

/** For what only shows in a higher number, such as a balance. */
export const raises = (load: () => Promise<Amount | undefined>): Addition<unknown, unknown> => ({
  latest: async () => {
    const number = readAmount(await load())
    if (Number.isNaN(number)) throw new NoAnswerError('The number is missing')
    return [number]
  },
  keyOf: number => number,
  isSent: (number, _fields, _about, [before]) => Number(number) > Number(before),
})

const lettersOf = (text: unknown) =>
  String(text ?? '')
    .replace(/[^\p{L}\p{N}]|[\u{10000}-\u{10FFFF}]/gu, '')
    .toLowerCase()
/** Compares letters and digits only: the service may trim texts, drop emoji or write names in capitals. */
export const sameWords = (one: unknown, other: unknown) => lettersOf(one) === lettersOf(other)

export interface Lost {
  fields?: unknown
  about: About
  /** The keys of the entries from before. If they couldn't be loaded, no entry counts as new. */
  before?: string[]
  sentAt: number
  /** Missing if the app ended before there was an answer. */
  lostAt?: number
}

const dayLong = 24 * 3600 * 1000
const isRecent = (lost?: Partial<Lost>) => Math.abs(Date.now() - (lost?.sentAt ?? 0)) < dayLong
/** Milliseconds in which a request may still arrive after the connection broke off or the app ended. */
export const longestAfterLoss = 10_000
/** Milliseconds between two looks for what was lost. */
export const pollInterval = 2000
/** This module may load long after the start. */
export const appStart = Date.now() - performance.now()
/** A time ahead means that the phone's clock was set back. */
export const mayStillArrive = (lostAt = appStart) =>
  Math.abs(Date.now() - lostAt - longestAfterLoss / 2) <= longestAfterLoss / 2

const all = stored<Partial<Record<string, Partial<Lost>>>>('_lost_changes', 'personal', {})
const recent = () => Object.fromEntries(Object.entries(all.get() || {}).filter(([, lost]) => isRecent(lost)))
export const lostChanges = {
  get: (name: string): Lost | undefined => {
    const lost = recent()[name]
    return lost && { sentAt: 0, about: {}, ...lost }
  },
  set: (name: string, lost?: Lost) => {
    const { [name]: _, ...others } = recent()
    all.set(lost ? { ...others, [name]: lost } : others)
  },
}

/** The name under which a lost change is stored. */
export const nameOf = (key: ChangingKey, { id }: About = {}) => [key, id].join(' ')

export const keysOf = async <Fields>(row: Row<Fields>, about: About) =>
  typeof row === 'object' && 'latest' in row ? (await row.latest(about)).map(entry => String(row.keyOf(entry))) : []

export interface Found {
  state: 'arrived' | 'missing' | 'hidden'
  entry?: unknown
}

/** Rejects if the service doesn't tell. */
export const lookUp = async <Fields>(row: Row<Fields>, { fields, about, before }: Lost): Promise<Found> => {
  if (typeof row === 'string' || !before) return { state: 'hidden' }
  const missing = { state: row.mayBeHidden ? 'hidden' : 'missing' } as const
  if ('isDone' in row) return (await row.isDone(fields as Fields, about)) ? { state: 'arrived' } : missing
  const known = [...before]
  const isNew = (entry: unknown) => {
    const place = known.indexOf(String(row.keyOf(entry)))
    if (place >= 0) known.splice(place, 1)
    return place < 0
  }
  const entries = (await row.latest(about)).filter(isNew)
  const entry = entries.find(one => row.isSent(one, fields as Fields, about, before))
  return entry === undefined ? missing : { state: 'arrived', entry }
}

/** Waits until it is certain that a missing change won't arrive any more. */
export const settle = async <Fields>(row: Row<Fields>, lost: Lost): Promise<Found> => {
  const found = await lookUp(row, lost)
  if (found.state !== 'missing' || !mayStillArrive(lost.lostAt)) return found
  await wait(pollInterval)
  return settle(row, lost)
}
