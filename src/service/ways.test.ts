import { expect, it } from 'vitest'
import { answers } from '../../sandbox/answers'
import { commandFor } from '../../sandbox/contract'
import { wayOf } from '../../sandbox/contract/judge'
import { reachSandbox } from '../../sandbox/for-tests'
import { requests, setSwitch } from '../../sandbox/switches'
import type { CommandKey } from '../../sandbox/which-command'
import { createAsk } from './requests'
import { waysOf } from './ways'

/** Uploads and web pages have functions of their own. */
const sentOtherwise = ['IMGS_UPLOADS', 'CONTACT_PAGE']

const ask = createAsk() as (key: string, fields: object, options: object) => Promise<unknown>

it('sends every command in all the ways that the service expects, and in no other', async () => {
  reachSandbox()
  setSwitch('*', { answer: {} })
  const keys = Object.keys(answers).filter(key => !sentOtherwise.includes(key)) as CommandKey[]
  const texts = (all: object[]) => [...new Set(all.map(way => JSON.stringify(way)))].sort()
  const [sent, expected]: Record<string, string[]>[] = [{}, {}]
  for (const key of keys) {
    requests.length = 0
    for (const way of Object.keys(waysOf(key))) await ask(key, {}, { way }).catch(() => {})
    sent![key] = texts(requests.map(wayOf))
    expected![key] = texts(commandFor(key)!.requests.map(({ method, body, small }) => ({ method, body, small })))
  }
  expect(keys.length).toBeGreaterThan(200)
  expect(sent).toEqual(expected)
})
