/*
 * Holds the sample content of the home tab: map guides, previously viewed items and an advert. The
 * viewed items borrow names, and some scores and review counts, from the sandbox's own courses,
 * hotels, resorts, routes and holidays, so that both show the same values. Those lookups run once,
 * when the module loads, and an id that no longer exists there stops the module from loading.
 */
import type { AdvertPicture, ViewedItem } from '@/home/service'
import { routeOf } from '../car-service/routes'
import { courseOf } from '../golf/courses'
import { hotelOf } from '../hotels/hotels'
import { resortOf } from '../ski/resorts'
import { ratingOf } from '../reviews/generated'
import { holidayOf } from '../travel/catalogue'
import type { Words } from '../words'

/**
 * Names are in the order English, Chinese, German, Japanese, Korean, the order shared by all Words
 * here.
 */
export const guides: { id: number; name: Words; picture: string }[] = [
  { id: 546, name: ['Qingdao', '青岛', 'Qingdao', '青島', '칭다오'], picture: 'town-11' },
  { id: 520, name: ['Kunming', '昆明', 'Kunming', '昆明', '쿤밍'], picture: 'golf-forest-9' },
  { id: 8112, name: ['Kyoto', '京都', 'Kyoto', '京都', '교토'], picture: 'town-14' },
  { id: 1204, name: ['Phuket', '普吉岛', 'Phuket', 'プーケット', '푸껫'], picture: 'hotel-2' },
  {
    id: 6401,
    name: ['Queenstown', '皇后镇', 'Queenstown', 'クイーンズタウン', '퀸스타운'],
    picture: 'golf-mountain-9',
  },
  {
    id: 3407,
    name: ['San Sebastián', '圣塞巴斯蒂安', 'San Sebastián', 'サン・セバスティアン', '산세바스티안'],
    picture: 'town-6',
  },
]

/**
 * A viewed item before translation: name still has all languages, and picture is a bare file name
 * that becomes img later. Type and id together identify an item, so a pair should occur once. The
 * score may be a number, an empty string or absent, and the samples below cover all three.
 */
export type Viewed = Omit<ViewedItem, 'name' | 'img'> & { name: Words; picture: string }

/** The service sends null for items that are no longer on sale. */
export const viewed: (Viewed | null)[] = [
  {
    type: 'COURSE',
    id: 1,
    score: 4.8,
    review_num: 1236,
    picture: 'golf-sea-4',
    name: courseOf(1)!.name,
  },
  {
    type: 'HOTEL',
    id: 3,
    score: hotelOf(3)!.score,
    review_num: ratingOf('hotel', 3).count,
    picture: 'hotel-3',
    name: hotelOf(3)!.name,
  },
  null,
  {
    type: 'SKIING',
    id: 2,
    score: 4.6,
    review_num: 318,
    picture: 'ski-3',
    name: resortOf(2)!.name,
  },
  {
    type: 'BALL_AND_HOTEL',
    id: 1,
    score: '',
    review_num: 0,
    picture: 'golf-desert-3',
    name: holidayOf(1)!.name,
  },
  {
    type: 'CAR',
    id: 12040,
    score: ratingOf('route', 12040).score,
    review_num: ratingOf('route', 12040).count,
    picture: 'car-12040',
    name: routeOf(12040)!.name,
  },
  {
    type: 'TRAVEL',
    id: 4,
    score: 4.5,
    review_num: 96,
    picture: 'town-11',
    name: holidayOf(4)!.name,
  },
  {
    type: 'LIMIT_COMBO',
    id: 9,
    review_num: 12,
    picture: 'golf-sea-7',
    name: holidayOf(9)!.name,
  },
]

/**
 * The caller passes the date as finished text, which keeps this sample free of any clock.
 */
export const advert = (playdate: string): AdvertPicture => ({
  img: '/sandbox/pictures/golf-sea-14.svg',
  url: '',
  data: { url_type: '1', golfid: 1, playdate },
})
