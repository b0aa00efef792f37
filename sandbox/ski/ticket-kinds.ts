/*
 * Holds the fixed data on ski tickets: what a ticket can include, the kinds on sale and how to
 * redeem them. `tickets.ts` combines a kind with a resort and a day to get a price and an
 * identifier. The plan number is the resort's ID times 10 plus the kind's position, so there is
 * only room for ten kinds, and moving one changes what existing identifiers mean.
 */
import type { CancelType } from '@/golf/course'
import type { Words } from '../words'

/**
 * `satisfies` checks the texts but keeps the exact keys, which `services` below relies on. With a
 * `Record<string, Words>` annotation, any string would pass there.
 */
export const inTicket = {
  'lift-gondola': ['All lifts', '全部缆车', 'Alle Lifte', '全リフト', '모든 리프트'],
  ski: [
    'Skis, boots, poles and helmet',
    '滑雪板、雪鞋、雪杖与头盔',
    'Ski, Schuhe, Stöcke und Helm',
    'スキー・ブーツ・ストック・ヘルメット',
    '스키, 부츠, 폴, 헬멧',
  ],
  locker: ['Locker', '储物柜', 'Schließfach', 'ロッカー', '보관함'],
  people: [
    'Two hours with a ski teacher',
    '两小时教练课程',
    'Zwei Stunden mit Skilehrer',
    'インストラクターのレッスン2時間',
    '강습 2시간',
  ],
  meal: ['Lunch at the mountain hut', '山上午餐', 'Mittagessen in der Hütte', '山小屋での昼食', '산장 점심'],
} satisfies Record<string, Words>

/**
 * With `every` 2 and `priceFactor` 0.9, a ticket is sold at resorts with an even ID. A plain price
 * of 250 becomes 225 and is rounded to 230, before any surcharge for weekends or busy days.
 */
export interface TicketKind {
  name: Words
  hours: string
  services: (keyof typeof inTicket)[]
  cancel: CancelType
  /** Relative to the price of a day ticket. */
  priceFactor: number
  /** Sold at every n-th resort. */
  every: number
}

/** Their positions are part of the ticket identifiers. */
export const ticketKinds: TicketKind[] = [
  {
    name: ['Day ticket', '全天票', 'Tageskarte', '1日券', '종일권'],
    hours: '08:30–16:30',
    services: ['lift-gondola', 'locker'],
    cancel: 'CONDITION_CANCEL',
    priceFactor: 1,
    every: 1,
  },
  {
    name: ['Day ticket with skis', '全天票含雪具', 'Tageskarte mit Leihski', 'レンタル付き1日券', '장비 포함 종일권'],
    hours: '08:30–16:30',
    services: ['lift-gondola', 'ski', 'locker'],
    cancel: 'FREE_CANCEL',
    priceFactor: 1.4,
    every: 1,
  },
  {
    name: [
      'Four hours with skis',
      '4小时票含雪具',
      'Vier Stunden mit Leihski',
      'レンタル付き4時間券',
      '장비 포함 4시간권',
    ],
    hours: '12:30–16:30',
    services: ['lift-gondola', 'ski'],
    cancel: 'REFUSE_CANCEL',
    priceFactor: 0.9,
    every: 2,
  },
  {
    name: [
      'First day on skis, with lesson and lunch',
      '初学者一日体验（含教练与午餐）',
      'Der erste Tag auf Ski, mit Kurs und Mittagessen',
      'はじめてのスキー（レッスン・昼食付き）',
      '첫 스키 체험(강습·점심 포함)',
    ],
    hours: '09:30–15:00',
    services: ['lift-gondola', 'ski', 'people', 'meal'],
    cancel: 'CONDITION_CANCEL',
    priceFactor: 2.1,
    every: 3,
  },
]

export const howToUse: Words = [
  '<p>Show the booking number at the ticket office, and you get your lift pass there. Children under six ride free with an adult.</p>',
  '<p>凭订单编号到雪场票务中心换取雪票。六岁以下儿童由成人陪同可免费乘坐缆车。</p>',
  '<p>Zeigen Sie die Buchungsnummer an der Kasse, dort erhalten Sie Ihren Skipass. Kinder unter sechs fahren in Begleitung kostenlos.</p>',
  '<p>チケット売り場で予約番号をご提示のうえ、リフト券をお受け取りください。6歳未満は大人同伴で無料です。</p>',
  '<p>매표소에서 예약 번호를 보여 주시고 리프트권을 받으세요. 6세 미만은 어른과 함께 무료입니다.</p>',
]
