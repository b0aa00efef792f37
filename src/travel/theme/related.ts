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

/** The kinds of things that go with a theme, in the order of the page. */
export interface RelatedKind {
  /** The service's code. */
  code: number
  title: TextKey
  page_size: number
  /** Holidays have cards of their own. */
  offer?: (thing: Related & { ends?: number }) => Omit<Offered, 'key' | 'picture' | 'title'>
}

/** What a theme leads to is shown for the day after tomorrow. */
const soon = () => addDays(today(), 2)

const reviews = (count: Related['review_num']) => phrase(amountText(count), $t('evaluation', Number(count)))

const priceOf = ({ price }: Related) =>
  price && typeof price === 'object'
    ? { code: price.currency_code, price: Math.trunc(readAmount(price.prepay_price)), from: true }
    : { code: '' }

/** A course or a ski resort. */
const liked = (thing: Related) => ({
  subtitle: thing.area_title,
  note: readAmount(thing.review_num) ? reviews(thing.review_num) : undefined,
  score: thing.score,
  ...priceOf(thing),
})

const yuan = ({ price }: Related) => (typeof price === 'object' ? undefined : price)

export const relatedKinds: RelatedKind[] = [
  {
    code: 2,
    title: 'flashSales',
    page_size: 12,
    offer: sale => ({
      subtitle: sale.area_title,
      code: 'CNY',
      price: yuan(sale),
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
      ...liked(course),
      open: () =>
        openPage(golfPages.courseDetail, {
          golf_course_id: course.id,
          playDate: dayText(soon()),
          week: shortWeekday(soon()),
        }),
    }),
  },
  {
    code: 4,
    title: 'RecommendSkiResorts',
    page_size: 10,
    offer: resort => ({
      ...liked(resort),
      open: () => openPage(skiPages.resortDetail, { skiing_id: resort.id, booking_date: dayText(soon()) }),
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
      price: readAmount(yuan(hotel)) > 0 ? yuan(hotel) : undefined,
      from: true,
      open: () => openPage(hotelsPages.hotelDetail, { hotel_id: hotel.id }),
    }),
  },
]
