import { setTimeout as wait } from 'node:timers/promises'
import { poorDelay, poorer } from './poor-answers'
import type { CommandKey } from './which-command'

/** Changes how the sandbox answers a command. */
export interface Switch {
  /** Milliseconds before the answer. */
  delay?: number
  /** Waits for this before answering. Only for tests in the sandbox's process. */
  until?: Promise<void>
  /** Refuses with this reason. */
  refuse?: string
  /** Gives no answer. With 'after', the command is carried out all the same. */
  drop?: boolean | 'after'
  /** Answers with exactly this body. */
  answer?: unknown
  /** Answers late and with missing fields: see `poor-answers.ts`. */
  poor?: boolean
  /** The HTTP status of the answer. */
  status?: number
  /** For how many requests. Default: all. */
  times?: number
}

export interface Recorded {
  key: string
  method: string
  url: string
  header: Record<string, string>
  body: string
  /** The fields as the command reads them. */
  fields: Record<string, unknown>
  /** Why the request doesn't fit the contract. */
  misfit?: string
}

const switches = new Map<string, Switch>()
export const requests: Recorded[] = []

/** The assistant is a separate service with a single command. */
export type SwitchKey = CommandKey | 'ASSISTANT'

/** By command; "*" is for all commands without their own switch. */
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

const listeners: ((request: Recorded) => void)[] = []
/** Calls the listener for each request that arrives. */
export const onRequest = (listener: (request: Recorded) => void) => {
  listeners.push(listener)
}

const maxRequests = 1000
export const record = (request: Recorded) => {
  requests.push(request)
  if (requests.length > maxRequests) requests.shift()
  listeners.forEach(hear => hear(request))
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
