import { golfPages } from './golf/pages'
import { codedPage } from './home/coded-page'
import { hotelsPages } from './hotels/pages'
import { readQuery } from './phone/address'
import { addressOf } from './phone/pages'

/** Decodes values, but not names, and ignores anything after a second "=". Undefined if the payload is invalid. */
const readPayload = (payload: unknown): Partial<Record<string, string>> | undefined => {
  if (typeof payload !== 'string') return
  const pieces = payload.split('&').map(piece => piece.split('='))
  try {
    return Object.fromEntries(pieces.map(([name, value = '']) => [name, decodeURIComponent(value)]))
  } catch {
    return
  }
}

/** The address of the page that a push message opens. Empty if it names none, undefined if the message is to be ignored. */
export const pushTarget = (payload: unknown) => {
  const fields = readPayload(payload)
  if (!fields) return
  const { url_type = '', url_id: id = '', playdate, keyword } = fields
  if ((url_type === '1' || url_type === '4') && !playdate) return
  return url_type === '12'
    ? addressOf(hotelsPages.hotelDetail, { hotel_id: id })
    : codedPage(url_type, { id, playdate, keyword })
}

/** The address of the page that a link with the app's own URL scheme opens. */
export const linkTarget = (link: string) => {
  const { type, short_code = '' } = readQuery(link.split('//')[1] ?? '')
  return type === 'golf' ? addressOf(golfPages.orderByCode, { short_code }) : undefined
}
