/*
 * Lists the services that come with a package or can be added to it. `partyOf` copies products and
 * outings into each offer and builds their ids from their positions. The order here is therefore
 * part of an id: swapping two entries gives each the id of the other.
 */
import type { Land } from '../../places/place'
import type { Words } from '../../words'

/** Included or optional services of packages. Prices are per guest, in CNY. */
export interface Extra {
  kind: Words
  name: Words
  /**
   * May have a fraction: 29.75 becomes 2975 through `hundredths` and is then multiplied by the
   * number of guests.
   */
  price: number
}

const transfer: Words = ['Transfer', '接送', 'Transfer', '送迎', '교통']
const meal: Words = ['Meal', '餐饮', 'Essen', '食事', '식사']
const tickets: Words = ['Tickets', '门票', 'Tickets', 'チケット', '티켓']
const relaxing: Words = ['Wellness', '康养', 'Wellness', 'ウェルネス', '웰니스']

/**
 * `partyOf` doesn't add these prices to the total, so changing one leaves the price of a package
 * as it is.
 */
export const gifts: Extra[] = [
  {
    kind: transfer,
    name: [
      'Airport to hotel and back',
      '机场酒店往返接送',
      'Vom Flughafen zum Hotel und zurück',
      '空港往復送迎',
      '공항 왕복 송영',
    ],
    price: 180,
  },
  {
    kind: meal,
    name: ['Welcome dinner', '欢迎晚宴', 'Abendessen zur Begrüßung', 'ウェルカムディナー', '환영 만찬'],
    price: 210,
  },
]

/** The first is selected by default. */
export const products: Extra[] = [
  {
    kind: ['Insurance', '保险', 'Versicherung', '保険', '보험'],
    name: [
      'Travel insurance for all days',
      '全程旅行保险',
      'Reiseversicherung für alle Tage',
      '全日程の旅行保険',
      '전 일정 여행자 보험',
    ],
    price: 29.75,
  },
  {
    kind: ['Equipment', '装备', 'Ausrüstung', '用具', '장비'],
    name: [
      'Rental clubs, graphite',
      '碳素球杆租借',
      'Leihschläger, Graphit',
      'レンタルクラブ（カーボン）',
      '카본 클럽 대여',
    ],
    price: 240,
  },
]

/** One per landscape. All towns also have `cooking`. */
const outings: Record<Land, Extra> = {
  sea: {
    kind: tickets,
    name: ['Sunset sail', '日落帆船', 'Segeln bei Sonnenuntergang', 'サンセットセーリング', '선셋 세일링'],
    price: 280,
  },
  forest: {
    kind: relaxing,
    name: ['Hot spring evening', '温泉之夜', 'Abend in der heißen Quelle', '温泉の夕べ', '온천의 밤'],
    price: 198,
  },
  mountain: {
    kind: tickets,
    name: ['Cable car to the summit', '登顶缆车', 'Seilbahn zum Gipfel', '山頂ロープウェイ', '정상 케이블카'],
    price: 160,
  },
  desert: {
    kind: tickets,
    name: [
      'Dune ride and stargazing',
      '沙丘越野与观星',
      'Dünenfahrt und Sternenhimmel',
      '砂丘ドライブと星空観賞',
      '사막 투어와 별 관측',
    ],
    price: 320,
  },
}
const cooking: Extra = {
  kind: meal,
  name: [
    'Cooking class with dinner',
    '烹饪课与晚餐',
    'Kochkurs mit Abendessen',
    '料理教室とディナー',
    '쿠킹 클래스와 저녁 식사',
  ],
  price: 168,
}
/**
 * The landscape's own outing comes first and cooking second; `townsOf` turns these positions into
 * the last digit of the ids, 0 and 1.
 */
export const outingsOn = (land: Land) => [outings[land], cooking]
