import { setTimeout as wait } from 'node:timers/promises'
import { poorDelay, poorer } from './poor-answers'
import type { CommandKey } from './which-command'

/** What a test, or somebody trying the app, can make the service do. */
export interface Switch {
  /** Milliseconds before the answer. */
  delay?: number
  /** Not before this; only for tests that share the sandbox's process. */
  until?: Promise<void>
  /** Answer with a refusal and this reason. */
  refuse?: string
  /** Give no answer at all: nothing is done, or, with 'after', all that was asked for. */
  drop?: boolean | 'after'
  /** Answer with exactly this body. */
  answer?: unknown
  /** Answer late, and with less: see `poor-answers.ts`. */
  poor?: boolean
  /** The HTTP status of the answer. */
  status?: number
  /** How many requests it holds for; all, unless said. */
  times?: number
}

export interface Recorded {
  key: string
  method: string
  url: string
  header: Record<string, string>
  body: string
  /** What it sent, as the command reads it. */
  fields: Record<string, unknown>
  /** Why it is not as app and service have agreed. */
  misfit?: string
}

const switches = new Map<string, Switch>()
export const requests: Recorded[] = []

/** The assistant has a service of its own, with one command. */
export type SwitchKey = CommandKey | 'ASSISTANT'

/** By command; "*" stands for every one that has no switch of its own. */
export type Switches = Partial<Record<SwitchKey | '*', Switch>>

export const setSwitch = (key: SwitchKey | '*', to: Switch) => {
  switches.set(key, to)
}

export const setSwitches = (to: Switches) => {
  for (const [key, how] of Object.entries(to)) setSwitch(key as SwitchKey, how)
}

export const clearSwitches = () => {
  switches.clear()
  requests.length = 0
}

const mostRecorded = 1000
export const record = (request: Recorded) => {
  requests.push(request)
  if (requests.length > mostRecorded) requests.shift()
}

const take = (key: string) => {
  const name = switches.has(key) ? key : '*'
  const found = switches.get(name)
  if (found?.times !== undefined && --found.times <= 0) switches.delete(name)
  return found
}

export const switched = async (
  key: string,
  answer: () => unknown,
): Promise<{ dropped: true } | { body: unknown; status?: number }> => {
  const found = take(key)
  const delay = found?.delay ?? (found?.poor ? poorDelay() : 0)
  if (delay) await wait(delay)
  await found?.until
  if (found?.drop === 'after') await answer()
  if (found?.drop) return { dropped: true }
  const refusal = { succeed: 0, code: 0, reason: found?.refuse, msg: found?.refuse, data: [] }
  const body = found?.refuse !== undefined ? refusal : found && 'answer' in found ? found.answer : await answer()
  return { body: found?.poor ? poorer(body) : body, status: found?.status }
}
