import { golfPages } from './golf/pages'
import { hotelsPages } from './hotels/pages'
import { readQuery } from './phone/address'
import { addressOf } from './phone/pages'
import { weekdayOf } from './service/dates'
import { travelPages } from './travel/pages'

/** Names stand as they are, values are encoded; what follows a second "=" does not count. Nothing for a payload that cannot be read. */
const readPayload = (payload: unknown): Partial<Record<string, string>> | undefined => {
  if (typeof payload !== 'string') return
  const pieces = payload.split('&').map(piece => piece.split('='))
  try { return Object.fromEntries(pieces.map(([name, value = '']) => [name, decodeURIComponent(value)])) } catch { return }
}

/** The page that a push message names, as an address; empty when it names none, nothing when the message is to be passed over. */
export const pushTarget = (payload: unknown) => {
  const fields = readPayload(payload)
  if (!fields) return
  const { url_type, url_id = '', playdate, keyword = '' } = fields
  if ((url_type === '1' || url_type === '4') && !playdate) return
  const day = () => ({ playDate: playdate!, week: weekdayOf(playdate) })
  switch (url_type) {
    case '1': return addressOf(golfPages.courseDetail, { golf_course_id: url_id, ...day() })
    case '2': return addressOf(travelPages.golfPackage, { tourism_id: url_id })
    case '3': return addressOf(travelPages.plainPackage, { tourism_id: url_id })
    case '4': return addressOf(golfPages.courseList, { keyword, region: '', ...day(), navtitle: keyword })
    case '12': return addressOf(hotelsPages.hotelDetail, { hotel_id: url_id })
    default: return ''
  }
}

/** The page that a link of the app's own scheme opens. */
export const linkTarget = (link: string) => {
  const { type, short_code = '' } = readQuery(link.split('//')[1] ?? '')
  return type === 'golf' ? addressOf(golfPages.orderByCode, { short_code }) : undefined
}
