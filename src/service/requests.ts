import { systemInfo } from '@/locales/interface-settings'
import { report } from '@/phone/faults'
import { send, type HttpAnswer, type HttpRequest } from '@/phone/http'
import { setClock } from './clock'
import { $apiurl, waysOf, type ChangingKey, type EndpointKey, type WayOf } from './endpoints'
import { noteSessionRejected, token } from './session-record'
import { isRecord, normalize, type AnyShape, type Shape } from './shapes'
import { defaultHeader } from './ways'
import { mayBeEmpty, withoutStatus } from './without-status'

/** Thrown when the service didn't answer, or refused data without which the caller can't go on. */
export class NoAnswerError extends Error {
  refusal?: Outcome
}

/** For `catch`: makes a missing answer undefined, and reports any other error as a bug of the app. */
export const noAnswer = (fault: unknown) => {
  if (!(fault instanceof NoAnswerError)) report(fault)
  return undefined
}

/** Resolves with any answer, refusals included; rejects only if there was none. */
const exchange = async <T>(request: HttpRequest): Promise<HttpAnswer<T>> => {
  try {
    const answer = (await send(request)) as HttpAnswer<T>
    setClock(answer.header.date ?? answer.header.Date)
    return answer
  } catch (failure) {
    throw new NoAnswerError('The service does not answer', { cause: failure })
  }
}

/** Sends a request with the session, the language and the currency. These are added to the caller's `request` itself. */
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

/** A domain's commands by endpoint key: the fields of the request and the type of its answer. */
export type Commands = { [Key in EndpointKey]?: { sends: object; answers: unknown } }

interface RequestOptions extends Pick<HttpRequest, 'timeout'> {
  /** Appended to the endpoint's address, as the hotel API expects identifiers. */
  id?: string | number
}
/** Commands that can be sent in several ways need the name of one. */
type OptionsFor<Key> =
  WayOf<Key> extends undefined ? [options?: RequestOptions] : [options: RequestOptions & { way: WayOf<Key> }]

/** Encoded, as an identifier from outside could otherwise lead to another command. */
const lastPart = (id: string | number) => {
  if (/^\.\.?$/.test(String(id))) throw new NoAnswerError('This is no identifier')
  return '/' + encodeURIComponent(id)
}

/** Whether a command succeeded. Most answers say so in `succeed`, some in another field. */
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
  /** Set by `normalizeAnswer` if `data` should be a record and the service sent none. */
  empty?: true
}

export const succeeded = ({ succeed, success, status, code }: Outcome) =>
  ['1', 'true', 'succeed'].includes(String(succeed ?? success ?? status ?? code))

/** Whether the answer is a success and has the record that it should have. */
export const hasRecord = ({ empty, ...outcome }: Outcome & { empty?: true }) => succeeded(outcome) && !empty

/**
 * For requests that must not be repeated. An error page from a gateway counts as no answer, as the service may have
 * carried out the request all the same.
 */
export const requireServiceAnswer = <Body>(body: Body): Body => {
  const isOutcome =
    typeof body === 'object' && body && ['succeed', 'success', 'status', 'code'].some(name => name in body)
  if (!isOutcome) throw new NoAnswerError('This is no answer of the service')
  return body
}

/** The data of a success. A refusal counts as no answer, for callers that need the data to go on. */
export const dataOf = <T>(answer: Outcome & { data: T }) => {
  if (!succeeded(answer)) throw Object.assign(new NoAnswerError(reasonOf(answer)), { refusal: answer })
  return answer.data
}

export type Sends<C, Key extends keyof C> = C[Key] extends { sends: infer Fields } ? Fields : never
export type AnswerTo<C, Key extends keyof C> = C[Key] extends { answers: infer Body } ? Body : never

/** The session is missing or has expired. */
const signedOut = 2001

type Answers<C> = { [Key in keyof C]: AnswerTo<C, Key> }

/** The fields that are promised as numbers, as the service also writes them as texts. */
type PlainNumbers<T, Path extends string = ''> = 0 extends 1 & T
  ? never
  : [Extract<T, number>] extends [never]
    ? T extends readonly (infer Row)[]
      ? PlainNumbers<Row, Path>
      : T extends object
        ? { [Name in keyof T & string]: PlainNumbers<T[Name], `${Path}.${Name}`> }[keyof T & string]
        : never
    : string extends T
      ? never
      : Path

/** A shape for each command whose answer promises lists or records. */
export type Shapes<C> = {
  [Key in keyof C as keyof Shape<AnswerTo<C, Key>> extends never ? never : Key]: Shape<AnswerTo<C, Key>>
}

/** Success if there is data or a count, or neither a reason nor a gateway's message. */
const withStatus = (body: Outcome & { data?: unknown; filter?: unknown }) => {
  const isEmpty = !Object.keys(body.data ?? {}).length && !isRecord(body.filter)
  const isRefused = isEmpty && (reasonOf(body) || 'message' in body)
  return isRefused ? body : { ...body, succeed: 1 }
}

/** Adds the lists and records that the shape promises. Refusals and error pages stay unchanged. */
const normalizeAnswer = (key: EndpointKey, sent: unknown, shape?: AnyShape) => {
  const body = withoutStatus.has(key) && typeof sent === 'object' ? withStatus(sent ?? {}) : sent
  if (!shape || !isRecord(body)) return body
  const nothing = !Object.keys(body.data ?? {}).length
  if (nothing && !succeeded(body)) return body
  const empty = nothing && 'data' in shape && !Array.isArray(shape.data)
  return Object.assign(normalize(body, shape) as object, empty && { empty })
}

/** Sends a command and returns the answer's body, with the lists and records of its shape. */
export const sendCommand = async <Body>(
  key: EndpointKey,
  fields: object,
  { id, timeout, way = 'only' }: RequestOptions & { way?: string } = {},
  shape?: AnyShape,
) => {
  const { method, header, adds } = waysOf(key)[way]!
  const url = $apiurl[key] + (id === undefined ? '' : lastPart(id))
  const data: Record<string, unknown> = { ...(adds === 'token' && { token: token.get() }), ...fields }
  const request: HttpRequest = { url, method, header: header(), data, timeout }
  const { data: sent } = await (adds ? exchange : $requests)<unknown>(request)
  const body = sent || (mayBeEmpty.has(key) && {})
  // Probably a gateway's error page.
  if (typeof body !== 'object' || body === null) throw new NoAnswerError('This is no answer of the service')
  const { code, reason, msg } = body as Outcome
  if (Number(code) === signedOut) noteSessionRejected(data.token as string, reason ?? msg)
  return normalizeAnswer(key, body, shape) as Body
}

/**
 * Creates the function that sends a domain's commands, from the shapes of their answers:
 * `const ask = createAsk<GolfCommands>({ COURSE_DETAIL: { data: { images: [] } } })`. Then `ask('COURSE_DETAIL', { … })`
 * resolves with the answer's body, with all lists and records that its type promises. What changes something at the
 * service goes through `createChange` instead.
 */
export const createAsk =
  <C extends Commands>(
    ...args: [PlainNumbers<Answers<C>>] extends [never]
      ? Record<never, never> extends Shapes<C>
        ? []
        : [shapes: Shapes<C>]
      : [mayComeAsText: PlainNumbers<Answers<C>>]
  ) =>
  <Key extends Exclude<keyof C & EndpointKey, ChangingKey>>(
    key: Key,
    fields: Sends<C, Key>,
    ...[options]: OptionsFor<Key>
  ) =>
    sendCommand<AnswerTo<C, Key>>(
      key,
      fields as object,
      options as RequestOptions,
      (args[0] as Record<string, AnyShape> | undefined)?.[key],
    )
