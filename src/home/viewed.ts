/*
 * Loads the viewing history and opens its items. The table `pages` serves both ends: items whose
 * type it lacks are filtered out of the list, and `openViewed` looks up the function for a type in
 * it. A new type therefore needs just an entry there.
 */
import { carServicePages } from '@/car-service/pages'
import { openCourse } from '@/golf/pages'
import { hotelsPages } from '@/hotels/pages'
import { idle } from '@/phone/idle'
import { openPage } from '@/phone/pages'
import type { Sparse } from '@/phone/storage'
import { dayText, today } from '@/service/days'
import { token } from '@/service/session-record'
import { skiPages } from '@/ski/pages'
import { travelPages } from '@/travel/pages'
import { pageOf } from '@/ui/list/paged-list'
import { firstAnswer } from './first-requests'
import type { ViewedItem } from './service'

/** The member's viewing history. For guests, who don't see it, the request waits until the app is idle. */
export const fetchViewed = async () => {
  if (!token.get()) await idle()
  // `image` is the trimmed `img`, or an empty string if there is none, because the picture cache
  // goes by `image`.
  return pageOf(await firstAnswer('viewed'), ({ data }) =>
    data.filter(({ type }) => type in pages).map(item => ({ ...item, image: String(item.img ?? '').trim() })),
  )
}

const pages: Record<string, (id: string | number) => unknown> = {
  COURSE: id => openCourse(id),
  SKIING: id => openPage(skiPages.resortDetail, { skiing_id: id, booking_date: dayText(today()) }),
  HOTEL: id => openPage(hotelsPages.hotelDetail, { hotel_id: id, adults: 1 }),
  CAR: id => openPage(carServicePages.routeDetail, { id }),
  TRAVEL: id => openPage(travelPages.plainPackage, { tourism_id: id }),
  LIMIT_COMBO: id => openPage(travelPages.combo, { wxa_id: id }),
  BALL_AND_HOTEL: id => openPage(travelPages.golfPackage, { tourism_id: id }),
}

/**
 * Fields may be missing here. An unknown or empty type has no entry, so nothing opens.
 */
export const openViewed = ({ type = '', id = '' }: Sparse<ViewedItem>) => pages[type]?.(id)
