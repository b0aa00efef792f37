import { golfPages } from '@/golf/pages'
import { addressOf } from '@/phone/pages'
import { weekdayOf } from '@/service/weekdays'
import { travelPages } from '@/travel/pages'

interface Target {
  id?: string | number
  keyword?: string
  playdate?: string
}

/** The address of the page that a push message or the launch advert names by a code. Empty for unknown codes. */
export const codedPage = (code: string | number, { id = '', keyword = '', playdate = '' }: Target) => {
  const day = { playDate: playdate, week: weekdayOf(playdate) }
  switch (String(code)) {
    case '1':
      return addressOf(golfPages.courseDetail, { golf_course_id: id, ...day })
    case '2':
      return addressOf(travelPages.golfPackage, { tourism_id: id })
    case '3':
      return addressOf(travelPages.plainPackage, { tourism_id: id })
    case '4':
      return addressOf(golfPages.courseList, { keyword, region: '', ...day, navtitle: keyword })
    default:
      return ''
  }
}
