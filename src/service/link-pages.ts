import type { PageRow } from '@/phone/pages'

/** The pages that links in content can open. */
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

/** Called when the app starts, as this layer can't import the domains' pages. */
export const setUpLinkPages = (rows: LinkPages) => Object.assign(linkPages, rows)
