import type { PageRow } from '@/phone/pages'

/** Where links in contents lead. */
interface LinkPages {
  home: PageRow
  article: PageRow<{ news_id: string }>
  course: PageRow<{ golf_course_id: string; playDate?: string; week?: string }>
  golfPackage: PageRow<{ tourism_id: string }>
  plainPackage: PageRow<{ tourism_id: string }>
  combo: PageRow<{ wxa_id?: string }>
  hotel: PageRow<{ hotel_id: string; start_date?: string; end_date?: string }>
  resort: PageRow<{ skiing_id: string; booking_date?: string }>
}
export const linkPages = {} as LinkPages

/** The domains stand on this floor, so the app names their pages at its start. */
export const setUpLinkPages = (rows: LinkPages) => Object.assign(linkPages, rows)
