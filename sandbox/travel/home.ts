/*
 * Puts together the start page for holidays from the catalogue and the themes. `travelOffers` is
 * the entry: it joins discounted sales, three rows of banners and a mixed selection of packages
 * and one golf course. Lists are cut to a fixed length and keep the order of the catalogue, so
 * what comes first there is shown here.
 */
import type { TravelCommands } from '@/travel/service'
import type { AnswerTo } from '@/service/requests'
import { coverOf } from '../golf/pictures'
import { courseOf } from '../golf/courses'
import { pictureAddress } from '../pictures/address'
import { placeLine } from '../places'
import type { Say, Words } from '../words'
import { flashSales, golfPackages, plainPackages, secondsLeft, skiSales, type Holiday } from './catalogue'
import { discoveries, leading, short, type Theme } from './themes'

/** The content of the start page for holidays. */

type TravelOffers = AnswerTo<TravelCommands, 'GET_ACTIVITY_LIST_V3'>['data']

/**
 * Only the plan "SKIING" selects the ski sales; any other value, or none, gives the flash sales.
 * Each place needs at least one surrounding place, as the first is read unchecked.
 */
const sales = (say: Say, plan = ''): TravelOffers['limit_discount'] =>
  (plan === 'SKIING' ? skiSales : flashSales).slice(0, 8).map(sale => ({
    wxa_id: sale.id,
    title_img: pictureAddress(sale.picture),
    surplus_time: secondsLeft(sale),
    combo_name: say(sale.name),
    combo_vice_title: say(sale.subtitle),
    region_name: placeLine([sale.place.name, sale.place.within[0]!], say),
    special_price: sale.price,
    combo_price: sale.priceBefore,
  }))

const banners = (themes: Theme[], say: Say) => ({
  list: themes.map(({ id, picture, name, subtitle }) => ({
    trip_banner_id: id,
    img: pictureAddress(picture),
    trip_banner_title: say(name),
    trip_banner_subtitle: subtitle ? say(subtitle) : '',
  })),
})

const praise: Words = [
  'A round above the sea',
  '海上的一场球',
  'Eine Runde über dem Meer',
  '海を見下ろすラウンド',
  '바다 위의 라운드',
]

/**
 * `golfid` carries the holiday's id even for packages without golf. `url_type` tells the kinds
 * apart, so both have to be passed on together.
 */
export const itinerary = (url_type: string, say: Say) => (holiday: Holiday) => ({
  img: pictureAddress(holiday.picture),
  title: say(holiday.name),
  vice_title: say(holiday.subtitle),
  price: holiday.price,
  data: { url_type, golfid: holiday.id },
})

const selection = (say: Say): TravelOffers['new_vantoro_selection'] => {
  // Course 1 must exist in the list of courses, or the whole start page fails.
  const course = courseOf(1)!
  // Up to nine entries: four golf packages, the course, four plain packages. A shorter catalogue
  // just gives fewer.
  return [
    ...golfPackages.slice(0, 4).map(itinerary('2', say)),
    {
      img: coverOf(course),
      title: say(course.name),
      vice_title: say(praise),
      price: 880,
      data: { url_type: '1', golfid: course.id },
    },
    ...plainPackages.slice(0, 4).map(itinerary('3', say)),
  ]
}

export const travelOffers = (say: Say, plan?: string): TravelOffers => ({
  limit_discount: sales(say, plan),
  banner_list: {
    banner_list: banners(leading, say),
    function_list: banners(short, say),
    free_list: banners(discoveries, say),
  },
  new_vantoro_selection: selection(say),
})
