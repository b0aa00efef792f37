import { systemInfo } from '@/locales/interface-settings'
import { device } from '@/phone/device'
import { emit } from '@/phone/events'
import { send, type HttpAnswer, type HttpRequest } from '@/phone/http'
import { hideLoading } from '@/phone/notices'
import { $apiurl, type EndpointKey } from './endpoints'
import { endedToken, token } from './session-record'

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

/**
 * Sends a request to the booking service with the session and the interface settings. The caller's record is completed
 * in place. Whatever the service answers completes the result, and the caller judges it; only silence fails. Then no
 * answer will come to end a wait, so it ends here.
 */
export const $requests = async <T = unknown>(request: HttpRequest): Promise<HttpAnswer<T>> => {
  request.method ??= 'POST'
  request.header ??= defaultHeader()
  const data = (request.data ??= {})
  data.token = token.get()
  const { language, currency } = systemInfo.get() || { language: '', currency: '' }
  if (data.language === undefined) data.language = language
  if (data.currency_type === undefined) data.currency_type = currency
  try {
    return (await send(request)) as HttpAnswer<T>
  } catch (failure) {
    emit('vtloading', 'hide')
    hideLoading()
    throw failure
  }
}

/** What a domain asks of the service: by endpoint key, the fields that it sends and the answer that comes. */
export type Commands = { [Key in EndpointKey]?: { sends: object; answers: unknown } }

interface Way extends Pick<HttpRequest, 'method' | 'header' | 'timeout'> {
  /** Follows the endpoint's own address, for the hotel API's identifiers. */
  path?: string
}

/** The usual envelope of the app API. */
export interface Answer<T = unknown> {
  /** 1 is success; some commands write it as text. */
  succeed: number | string
  reason?: string
  code?: number | string
  data: T
}

/**
 * For what must not be done twice. A gateway that speaks in the service's place has not answered: what was asked for may
 * have been done all the same.
 */
export const ownAnswer = <Body>(body: Body) => {
  if (typeof body !== 'object' || body === null || !('succeed' in body || 'code' in body))
    throw new TypeError('This is no answer of the service')
  return body
}

export const succeeded = (answer: { succeed?: number | string }) => Number(answer.succeed) === 1

export type Sends<C, Key extends keyof C> = C[Key] extends { sends: infer Fields } ? Fields : never
export type AnswerTo<C, Key extends keyof C> = C[Key] extends { answers: infer Body } ? Body : never

/** The code of whoever is not signed in, or no longer. */
const signedOut = 2001

/** A domain's way to its commands: `const ask = asks<GolfCommands>()`, then `ask('COURSE_DETAIL', { … })` gives the answer's body. */
export const asks =
  <C extends Commands>() =>
  async <Key extends keyof C & EndpointKey>(key: Key, fields: Sends<C, Key>, { path = '', ...way }: Way = {}) => {
    const request: HttpRequest = { url: $apiurl[key] + path, data: { ...(fields as object) }, ...way }
    const { data } = await $requests<AnswerTo<C, Key>>(request)
    if (Number((data as Partial<Answer> | undefined)?.code) === signedOut)
      endedToken.value = request.data!.token as string
    return data
  }
