import type { CancelType } from '@/golf/course'
import type { Words } from '../words'
import type { Service } from './services'

/** In advance, partly in advance, at the course, at the course with a deposit, or at the course with a booking fee. */
export type Pay = 'ahead' | 'partly' | 'atCourse' | 'deposit' | 'fee'

/** A plan that is sold every day. */
export interface Offer {
  name: Words
  from: string
  /** Undefined for a single start time. */
  to?: string
  /** The price, as a share of the day's regular price. */
  share: number
  pay: Pay
  cancel: CancelType
  services: Service[]
  /** The system that provides the tee times. */
  platform?: 'TEESHEET' | 'GOLFAUCTION' | 'DEEMPLES'
  /** The original price of a special offer, also as a share. */
  before?: number
}

export const offers: Offer[] = [
  {
    name: ['18 holes in the morning', '上午 18 洞', '18 Löcher am Vormittag', '午前18ホール', '오전 18홀'],
    from: '07:00',
    to: '11:30',
    share: 1,
    pay: 'ahead',
    cancel: 'FREE_CANCEL',
    services: ['flag', 'caddie', 'cart', 'locker'],
  },
  {
    name: ['18 holes in the afternoon', '下午 18 洞', '18 Löcher am Nachmittag', '午後18ホール', '오후 18홀'],
    from: '12:00',
    to: '14:30',
    share: 0.88,
    pay: 'atCourse',
    cancel: 'FREE_CANCEL',
    services: ['flag', 'caddie', 'cart'],
  },
  {
    name: ['Early bird', '晨曦特惠', 'Frühaufsteher', '早朝プレー', '얼리버드'],
    from: '06:24',
    share: 0.72,
    before: 0.95,
    pay: 'ahead',
    cancel: 'REFUSE_CANCEL',
    services: ['flag', 'cart'],
  },
  {
    name: ['Round with lunch', '午餐套餐', 'Runde mit Mittagessen', '昼食付きラウンド', '점심 포함 라운드'],
    from: '09:30',
    to: '12:30',
    share: 1.16,
    pay: 'deposit',
    cancel: 'CONDITION_CANCEL',
    services: ['flag', 'caddie', 'cart', 'locker', 'meal'],
  },
  {
    name: ['Twilight nine', '黄昏 9 洞', 'Neun Löcher in der Abendsonne', '薄暮9ホール', '트와일라잇 9홀'],
    from: '16:00',
    to: '17:30',
    share: 0.5,
    pay: 'fee',
    cancel: 'CONDITION_CANCEL',
    services: ['flag', 'cart'],
    platform: 'TEESHEET',
  },
  {
    name: ['Instant tee time', '即时开球', 'Sofort bestätigte Startzeit', '即時確定スタート', '즉시 확정 티타임'],
    from: '08:00',
    to: '13:00',
    share: 1.05,
    pay: 'ahead',
    cancel: 'CONDITION_CANCEL',
    services: ['flag', 'cart', 'golf'],
    platform: 'DEEMPLES',
  },
  {
    name: ['Last free tee time', '尾单开球', 'Letzte freie Startzeit', '直前割引スタート', '마지막 티타임'],
    from: '13:36',
    share: 0.6,
    before: 0.88,
    pay: 'ahead',
    cancel: 'REFUSE_CANCEL',
    services: ['flag'],
    platform: 'GOLFAUCTION',
  },
  {
    name: [
      'Two rounds in one day, with lunch and transfer',
      '一日两场（含午餐与接送）',
      'Zwei Runden an einem Tag mit Mittagessen und Transfer',
      '1日2ラウンド（昼食・送迎付き）',
      '하루 2라운드(점심·픽업 포함)',
    ],
    from: '06:30',
    to: '08:30',
    share: 1.7,
    pay: 'partly',
    cancel: 'CONDITION_CANCEL',
    services: ['flag', 'caddie', 'cart', 'locker', 'meal', 'car'],
  },
  {
    name: ['Nine holes before work', '早间 9 洞', 'Neun Löcher vor der Arbeit', '出勤前9ホール', '출근 전 9홀'],
    from: '06:00',
    to: '07:00',
    share: 0.55,
    pay: 'atCourse',
    cancel: 'FREE_CANCEL',
    services: ['flag'],
  },
  {
    name: ['Under floodlights', '灯光夜场', 'Unter Flutlicht', 'ナイター', '야간 라운드'],
    from: '18:00',
    to: '20:30',
    share: 0.9,
    pay: 'ahead',
    cancel: 'FREE_CANCEL',
    services: ['flag', 'caddie', 'cart', 'golf'],
  },
]
