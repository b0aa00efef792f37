import { carServicePages } from '@/car-service/pages'
import { golfPages } from '@/golf/pages'
import { hotelsPages } from '@/hotels/pages'
import { openPage } from '@/phone/pages'
import { longWeekday } from '@/service/dates'
import { addDays, dayText, today } from '@/service/days'
import { succeeded } from '@/service/requests'
import { token } from '@/service/session'
import { skiPages } from '@/ski/pages'
import { travelPages } from '@/travel/pages'
import type { ListPage } from '@/ui/list/paged-list'
import { firstAnswer } from './first-questions'
import type { HomeCache } from './home-cache'
import type { ViewedItem } from './service'

type Viewed = HomeCache['historyList'][number]

/** What the member has looked at. An answer that comes after they have left is dropped. */
export const fetchViewed = async (): Promise<ListPage<Viewed>> => {
  const asker = token.get()
  const answer = await firstAnswer('viewed')
  if (!succeeded(answer) || token.get() !== asker) return { refused: '' }
  const rows = answer.data
    .filter(({ type }) => type in pages)
    .map(item => ({ ...item, image: String(item.img ?? '').trim() }))
  return { rows, more: false }
}

const tonight = () => ({
  start_date: dayText(today()),
  end_date: dayText(addDays(today(), 1)),
  room_count: 1,
  adults: 1,
  children: 0,
  dayCount: 1,
  children_num: 0,
  addedChildrens: '[]',
})

const pages: Record<string, (id: string | number) => unknown> = {
  COURSE: id =>
    openPage(golfPages.courseDetail, { golf_course_id: id, playDate: dayText(today()), week: longWeekday(today()) }),
  SKIING: id => openPage(skiPages.resortDetail, { skiing_id: id, booking_date: dayText(today()) }),
  HOTEL: id => openPage(hotelsPages.hotelDetail, { hotel_id: id, ...tonight() }),
  CAR: id => openPage(carServicePages.routeDetail, { id }),
  TRAVEL: id => openPage(travelPages.plainPackage, { tourism_id: id }),
  LIMIT_COMBO: id => openPage(travelPages.combo, { wxa_id: id }),
  BALL_AND_HOTEL: id => openPage(travelPages.golfPackage, { tourism_id: id }),
}

export const openViewed = ({ type, id }: ViewedItem) => pages[type]?.(id)
