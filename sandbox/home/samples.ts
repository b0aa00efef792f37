import type { AdvertPicture, ViewedItem } from '@/home/service'
import { routeOf } from '../car-service/routes'
import { hotelOf } from '../hotels/hotels'
import { resortOf } from '../ski/resorts'
import { ratingOf } from '../reviews/generated'
import type { Words } from '../words'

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

export type Viewed = Omit<ViewedItem, 'name' | 'img'> & { name: Words; picture: string }

/** The service answers null for what is no longer on sale. */
export const viewed: (Viewed | null)[] = [
  {
    type: 'COURSE',
    id: 1,
    score: 4.8,
    review_num: 1236,
    picture: 'golf-sea-4',
    name: ['Moon Bay Cliffs Golf Club', '月亮湾悬崖高尔夫俱乐部', 'Moon Bay Cliffs Golf Club'],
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
    name: [
      'Red Valley, three courses in four days',
      '红谷四天三场高尔夫之旅',
      'Rotes Tal, drei Plätze in vier Tagen',
      '赤い谷、4日間で3コース',
      '레드 밸리, 나흘 동안 골프장 세 곳',
    ],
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
    name: ['Qingdao on foot', '漫步青岛', 'Qingdao zu Fuß', '歩いて巡る青島', '걸어서 둘러보는 칭다오'],
  },
  {
    type: 'LIMIT_COMBO',
    id: 9,
    review_num: 12,
    picture: 'golf-sea-7',
    name: ['Sanya, two rounds', '三亚两场球', 'Sanya, zwei Runden', '三亜で2ラウンド', '싼야 2라운드'],
  },
]

export const advert = (playdate: string): AdvertPicture => ({
  img: '/sandbox/pictures/golf-sea-14.svg',
  url: '',
  data: { url_type: '1', golfid: 1, playdate },
})
