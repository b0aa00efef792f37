import { $apiurl, type EndpointKey } from '@/service/endpoints'
import { settings } from '@/service/settings'

/** The parts of a request that identify its command. */
interface Sent {
  url: URL
  method: string
  fields: Record<string, unknown>
}

/** Recognises the requests of commands that share their address with another one. */
const isRequestOf: Partial<Record<EndpointKey, (sent: Sent) => boolean>> = {
  HOTEL_EVAL: ({ method }) => method === 'POST',
  SUBMIT_CANCEL_ORDER: ({ fields }) => 'refund_method' in fields,
}

/** Keys for commands that have another key, too. Their requests are the same, so the sandbox uses the other key. */
export const secondKeys = [
  'AREA_CONFIG',
  'CALC_ORDER_REFUND',
  'CANCEL_ORDER',
  'CHECK_PHONE_CODE',
  'COURSE_LIST',
  'HOTEL_ORDER_DETAIL',
  'POINTS_LOG',
  'SET_QLM_PWD',
  'SUBMIT_COURSE_ORDER',
  'WAP_PAGE_URL',
] as const satisfies EndpointKey[]

export type SecondKey = (typeof secondKeys)[number]
export type CommandKey = Exclude<EndpointKey, SecondKey>

const ignored = ['APPID', 'HOST', 'WAP_HOST', ...secondKeys]
const addresses = Object.entries($apiurl).filter(([key]) => !ignored.includes(key)) as [CommandKey, string][]

const matches = (address: string, { pathname, searchParams }: URL) => {
  const [act, cmd] = [searchParams.get('act'), searchParams.get('cmd')]
  const requested = pathname + (cmd === null ? '' : `?cmd=${cmd}`)
  return (
    address === requested ||
    (address.startsWith(settings.hotelApi) && requested.startsWith(address + '/')) ||
    (act !== null && address.startsWith(`${pathname}?act=${act}`))
  )
}

/** The keys with the longest matching address. */
const keysAt = (url: URL) => {
  const found = addresses.filter(([, address]) => matches(address, url))
  const longest = Math.max(...found.map(([, address]) => address.length))
  return found.filter(([, address]) => address.length === longest).map(([key]) => key)
}

export const commandOf = (sent: Sent) => {
  const keys = keysAt(sent.url)
  return keys.find(key => isRequestOf[key]?.(sent)) ?? keys.find(key => !isRequestOf[key])
}
