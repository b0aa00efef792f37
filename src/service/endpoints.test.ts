/*
 * Checks that each tested command is sent in exactly the ways that the sandbox's contract accepts.
 * The names come from `waysOf`, the requests run through `createAsk` into a stubbed `fetch`, and
 * both sides are compared as sorted texts without duplicates.
 */
import { expect, it, vi } from 'vitest'
import { answers } from '../../sandbox/answers'
import { commandFor } from '../../sandbox/contract'
import { wayOf } from '../../sandbox/contract/judge'
import type { CommandKey } from '../../sandbox/which-command'
import { waysOf } from './endpoints'
import { createAsk } from './requests'

/** Uploads and web pages have functions of their own. */
const sentOtherwise = ['IMGS_UPLOADS', 'CONTACT_PAGE']

const ask = createAsk() as (key: string, fields: object, options: object) => Promise<unknown>

it('sends every command in all the ways that the service expects, and in no other', async () => {
  const ways = new Set<string>()
  vi.stubGlobal('fetch', (_: string, { method = '', headers }: RequestInit) => {
    ways.add(JSON.stringify(wayOf({ method, header: Object.fromEntries(new Headers(headers)) })))
    return Promise.resolve(new Response('{}'))
  })
  const keys = Object.keys(answers).filter(key => !sentOtherwise.includes(key)) as CommandKey[]
  const [sent, expected]: Record<string, string[]>[] = [{}, {}]
  for (const key of keys) {
    // The stub writes into this one set, so it must be empty before the next command starts.
    ways.clear()
    for (const way of Object.keys(waysOf(key))) await ask(key, {}, { way })
    sent![key] = [...ways].sort()
    // `JSON.stringify` keeps the order of keys, so these must stand in the order in which `wayOf`
    // gives them.
    const valid = commandFor(key)!.requests.map(({ method, body, small }) => JSON.stringify({ method, body, small }))
    expected![key] = [...new Set(valid)].sort()
  }
  // With few or no keys, the comparison below would pass while proving little.
  expect(keys.length).toBeGreaterThan(200)
  expect(sent).toEqual(expected)
})
