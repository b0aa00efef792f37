import type { Offered } from '@/booking/offers/offered'
import { $t } from '@/locales'
import { amountText, readAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { openPage } from '@/phone/pages'
import { today, unpaddedDay } from '@/service/days'
import { asMember, carServicePages, chosenCarDay } from '../pages'
import type { RouteCard } from '../route'

const openToday = (id: string) => {
  chosenCarDay.set(unpaddedDay(today()))
  openPage(carServicePages.routeDetail, { id })
}

/** "(36 reviews)", or empty if there are none. */
export const reviewCount = (count: RouteCard['eval_count']) =>
  readAmount(count) ? `(${phrase(amountText(count), $t('evaluation', Number(count)))})` : ''

/** A route on the car home. It opens with the cars of today. */
export const offerOf = (route: RouteCard): Offered => ({
  key: String(route.route_id),
  picture: route.route_img,
  title: route.route_name,
  subtitle: route.route_addr,
  note: reviewCount(route.eval_count),
  code: route.currency,
  price: readAmount(route.price) || undefined,
  score: String(route.score ?? ''),
  open: () => asMember(() => openToday(String(route.route_id))),
})
