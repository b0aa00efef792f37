import { golfPages } from '@/golf/pages'
import { openPage } from '@/phone/pages'
import { $date } from '@/service/current-dates'
import type { Offered } from '@/booking/offers/offered'
import { openHoliday, travelPages } from '../pages'
import { comboCard, type FlashCombo, type Itinerary } from '../service'

/** By `url_type`. */
const targets: Record<string, (id: number | string) => unknown> = {
  1: id =>
    openPage(golfPages.courseDetail, {
      golf_course_id: id,
      playDate: $date.getCurrentDate(),
      week: $date.getWeek(),
    }),
  2: id => openHoliday('BALL_AND_HOTEL', id),
  3: id => openHoliday('TRAVEL', id),
}

export const openTarget = ({ url_type, golfid }: Itinerary['data']) => targets[url_type]?.(golfid)

export const itineraryOffer = ({ img, title, vice_title, price, data }: Itinerary): Offered => ({
  key: '',
  picture: img,
  title,
  subtitle: vice_title,
  code: 'CNY',
  price,
  open: () => openTarget(data),
})

export const saleOffer = (sale: FlashCombo & { ends?: number }): Offered => ({
  ...comboCard(sale),
  open: () => openPage(travelPages.combo, { wxa_id: sale.wxa_id }),
})
