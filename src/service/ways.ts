import { device } from '@/phone/device'
import type { EndpointKey } from './endpoints'
import { token } from './session-record'

const formType = 'application/x-www-form-urlencoded'

export const defaultHeader = () => ({
  'content-type': formType,
  UserAgent: `ZIDOZ/android/${device.appVersion}/${device.osVersion}`,
})

/** Some commands expect the mini program. */
const miniProgramHeader = { UserAgent: 'ZIDOZ/WxSmallApp' }

/** Headers of requests that aren't sent as the usual form. */
export const $classHeader = (kind = ''): Record<string, string> => {
  const appVersion = `ZIDOZ/WXA/${device.appVersion}/${device.os} ${device.osVersion}/${device.os.toLowerCase()}`
  if (kind === 'ASK_PAYMENT_S')
    return { 'content-type': formType, 'App-Version': appVersion, 'user-token': token.get() }
  if (kind === 'ASK_PAYMENT_S_2') return { token: token.get(), 'content-type': formType, 'App-Version': appVersion }
  return { ...miniProgramHeader, 'user-token': token.get() }
}

/** How a command is sent. */
export interface Way {
  method?: 'GET'
  /** Requests by POST are sent as JSON, unless the header says that they are a form. */
  header: () => Record<string, string>
  /** Added to the caller's fields. By default the token, the language and the currency. */
  adds?: 'token' | 'nothing'
}

const form: Way = { header: defaultHeader }
const get: Way = { ...form, method: 'GET' }
const json: Way = { ...form, header: () => ({}) }
const asMiniProgram: Way = { ...json, header: () => miniProgramHeader }
const asMiniProgramMember: Way = { ...json, header: () => $classHeader() }
const getAsMember: Way = { ...get, header: () => ({ 'user-token': token.get() }) }
const cardPayment: Way = { ...form, header: () => $classHeader('ASK_PAYMENT_S') }

/** All commands that aren't sent as a form by POST with the session, the language and the currency. */
const ways = {
  ADD_QUESTION: asMiniProgramMember,
  ARTICLETRAVELS_WORD_ADD: asMiniProgramMember,
  BEFORE_ORDER_DATA: { ...json, adds: 'nothing' },
  CANCEL_ORDERS: asMiniProgram,
  CANCEL_RULE: asMiniProgram,
  CANCEL_SKIING_ORDER: asMiniProgram,
  FEEDBACK: asMiniProgramMember,
  GETBALLPATHIMAGES: get,
  GETCOMMENTIMAGESNEW: get,
  GETMapGuideInfo: { ...json, adds: 'nothing' },
  GETMapGuideLANDMARKList: { ...json, adds: 'nothing' },
  GETOFFICIALIMAGES: get,
  GET_COURSE_BY_LATLNG: asMiniProgramMember,
  GET_COURSE_COUNT_BY_LATLNG_RANGE: asMiniProgramMember,
  GET_FOREIGN_CARD_CHARGE: get,
  GET_MEMBER_AVATAR: get,
  GET_OSS_CONFIG: asMiniProgramMember,
  GET_RANDOM_NAME: get,
  GET_RECOMMENT_ACTIVITY: get,
  HOTEL_CANCLE: asMiniProgramMember,
  HOTEL_CREATE_ORDER: asMiniProgramMember,
  HOTEL_DETAIL: get,
  HOTEL_EVAL: asMiniProgramMember,
  HOTEL_EVALISTS: { ...get, header: () => $classHeader() },
  HOTEL_EVAL_LISTS: getAsMember,
  HOTEL_IMAGES: get,
  HOTEL_OPTIONS_V2: get,
  HOTEL_ORDER_INFO: { ...get, header: () => $classHeader() },
  HOTEL_PAYMENT: { ...asMiniProgramMember, adds: 'token' },
  HOTEL_ROOM_BY_SUPPLIER: asMiniProgramMember,
  HOTEL_ROOM_PRICE: getAsMember,
  HOTEL_SEARCH: get,
  HOTEL_SEARCH_KEYWORD: get,
  HTOTEL_ISCOLLECT: asMiniProgramMember,
  KEYWORD_TOURISM_V2: get,
  M_KEYWORD_SEARCH: get,
  REGION_SEARCH: get,
  SEARCH_CAR_LIST: { ...json, adds: 'nothing' },
  SEARCH_COURSE_BY_KEYWORD: get,
  SKIING_KEYWORD_SEARCH: get,
  SUBMIT_COURSE_EVAL: asMiniProgramMember,
  SUBMIT_ORDER: { ...json, adds: 'token' },
  SUBMIT_ROUTE_CAR_ORDER: { ...json, adds: 'token' },
  SUBMIT_ROUTE_EVAL: asMiniProgramMember,
  TRAVEL_FOUR: json,
  USER_WALLET: getAsMember,
  ValidGiftCardPayment: {
    ...form,
    header: () => {
      const { 'user-token': _, ...header } = cardPayment.header()
      return header
    },
  },
  ZUCHECREATEORDER: asMiniProgramMember,
} satisfies Partial<Record<EndpointKey, Way>>

/** Commands that are sent in two ways: each call names one. */
const severalWays = {
  ASK_PAYMENT_S: { fromForm: cardPayment, fromPayPage: { ...cardPayment, adds: 'token' } },
  GET_COUNTRY_PHONE_CODE: { withSession: form, withoutSession: { method: 'GET', header: () => ({}), adds: 'nothing' } },
  GOLF_BEFORE_ORDER: { asForm: form, asJson: asMiniProgramMember },
  HOTEL_INDEX_HOTLIST: { areas: form, hotels: get },
  PAYMENT: { order: { ...json, adds: 'token' }, card: { ...asMiniProgram, adds: 'token' } },
} satisfies Partial<Record<EndpointKey, Record<string, Way>>>

type SeveralWays = typeof severalWays
/** The names to choose from, for commands that are sent in several ways. */
export type WayOf<Key> = Key extends keyof SeveralWays ? keyof SeveralWays[Key] : undefined

export const waysOf = (key: EndpointKey): Record<string, Way> =>
  (severalWays as Partial<Record<EndpointKey, Record<string, Way>>>)[key] ?? {
    only: (ways as Partial<Record<EndpointKey, Way>>)[key] ?? form,
  }
