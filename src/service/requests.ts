import { systemInfo } from '@/locales/interface-settings'
import { device } from '@/phone/device'
import { report } from '@/phone/faults'
import { send, type HttpAnswer, type HttpRequest } from '@/phone/http'
import { setClock } from './clock'
import { $apiurl, type EndpointKey } from './endpoints'
import { noteSessionRejected, token } from './session-record'
import { isRecord, normalize, type AnyShape, type Shape } from './shapes'
import { unread, withoutStatus } from './without-status'

const formType = 'application/x-www-form-urlencoded'

const defaultHeader = () => ({
  'content-type': formType,
  UserAgent: `ZIDOZ/android/${device.appVersion}/${device.osVersion}`,
})

/** Headers of the requests that do not go as the usual form. */
export const $classHeader = (kind = ''): Record<string, string> => {
  const appVersion = `ZIDOZ/WXA/${device.appVersion}/${device.os} ${device.osVersion}/${device.os.toLowerCase()}`
  if (kind === 'ASK_PAYMENT_S')
    return { 'content-type': formType, 'App-Version': appVersion, 'user-token': token.get() }
  if (kind === 'ASK_PAYMENT_S_2') return { token: token.get(), 'content-type': formType, 'App-Version': appVersion }
  return { UserAgent: 'ZIDOZ/WxSmallApp', 'user-token': token.get() }
}

/** No answer came. */
export class NoAnswerError extends Error {}

/** For `catch`: after a silence there is nothing, and any other fault is one of the app's own. */
export const noAnswer = (fault: unknown) => {
  if (!(fault instanceof NoAnswerError)) report(fault)
  return undefined
}

/** Whatever the service answers completes the result, and the caller judges it; only silence fails. */
const exchange = async <T>(request: HttpRequest): Promise<HttpAnswer<T>> => {
  try {
    const answer = (await send(request)) as HttpAnswer<T>
    setClock(answer.header.date ?? answer.header.Date)
    return answer
  } catch (failure) {
    throw new NoAnswerError('The service does not answer', { cause: failure })
  }
}

/** Sends a request to the booking service with the session and the interface settings. The caller's record is completed in place. */
export const $requests = async <T = unknown>(request: HttpRequest): Promise<HttpAnswer<T>> => {
  request.method ??= 'POST'
  request.header ??= defaultHeader()
  const data = (request.data ??= {})
  data.token = token.get()
  const { language, currency } = systemInfo.get() || { language: '', currency: '' }
  if (data.language === undefined) data.language = language
  if (data.currency_type === undefined) data.currency_type = currency
  return exchange(request)
}

/** What a domain asks of the service: by endpoint key, the fields that it sends and the answer that comes. */
export type Commands = { [Key in EndpointKey]?: { sends: object; answers: unknown } }

interface RequestOptions extends Pick<HttpRequest, 'method' | 'header' | 'timeout'> {
  /** The hotel API takes identifiers at the end of the endpoint's address. */
  id?: string | number
  /** Sends the given fields as JSON, without adding the session, the language or the currency. */
  onlyOwnFields?: boolean
}

/** An identifier can come from outside: encoded whole, it never leads to another command. */
const lastPart = (id: string | number) => {
  if (['.', '..'].includes(String(id))) throw new NoAnswerError('This is no identifier')
  return '/' + encodeURIComponent(id)
}

/** How a command came out. Most tell it by `succeed`, some by another name or word. */
export interface Outcome {
  succeed?: number | string
  success?: number | string | boolean
  status?: number | string | boolean
  code?: number | string
  /** Why it was refused. */
  reason?: string
  msg?: string
}

export const reasonOf = ({ reason, msg }: Outcome) => reason || msg || ''

/** The usual envelope of the app API. */
export interface Answer<T = unknown> extends Outcome {
  /** 1 is success; some commands write it as text. */
  succeed: number | string
  data: T
  /** Noted on arrival, where `data` should be a record: the service sent none. */
  empty?: true
}

export const succeeded = ({ succeed, success, status, code }: Outcome) =>
  ['1', 'true', 'succeed'].includes(String(succeed ?? success ?? status ?? code))

/**
 * For what must not be done twice. A gateway that speaks in the service's place has not answered: what was asked for may
 * have been done all the same.
 */
export const requireServiceAnswer = <Body>(body: Body): Body => {
  if (typeof body !== 'object' || body === null || !('succeed' in body || 'code' in body))
    throw new NoAnswerError('This is no answer of the service')
  return body
}

export type Sends<C, Key extends keyof C> = C[Key] extends { sends: infer Fields } ? Fields : never
export type AnswerTo<C, Key extends keyof C> = C[Key] extends { answers: infer Body } ? Body : never

/** The code of whoever is not signed in, or no longer. */
const signedOut = 2001

/** A shape for each command whose answer promises lists or records. */
export type Shapes<C> = {
  [Key in keyof C as keyof Shape<AnswerTo<C, Key>> extends never ? never : Key]: Shape<AnswerTo<C, Key>>
}

/** What has come counts, and a reason only where nothing has. A gateway's message is no answer. */
const judged = (body: Outcome & { data?: unknown }) => {
  const isRefused = !Object.keys(body.data ?? {}).length && (reasonOf(body) || 'message' in body)
  return isRefused ? body : { ...body, succeed: 1 }
}

/** Refusals pass as they are, and so does what is no answer of the service. */
export const normalizeAnswer = (key: EndpointKey, sent: unknown, shape?: AnyShape) => {
  const body = withoutStatus.has(key) && typeof sent === 'object' ? judged(sent ?? {}) : sent
  if (!shape || !isRecord(body)) return body
  const nothing = !Object.keys(body.data ?? {}).length
  if (nothing && !succeeded(body)) return body
  const empty = nothing && 'data' in shape && !Array.isArray(shape.data)
  return Object.assign(normalize(body, shape) as object, empty && { empty })
}

/**
 * A domain's way to its commands, declared with the shapes of their answers:
 * `const ask = createAsk<GolfCommands>({ COURSE_DETAIL: { data: { images: [] } } })`. Then `ask('COURSE_DETAIL', { … })` gives
 * the answer's body, with the lists and records that its type promises.
 */
export const createAsk =
  <C extends Commands>(...[shapes]: Record<never, never> extends Shapes<C> ? [] : [shapes: Shapes<C>]) =>
  async <Key extends keyof C & EndpointKey>(
    key: Key,
    fields: Sends<C, Key>,
    { id, onlyOwnFields, ...options }: RequestOptions = {},
  ) => {
    const url = $apiurl[key] + (id === undefined ? '' : lastPart(id))
    const request: HttpRequest = { url, data: { ...(fields as object) }, ...options }
    const { data: sent } = await (onlyOwnFields ? exchange : $requests)<AnswerTo<C, Key>>(request)
    const data = sent || (unread.has(key) && {})
    // A gateway speaks in the service's place.
    if (typeof data !== 'object' || data === null) throw new NoAnswerError('This is no answer of the service')
    const { code, reason, msg } = data as Outcome
    if (Number(code) === signedOut) noteSessionRejected(request.data!.token as string, reason ?? msg)
    return normalizeAnswer(key, data, (shapes as Record<string, AnyShape> | undefined)?.[key]) as AnswerTo<C, Key>
  }
