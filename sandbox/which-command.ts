import { $apiurl, type EndpointKey } from '@/service/endpoints'
import { settings } from '@/service/settings'

/** A request, as far as it says which command it is. */
interface Sent {
  url: URL
  method: string
  fields: Record<string, unknown>
}

/** Commands that share their address with another one, by what only their own requests have. */
const toldBy: Partial<Record<EndpointKey, (sent: Sent) => boolean>> = {
  HOTEL_EVAL: ({ method }) => method === 'POST',
  SUBMIT_CANCEL_ORDER: ({ fields }) => 'refund_method' in fields,
}

/** Second keys for a command that another key names too. Their requests are the same, so the other key stands for both. */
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

const unasked = ['APPID', 'HOST', 'WAP_HOST', ...secondKeys]
const places = Object.entries($apiurl).filter(([key]) => !unasked.includes(key)) as [CommandKey, string][]

const fits = (place: string, { pathname, searchParams }: URL) => {
  const [act, cmd] = [searchParams.get('act'), searchParams.get('cmd')]
  const asked = pathname + (cmd === null ? '' : `?cmd=${cmd}`)
  return (
    place === asked ||
    (place.startsWith(settings.hotelApi) && asked.startsWith(place + '/')) ||
    (act !== null && place.startsWith(`${pathname}?act=${act}`))
  )
}

/** The keys whose address this is, as near as any. */
const keysAt = (url: URL) => {
  const found = places.filter(([, place]) => fits(place, url))
  const longest = Math.max(...found.map(([, place]) => place.length))
  return found.filter(([, place]) => place.length === longest).map(([key]) => key)
}

export const commandOf = (sent: Sent) => {
  const keys = keysAt(sent.url)
  return keys.find(key => toldBy[key]?.(sent)) ?? keys.find(key => !toldBy[key])
}
