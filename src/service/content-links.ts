import { openPage, switchTab } from '@/phone/pages'
import { weekdayOf } from './dates'
import { dayText, readDay, today } from './days'
import { linkPages as pages } from './link-pages'
import { settings } from './settings'

/** Posts, articles and other content link to pages of the service's web site. Most of these exist in the app, too. */

/** The kind of content that holds the link: some links lead elsewhere in some kinds. */
export type LinkSource = 'post' | 'article' | 'assistant' | 'landmark'

type Fields = Partial<Record<string, string>>

const address = /^(?:https?:\/\/)?[^:/\s]+(?::\d+)?(\/[^?\s]*)?(?:\?([^#\s]*))?(?:#\S*)?$/i

/** Values are not decoded, and anything after a second "=" is ignored. */
const fieldsIn = (link: string): { kind: string; fields: Fields } | undefined => {
  const [, path, query] = address.exec(link) ?? []
  if (!path || query === undefined) return
  const pieces = link.split('?')[1]!.split('&')
  return {
    kind: path.split('/')[1]!.split('.')[0]!,
    fields: Object.fromEntries(pieces.map(piece => piece.split('=').slice(0, 2))) as Fields,
  }
}

/** Hotel links without a query end in "/hotel/first day/last day". */
const stayIn = (link: string) => {
  const [hotel_id = '', start_date = '', end_date = ''] = link.split('/').slice(-3)
  return readDay(start_date) && readDay(end_date) ? { hotel_id, start_date, end_date } : undefined
}

const openCourse = (golf_course_id: string, playDate: string, source: LinkSource) =>
  openPage(pages.course, { golf_course_id, playDate, week: source === 'landmark' ? '' : weekdayOf(playDate) })

const follow = (kind: string, fields: Fields, source: LinkSource) => {
  const { act, id = '', date, golf_course_id, playDate, tourism_id = id, skiing_id = '', booking_date } = fields
  const now = dayText(today())
  if (act === 'news_detail') return openPage(pages.article, { news_id: fields.news_id ?? '' })
  if (id && date) return openCourse(id, source === 'landmark' ? now : date, source)
  if (golf_course_id && playDate) return openCourse(golf_course_id, playDate, source)
  if (act === 'travel_info') return openPage(pages.golfPackage, { tourism_id })
  if (act === 'combo_detail') return openPage(pages.combo, { wxa_id: fields.combo_id })
  if (act === 'product_detail' && (source === 'post' || source === 'assistant'))
    return openPage(pages.plainPackage, { tourism_id })
  if (act === 'hotelDetail') {
    const { hotelId: hotel_id = '', startDate: start_date, endDate: end_date } = fields
    return openPage(pages.hotel, { hotel_id, start_date, end_date })
  }
  if (kind === 'skiing') return openPage(pages.resort, { skiing_id, booking_date: booking_date || now })
  if (kind === 'tourism') return openPage(pages.plainPackage, { tourism_id })
  if (source === 'landmark' && id) return openCourse(id, now, source)
  if (kind !== 'course') return false
  if (act === 'detail') return openCourse(golf_course_id ?? '', now, source)
  return source === 'assistant' && id ? openCourse(id, now, source) : false
}

const isHome = (link: string) => {
  const [, host, path = ''] = /^(?:https?:\/\/)?([^/\s?#]+)(?:\/([^/]*))?$/i.exec(link) ?? []
  return host === settings.siteName && !path.includes('/')
}

/** Opens the page that a link in content leads to. Returns false if the app has no such page. */
export const openContentLink = (link: string, source: LinkSource): boolean => {
  const found = fieldsIn(link)
  if (found) return follow(found.kind, found.fields, source)
  if (link.includes('?')) return false
  if (source === 'assistant' && isHome(link)) return switchTab(pages.home)
  const stay = stayIn(link)
  return stay ? openPage(pages.hotel, stay) : false
}
