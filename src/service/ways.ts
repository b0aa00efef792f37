import { device } from '@/phone/device'
import { token } from './session-record'

/** The ways in which commands are sent. `endpoints.ts` says which command takes which. */
export interface Way {
  method?: 'GET'
  /** Requests by POST are sent as JSON, unless the header says that they are a form. */
  header: () => Record<string, string>
  /** Added to the caller's fields. By default the token, the language and the currency. */
  adds?: 'token' | 'nothing'
}

const formType = 'application/x-www-form-urlencoded'

export const defaultHeader = () => ({
  'content-type': formType,
  UserAgent: `ZIDOZ/android/${device.appVersion}/${device.osVersion}`,
})

/** Some commands expect the mini program. */
const miniProgram = { UserAgent: 'ZIDOZ/WxSmallApp' }

/** Headers of requests that aren't sent as the usual form. */
export const $classHeader = (kind = ''): Record<string, string> => {
  const appVersion = `ZIDOZ/WXA/${device.appVersion}/${device.os} ${device.osVersion}/${device.os.toLowerCase()}`
  if (kind === 'ASK_PAYMENT_S')
    return { 'content-type': formType, 'App-Version': appVersion, 'user-token': token.get() }
  if (kind === 'ASK_PAYMENT_S_2') return { token: token.get(), 'content-type': formType, 'App-Version': appVersion }
  return { ...miniProgram, 'user-token': token.get() }
}

export const form: Way = { header: defaultHeader }
export const get: Way = { ...form, method: 'GET' }
export const getAsMember: Way = { ...get, header: () => ({ 'user-token': token.get() }) }
export const getFromMiniProgram: Way = { ...get, header: () => $classHeader() }

export const json: Way = { header: () => ({}) }
/** With the caller's fields only. */
export const bareJson: Way = { ...json, adds: 'nothing' }
/** Without the chosen currency, as an order is charged in its own. */
export const orderJson: Way = { ...json, adds: 'token' }
export const miniProgramJson: Way = { header: () => miniProgram }
export const miniProgramMemberJson: Way = { header: () => $classHeader() }

export const cardPayment: Way = { header: () => $classHeader('ASK_PAYMENT_S') }
export const giftCardPayment: Way = {
  header: () => {
    const { 'user-token': _, ...header } = $classHeader('ASK_PAYMENT_S')
    return header
  },
}
