/*
 * Answers the app's requests in place of the real servers, as one Hono app. Calls to the two APIs
 * and to PHP scripts end in `answer`, which finds the command, records the request, and runs the
 * command's handler under the current switches. Pictures, the controls for tests and the routers
 * of other modules have their own routes. Hono tries routes in the order of registration, so the
 * specific ones stand before the catch-all patterns.
 */
import { Hono, type Context } from 'hono'
import { compress } from 'hono/compress'
import { $apiurl } from '@/service/endpoints'
import { settings } from '@/service/settings'
import { brandMarks } from './club-market/brands'
import { cashier } from './booking/cashier'
import { payments } from './booking/payments'
import { assistant } from './community/assistant'
import { answers } from './answers'
import type { Caller } from './commands'
import { misfitOf } from './contract/judge'
import { pruned } from './contract/pruned'
import { videos } from './golf/flyover'
import { marks } from './marks'
import { resetSandbox } from './reset'
import { pictureKinds, type PictureKind } from './pictures/index.mjs'
import { photograph } from './pictures/photographs'
import { readRequest } from './read-request'
import { codeList } from './sign-in/codes'
import { clearSwitches, record, requests, setSwitches, switched } from './switches'
import { translation } from './translation'
import { objectStore } from './uploads/object-store'
import { webPages } from './web-pages'
import { commandOf } from './which-command'
import './sent-commands'

const answer = async (context: Context) => {
  const sent = await readRequest(context)
  const { url, method, body } = sent
  const key = commandOf(sent)
  // Requests that belong to no command end here, before `record`, so they don't show up among the
  // recorded requests.
  if (!key) return context.notFound()
  const header = Object.fromEntries(context.req.raw.headers)
  const request = { key, method, url: url.pathname + url.search, header, body, fields: sent.fields }
  // Recorded before the handler runs, so a request counts even if its answer gets lost. A misfit
  // is only noted here; the request is still answered.
  record({ ...request, misfit: misfitOf(key, request) })
  // The token is taken out of the fields and reaches handlers only through `caller`. Language and
  // currency are put back in the call below, the language with its default.
  const { token, language, currency_type, ...fields } = sent.fields as Record<string, string>
  // The header's token wins over the field. `path` is what follows the command's endpoint,
  // decoded: with an endpoint at /a/b, a request for /a/b/c%20d gives 'c d'.
  const caller: Caller = {
    token: header['user-token'] ?? token ?? '',
    language: language ?? '1',
    currency: currency_type || 'CNY',
    method,
    header,
    path: decodeURIComponent(url.pathname.slice(new URL($apiurl[key], url).pathname.length + 1)),
  }
  const handler = answers[key]
  // The handler is passed as a callback, so it runs only when `switched` calls it.
  const result = await switched(key, async () =>
    handler
      ? pruned(key, await handler({ ...fields, language: caller.language, currency_type } as never, caller))
      : { succeed: 0, code: 0, reason: `The sandbox has no answer for ${key} yet.` },
  )
  // A response can't break its own connection. This header tells `toService` in serve.ts to do so.
  if ('dropped' in result) return new Response(null, { headers: { 'x-sandbox': 'drop' } })
  return context.json(result.body as object, result.status as 200)
}

export const service = new Hono()
service.use(compress())

service.get('/sandbox/pictures/:name', async context => {
  // The first group is greedy, so the seed is what follows the last hyphen: 'golf-sea-14.svg'
  // gives 'golf-sea' and '14'. Without a match, the kind is undefined and the answer is 404.
  const [, kind, seed] = /^(.+)-(\w+)\.svg$/.exec(context.req.param('name')) ?? []
  if (!pictureKinds.includes(kind as PictureKind)) return context.notFound()
  const { body, type } = await photograph(kind as PictureKind, seed)
  return context.body(body, 200, { 'content-type': type, 'cache-control': 'max-age=86400' })
})

/** Controls for tests and for trying things by hand. */
service.get('/sandbox/requests', context => context.json(requests))
service.post('/sandbox/switches', async context => {
  setSwitches(await context.req.json())
  return context.body(null, 204)
})
service.delete('/sandbox/switches', context => {
  clearSwitches()
  return context.body(null, 204)
})
service.delete('/sandbox/orders', context => {
  resetSandbox()
  return context.body(null, 204)
})

service.route('/', translation)
service.route('/', assistant)
service.route('/', codeList)
service.route('/', marks)
service.route('/', brandMarks)
service.route('/', videos)
service.route('/', objectStore)
service.route('/', payments)
service.route('/', cashier)
service.all(settings.appApi + '*', answer)
service.all(settings.hotelApi + '*', answer)
// Stands before the PHP pattern, so a script that `webPages` answers itself doesn't reach
// `answer`.
service.route('/', webPages)
service.all('/:script{.+\\.php}', answer)
