import { isNative } from './native'
import { yieldToMain } from './idle'
import { requireNetwork } from './simulated'

export interface HttpRequest {
  url: string
  method?: string
  data?: Record<string, unknown>
  header?: Record<string, string>
  /** In milliseconds; see `defaultTimeout`. */
  timeout?: number
  /** Makes the request reject at once. */
  signal?: AbortSignal
}

export interface HttpAnswer<T = unknown> {
  statusCode: number
  /** Parsed if it is JSON, else text. */
  data: T
  header: Record<string, string>
}

/** In milliseconds. */
export const defaultTimeout = 60_000
const formType = 'application/x-www-form-urlencoded'

/** Writes nested values as player_list[0][play_time], and an empty list as an empty text. Undefined values are left out. */
const formPairs = (name: string, value: unknown): [string, string][] => {
  if (value === undefined) return []
  if (value === null) return [[name, '']]
  if (typeof value !== 'object') return [[name, String(value)]]
  // Such a name is repeated for each item.
  if (Array.isArray(value) && name.endsWith('[]')) return value.flatMap(row => formPairs(name, row))
  if (Array.isArray(value) && !value.length) return [[name, '']]
  return Object.entries(value).flatMap(([key, inner]) => formPairs(`${name}[${key}]`, inner))
}

/** If the name is written with brackets already, an array of one value stands for that value. */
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

/** Puts the data into the address for GET, else into the body as a form or as JSON. */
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

/** Parses JSON, and returns any other text as it is. */
export const readBody = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

const sendFromBrowser = async (wire: Wire): Promise<HttpAnswer> => {
  requireNetwork()
  // Sending takes a browser some time, so a page that opens renders first.
  await yieldToMain()
  const answer = await fetch(wire.url, { ...wire, signal: AbortSignal.timeout(wire.timeout) })
  return { statusCode: answer.status, data: readBody(await answer.text()), header: Object.fromEntries(answer.headers) }
}

/** Phones send natively, as the service may not allow the web view's origin. */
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

const rejectOnAbort = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason))
  })

/** Resolves to any response, whatever its status; rejects only without one. */
export const send = (request: HttpRequest) => {
  const wire = encode(request)
  const answer = isNative ? sendFromPhone(wire) : sendFromBrowser(wire)
  return request.signal ? Promise.race([answer, rejectOnAbort(request.signal)]) : answer
}
