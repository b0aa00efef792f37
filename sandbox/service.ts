import { Hono, type Context } from 'hono'
import { $apiurl, type EndpointKey } from '@/service/endpoints'
import { settings } from '@/service/settings'
import { cashier } from './booking/cashier'
import { booking } from './booking/pay-commands'
import { payments } from './booking/payments'
import { carRental } from './car-rental/commands'
import { carService } from './car-service/commands'
import { clubMarket } from './club-market/commands'
import type { Caller, Handlers } from './commands'
import { golf } from './golf/commands'
import { videos } from './golf/flyover'
import { home } from './home/commands'
import { marks } from './marks'
import { member } from './member/commands'
import { hotelPayments } from './hotels/order/payment'
import { orders } from './orders/commands'
import { startAnew } from './orders/samples'
import { ski } from './ski/commands'
import { golfOrders } from './golf/order/commands'
import { pickers } from './pickers/commands'
import { picture, pictureKinds, type PictureKind } from './pictures/index.mjs'
import { reviews } from './reviews/commands'
import { codeList } from './sign-in/codes'
import { signIn } from './sign-in/commands'
import { clearSwitches, record, requests, setSwitch, switched } from './switches'
import { travel } from './travel/commands'
import { uploads } from './uploads/commands'
import { keepFile } from './uploads/kept-files'
import { objectStore } from './uploads/object-store'
import { webPages } from './web-pages'

/** Each domain answers its own commands; a new one joins here. */
const handlers: Handlers = {
  ...booking,
  ...carRental,
  ...carService,
  ...clubMarket,
  ...hotelPayments,
  ...golf,
  ...golfOrders,
  ...home,
  ...member,
  ...orders,
  ...pickers,
  ...reviews,
  ...signIn,
  ...ski,
  ...travel,
  ...uploads,
}

const places = (Object.entries($apiurl) as [EndpointKey, string][]).filter(
  ([key]) => !['APPID', 'HOST', 'WAP_HOST'].includes(key),
)

/** The key of a request. Some keys share an address: the one that has an answer is taken. */
const findKey = (url: URL) => {
  const asked = url.pathname + (url.searchParams.has('cmd') ? `?cmd=${url.searchParams.get('cmd')}` : '')
  const act = url.searchParams.get('act')
  const fits = places.filter(
    ([, place]) =>
      place === asked ||
      (place.startsWith(settings.hotelApi) && asked.startsWith(place + '/')) ||
      (act && place.startsWith(`${url.pathname}?act=${act}`)),
  )
  const longest = Math.max(...fits.map(([, place]) => place.length))
  const closest = fits.filter(([, place]) => place.length === longest).map(([key]) => key)
  return closest.find(key => handlers[key]) ?? closest[0]
}

const asText = (value: unknown) => (typeof value === 'number' || typeof value === 'boolean' ? String(value) : value)

/** What is numbered from 0 is a list. */
const withLists = (value: unknown): unknown => {
  if (typeof value !== 'object' || value === null) return value
  const entries = Object.entries(value).map(([key, inner]) => [key, withLists(inner)] as const)
  return entries.every(([key], position) => key === String(position))
    ? entries.map(([, inner]) => inner)
    : Object.fromEntries(entries)
}

/** PHP's way of writing lists and records in a form: player_list[0][play_time]. */
const nest = (flat: [string, string][]) => {
  const fields: Record<string, unknown> = {}
  for (const [name, value] of flat) {
    const [first = '', ...inner] = name.replaceAll(']', '').split('[')
    let record = fields
    let key = first
    for (const next of inner) {
      record = record[key] = (record[key] ?? {}) as Record<string, unknown>
      key = next
    }
    record[key] = value
  }
  return Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, withLists(value)]))
}

const formType = 'application/x-www-form-urlencoded'

/** A form with files reads as any other: where a file was, the address stands that it can be seen at. */
const readRequest = async ({ req }: Context) => {
  const type = req.header('content-type') ?? ''
  if (!type.startsWith('multipart/')) return { type, body: await req.text() }
  const kept = [...(await req.formData())].map(([name, value]) =>
    typeof value === 'string' ? [name, value] : [name, keepFile(value, new URL(req.url).origin).url],
  )
  return { type: formType, body: new URLSearchParams(kept).toString() }
}

const readFields = (url: URL, type: string, body: string): Record<string, unknown> => {
  const query = [...url.searchParams].filter(([name]) => name !== 'cmd' && name !== 'act')
  if (type.startsWith(formType)) return nest([...query, ...new URLSearchParams(body)])
  const sent = body ? (JSON.parse(body) as Record<string, unknown>) : {}
  return { ...nest(query), ...Object.fromEntries(Object.entries(sent).map(([name, value]) => [name, asText(value)])) }
}

const answer = async (context: Context) => {
  const url = new URL(context.req.url)
  const key = findKey(url)
  if (!key) return context.notFound()
  const header = Object.fromEntries(context.req.raw.headers)
  const { type, body } = await readRequest(context)
  const sent = readFields(url, type, body)
  record({ key, method: context.req.method, url: url.pathname + url.search, header, body, fields: sent })
  const { token, language, currency_type, ...fields } = sent as Record<string, string>
  const caller: Caller = {
    token: header['user-token'] ?? token ?? '',
    language: language ?? '1',
    currency: currency_type || 'CNY',
    method: context.req.method,
    header,
    path: decodeURIComponent(url.pathname.slice(new URL($apiurl[key], url).pathname.length + 1)),
  }
  const handler = handlers[key]
  const result = await switched(key, () =>
    handler
      ? handler({ ...fields, language: caller.language, currency_type } as never, caller)
      : { succeed: 0, code: 0, reason: `The sandbox has no answer for ${key} yet.` },
  )
  if ('dropped' in result) return new Response(null, { headers: { 'x-sandbox': 'drop' } })
  return context.json(result.body as object, result.status as 200)
}

export const service = new Hono()

service.get('/sandbox/pictures/:name', context => {
  const [, kind, seed] = /^(.+)-(\w+)\.svg$/.exec(context.req.param('name')) ?? []
  if (!pictureKinds.includes(kind as PictureKind)) return context.notFound()
  return context.body(picture(kind as PictureKind, seed), 200, {
    'content-type': 'image/svg+xml',
    'cache-control': 'max-age=86400',
  })
})

/** The switches, for tests and for trying things by hand. */
service.get('/sandbox/requests', context => context.json(requests))
service.post('/sandbox/switches', async context => {
  for (const [key, to] of Object.entries(await context.req.json())) setSwitch(key as EndpointKey, to as object)
  return context.body(null, 204)
})
service.delete('/sandbox/switches', context => {
  clearSwitches()
  return context.body(null, 204)
})
service.delete('/sandbox/orders', context => {
  startAnew()
  return context.body(null, 204)
})

service.route('/', codeList)
service.route('/', marks)
service.route('/', videos)
service.route('/', objectStore)
service.route('/', payments)
service.route('/', cashier)
service.all(settings.appApi + '*', answer)
service.all(settings.hotelApi + '*', answer)
service.route('/', webPages)
service.all('/:script{.+\\.php}', answer)
