import { isNative } from './native'
import { yieldToMain } from './idle'
import { requireNetwork } from './simulated'

export interface HttpRequest {
  url: string
  method?: string
  data?: Record<string, unknown>
  header?: Record<string, string>
  /** Milliseconds; a minute unless said otherwise. */
  timeout?: number
  /** Lets the caller give up: the request then fails at once. */
  signal?: AbortSignal
}

export interface HttpAnswer<T = unknown> {
  statusCode: number
  /** Parsed from JSON; a body that is none stays text. */
  data: T
  header: Record<string, string>
}

/** How long a request may take, in milliseconds, where the caller sets no limit. */
export const defaultTimeout = 60_000
const formType = 'application/x-www-form-urlencoded'

/** Lists and records are spelled out: player_list[0][play_time]. What has no value is left out, as it is from JSON. */
const formPairs = (name: string, value: unknown): [string, string][] => {
  if (value === undefined) return []
  if (value === null) return [[name, '']]
  if (typeof value !== 'object') return [[name, String(value)]]
  // A name that ends so stands once for each row.
  if (Array.isArray(value) && name.endsWith('[]')) return value.flatMap(row => formPairs(name, row))
  return Object.entries(value).flatMap(([key, inner]) => formPairs(`${name}[${key}]`, inner))
}

/** Where the caller has spelled out a name itself, a list of one text stands for that text. */
const unwrap = (name: string, value: unknown): unknown =>
  Array.isArray(value) && value.length === 1 && name.endsWith(']') ? value[0] : value

const formText = (data: Record<string, unknown>) =>
  new URLSearchParams(Object.entries(data).flatMap(([name, value]) => formPairs(name, unwrap(name, value)))).toString()

const typeOf = (header: Record<string, string>) =>
  Object.entries(header).find(([name]) => name.toLowerCase() === 'content-type')?.[1]

interface Wire {
  url: string
  method: string
  headers: Record<string, string>
  body?: string
  timeout: number
}

/** How a request travels: GET in the address, a form as form text, everything else as JSON. */
const encode = ({ url, method = 'POST', data = {}, header = {}, timeout = defaultTimeout }: HttpRequest): Wire => {
  const verb = method.toUpperCase()
  if (verb === 'GET') {
    const query = formText(data)
    return { url: url + (query && (url.includes('?') ? '&' : '?') + query), method: verb, headers: header, timeout }
  }
  const type = typeOf(header)
  if (type?.startsWith(formType)) return { url, method: verb, headers: header, body: formText(data), timeout }
  return {
    url,
    method: verb,
    headers: type ? header : { ...header, 'content-type': 'application/json' },
    body: JSON.stringify(data),
    timeout,
  }
}

/** Parsed from JSON; what is none stays text. */
export const readBody = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

const sendFromBrowser = async (wire: Wire): Promise<HttpAnswer> => {
  requireNetwork()
  // To send takes a browser some time, in which a page that opens can already be drawn.
  await yieldToMain()
  const answer = await fetch(wire.url, { ...wire, signal: AbortSignal.timeout(wire.timeout) })
  return { statusCode: answer.status, data: readBody(await answer.text()), header: Object.fromEntries(answer.headers) }
}

/** The service need not allow other origins, so phones send past the web view. */
const sendFromPhone = async (wire: Wire): Promise<HttpAnswer> => {
  const { CapacitorHttp } = await import('@capacitor/core')
  const answer = await CapacitorHttp.request({
    url: new URL(wire.url, location.href).href,
    method: wire.method,
    headers: wire.headers,
    data: wire.body,
    connectTimeout: wire.timeout,
    readTimeout: wire.timeout,
    responseType: 'text',
  })
  return {
    statusCode: answer.status,
    data: typeof answer.data === 'string' ? readBody(answer.data) : answer.data,
    header: answer.headers,
  }
}

const givenUp = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason))
  })

/** Completes with any answer, whatever its status, and fails only when none came. */
export const send = (request: HttpRequest) => {
  const wire = encode(request)
  const answer = isNative ? sendFromPhone(wire) : sendFromBrowser(wire)
  return request.signal ? Promise.race([answer, givenUp(request.signal)]) : answer
}
