import { hotelsPages } from '@/hotels/pages'
import { golfPages } from '@/golf/pages'
import { $t, type TextKey } from '@/locales'
import { amountText, readAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { shortWeekday } from '@/service/dates'
import { addDays, dayText, today } from '@/service/days'
import { skiPages } from '@/ski/pages'
import type { Offered } from '@/booking/offers/offered'
import { travelPages } from '../pages'
import type { Related } from '../search/service'

/** A kind of items related to a theme. */
export interface RelatedKind {
  /** The service's code. */
  code: number
  title: TextKey
  page_size: number
  /** The service sends all of them at once. They are shown in a strip. */
  isSale?: true
  /** Undefined for holidays, which have cards of their own. */
  offer?: (item: Related & { ends?: number }) => Omit<Offered, 'key' | 'picture' | 'title'>
}

/** The day for which courses and ski resorts open. */
const openedDay = () => addDays(today(), 2)

const reviews = (count: Related['review_num']) => phrase(amountText(count), $t('evaluation', Number(count)))

const priceOf = ({ price }: Related) =>
  price && typeof price === 'object'
    ? { code: price.currency_code, price: Math.trunc(readAmount(price.prepay_price)), from: true }
    : { code: '' }

/** For courses and ski resorts. */
const reviewedPlace = (item: Related) => ({
  subtitle: item.area_title,
  note: readAmount(item.review_num) ? reviews(item.review_num) : undefined,
  score: item.score,
  ...priceOf(item),
})

const yuanPrice = ({ price }: Related) => (typeof price === 'object' ? undefined : price)

export const relatedKinds: RelatedKind[] = [
  {
    code: 2,
    title: 'flashSales',
    isSale: true,
    page_size: 12,
    offer: sale => ({
      subtitle: sale.area_title,
      code: 'CNY',
      price: yuanPrice(sale),
      before: sale.original_price,
      ends: sale.ends,
      open: () => openPage(travelPages.combo, { wxa_id: sale.id }),
    }),
  },
  {
    code: 3,
    title: 'BOOKLISTS_POPULARCOURSE',
    page_size: 10,
    offer: course => ({
      ...reviewedPlace(course),
      open: () =>
        openPage(golfPages.courseDetail, {
          golf_course_id: course.id,
          playDate: dayText(openedDay()),
          week: shortWeekday(openedDay()),
        }),
    }),
  },
  {
    code: 4,
    title: 'RecommendSkiResorts',
    page_size: 10,
    offer: resort => ({
      ...reviewedPlace(resort),
      open: () => openPage(skiPages.resortDetail, { skiing_id: resort.id, booking_date: dayText(openedDay()) }),
    }),
  },
  { code: 1, title: 'SelectedItinerary', page_size: 10 },
  {
    code: 5,
    title: 'BOOKLISTS_HOTHOTEL',
    page_size: 10,
    offer: hotel => ({
      subtitle: hotel.title_en === hotel.title ? undefined : hotel.title_en,
      note: hotel.address,
      stars: Math.trunc(Number(hotel.star_rating)) || undefined,
      code: 'CNY',
      price: readAmount(yuanPrice(hotel)) > 0 ? yuanPrice(hotel) : undefined,
      from: true,
      open: () => openPage(hotelsPages.hotelDetail, { hotel_id: hotel.id }),
    }),
  },
]
