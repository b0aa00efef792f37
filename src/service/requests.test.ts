import type { Id } from './id'
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest'
import { serve } from '../../sandbox/serve'
import type { Recorded, Switch } from '../../sandbox/switches'
import { systemInfo } from '@/locales/interface-settings'
import { device } from '@/phone/device'
import { listen } from '@/phone/events'
import type { HttpRequest } from '@/phone/http'
import { showLoading, waiting } from '@/phone/notices'
import { $apiurl, type EndpointKey } from './endpoints'
import { $requests, createAsk, sendCommand, type Answer } from './requests'
import { token } from './session'
import { $classHeader } from './ways'

let app: Awaited<ReturnType<typeof serve>>
const overSandbox = (path: string, method = 'GET', body?: unknown) =>
  fetch(app.url + 'sandbox/' + path, { method, body: JSON.stringify(body) })
const setSwitch = (key: EndpointKey, to: Switch) => overSandbox('switches', 'POST', { [key]: to })

/** The request as the service received it, and its fields. */
const arrived = async () => {
  const [request] = (await (await overSandbox('requests')).json()) as Recorded[]
  const { body, url, header } = request!
  const fields = body.startsWith('{')
    ? (JSON.parse(body) as object)
    : Object.fromEntries(new URLSearchParams(body || url.split('?')[1]))
  return { ...request!, type: header['content-type'], fields }
}

const send = async (request: Omit<HttpRequest, 'url'>, key: EndpointKey = 'GET_LIST') => {
  await $requests({ url: $apiurl[key], ...request })
  return arrived()
}

beforeAll(async () => {
  app = await serve({ folder: 'dist' })
  const { fetch } = globalThis
  vi.stubGlobal('fetch', (address: string, options: RequestInit) => fetch(new URL(address, app.url), options))
})
afterAll(() => {
  vi.unstubAllGlobals()
  app.close()
})
beforeEach(async () => {
  await overSandbox('switches', 'DELETE')
  systemInfo.set({ language: '3', currency: 'JPY', currency_val: 2 })
  token.set('member-1')
})

const form = 'application/x-www-form-urlencoded'
const added = { token: 'member-1', language: '3', currency_type: 'JPY' }

describe('a request', () => {
  it.each<[string, Omit<HttpRequest, 'url'>, { method: string; type?: string; fields: object }]>([
    [
      'is sent as a form',
      { data: { a: '1 & 2+3' } },
      { method: 'POST', type: form, fields: { a: '1 & 2+3', ...added } },
    ],
    [
      'writes lists as form fields',
      { data: { players: [{ names: ['Ann'] }], 'time[0]': ['08:00'], none: undefined } },
      { method: 'POST', type: form, fields: { 'players[0][names][0]': 'Ann', 'time[0]': '08:00', ...added } },
    ],
    [
      'is sent as JSON with a special header',
      { data: { a: [1, { b: null }] }, header: $classHeader() },
      { method: 'POST', type: 'application/json', fields: { a: [1, { b: null }], ...added } },
    ],
    [
      'is sent as JSON if its header says so',
      { header: { 'Content-Type': 'application/json' } },
      { method: 'POST', type: 'application/json', fields: added },
    ],
    [
      'is sent as a query with GET',
      { method: 'get', data: { a: 'é=?' }, header: {} },
      { method: 'GET', fields: { cmd: 'GET_LIST', a: 'é=?', ...added } },
    ],
  ])('%s', async (_, request, expected) => {
    expect(await send(request)).toMatchObject(expected)
    expect((await arrived()).fields).toEqual(expected.fields)
  })

  it.each(['../../vantoro_app/VantoroOrder.php?cmd=CANCEL_ORDERS&order_id=7', '%2e%2e/x', '..', '.'])(
    'never reaches another command through the identifier "%s"',
    async id => {
      const ask = createAsk<{ HOTEL_DETAIL: { sends: object; answers: { code: Id } } }>()
      await ask('HOTEL_DETAIL', {}, { id }).catch(() => {})
      const reached = (await (await overSandbox('requests')).json()) as Recorded[]
      expect(reached.map(({ key }) => key)).toEqual(id.includes('/') ? ['HOTEL_DETAIL'] : [])
    },
  )

  it('names the app and the device, unless it has a special header', async () => {
    expect((await send({})).header.useragent).toBe(`ZIDOZ/android/${device.appVersion}/${device.osVersion}`)
    await overSandbox('switches', 'DELETE')
    expect((await send({ header: $classHeader('ASK_PAYMENT_S') })).header.useragent).toBeUndefined()
  })

  it('adds the language and the currency if the caller gives none, and always replaces the token', async () => {
    const data: Record<string, unknown> = { token: 'theirs', language: 0, currency_type: '' }
    expect((await send({ data })).fields).toEqual({ token: 'member-1', language: '0', currency_type: '' })
    expect(data.token).toBe('member-1')
    await overSandbox('switches', 'DELETE')
    token.remove()
    expect((await send({ data: { language: undefined } })).fields).toEqual({ ...added, token: '' })
  })
})

it('builds the special headers', () => {
  const appVersion = `ZIDOZ/WXA/${device.appVersion}/Android 14/android`
  expect($classHeader('?')).toEqual({ UserAgent: 'ZIDOZ/WxSmallApp', 'user-token': 'member-1' })
  expect($classHeader('ASK_PAYMENT_S')).toEqual({
    'content-type': form,
    'App-Version': appVersion,
    'user-token': 'member-1',
  })
  expect($classHeader('ASK_PAYMENT_S_2')).toEqual({
    token: 'member-1',
    'content-type': form,
    'App-Version': appVersion,
  })
})

describe('an answer', () => {
  it('resolves the request whatever its HTTP status', async () => {
    await setSwitch('GET_LIST', { status: 500, answer: { succeed: 0 } })
    expect(await $requests({ url: $apiurl.GET_LIST })).toMatchObject({ statusCode: 500, data: { succeed: 0 } })
    expect(await $requests({ url: $apiurl.HOST + 'Nowhere.php' })).toMatchObject({
      statusCode: 404,
      data: '404 Not Found',
    })
  })

  it('that never comes rejects the request, and leaves the loading mask of another request', async () => {
    await setSwitch('GET_LIST', { drop: true })
    const heard: string[] = []
    const stop = listen('vtloading', word => heard.push(word))
    const hide = showLoading('Processing…', true)
    await expect($requests({ url: $apiurl.GET_LIST })).rejects.toThrow()
    expect([heard, waiting.value?.mask]).toEqual([[], true])
    stop()
    hide()
  })

  it.each<[string, object, object]>([
    [
      'gets the lists and records that its type promises',
      { succeed: 1, data: { id: 7, prices: [null, { name: 'Early', cells: null }, 'none', { cells: ['1', null] }] } },
      { succeed: 1, data: { id: 7, images: [], share: {}, prices: [{ name: 'Early', cells: [] }, { cells: ['1'] }] } },
    ],
    [
      'keeps optional records missing, and normalizes those that were sent',
      { succeed: 1, data: { images: {}, share: [], prices: [], video: null, guide: { steps: null } } },
      { succeed: 1, data: { images: [], share: {}, prices: [], video: null, guide: { steps: [] } } },
    ],
    [
      'has no optional record if an empty list was sent for it',
      { succeed: 1, data: { images: [], share: {}, prices: [], guide: [] } },
      { succeed: 1, data: { images: [], share: {}, prices: [], guide: undefined } },
    ],
    [
      'is marked as empty if an empty list was sent for its record',
      { succeed: 1, data: [] },
      { succeed: 1, data: { images: [], share: {}, prices: [] }, empty: true },
    ],
    [
      'stays unchanged if it refuses',
      { succeed: 0, reason: 'Gone', data: [] },
      { succeed: 0, reason: 'Gone', data: [] },
    ],
  ])('%s', async (_, sent, arrives) => {
    interface Thing {
      id: Id
      images: string[]
      share: { url?: string }
      prices: { name: string; cells: string[] }[]
      video: { url: string } | null
      guide?: { steps: string[] }
    }
    const ask = createAsk<{ POINT_LOG: { sends: object; answers: Answer<Thing> } }>({
      POINT_LOG: { data: { images: [], share: {}, prices: [{ cells: [] }], 'guide?': { steps: [] } } },
    })
    await setSwitch('POINT_LOG', { answer: sent })
    expect(await ask('POINT_LOG', {})).toEqual(arrives)
  })

  it.each<[string, object, object]>([
    ['has data', { data: ['a'] }, { succeed: 1 }],
    ['has data, but says that it failed', { succeed: 0, reason: 'None', data: ['a'] }, { succeed: 1 }],
    ['has no data', { succeed: 0, data: [] }, { succeed: 1, data: [] }],
    ['is empty', {}, { succeed: 1, data: [] }],
    ['counts no rows', { succeed: 0, reason: 'None', data: [], filter: { count: 0 } }, { succeed: 1, data: [] }],
    ['has a reason only', { reason: 'Sign in first' }, { reason: 'Sign in first' }],
    ['comes from a gateway', { message: 'Bad gateway' }, { message: 'Bad gateway' }],
  ])('that may lack a status: it %s', async (_, sent, arrives) => {
    const ask = createAsk<{ MY_LIKE: { sends: object; answers: Answer<string[]> } }>({ MY_LIKE: { data: [] } })
    await setSwitch('MY_LIKE', { answer: sent })
    const answer = await ask('MY_LIKE', {})
    expect(answer).toMatchObject(arrives)
    expect(answer.succeed === 1).toBe('succeed' in arrives)
  })

  it('that nothing reads may be empty', async () => {
    const ask = createAsk<{
      UPDATE_COLLECTION_STATUS: { sends: object; answers: Answer }
      MY_LIKE: { sends: object; answers: Answer }
    }>()
    vi.spyOn(globalThis, 'fetch').mockImplementation(() => Promise.resolve(new Response('')))
    expect(await sendCommand('UPDATE_COLLECTION_STATUS', {})).toEqual({ succeed: 1 })
    await expect(ask('MY_LIKE', {})).rejects.toThrow('no answer')
    vi.mocked(fetch).mockRestore()
  })
})
