/*
 * Holds the four kinds of membership as fixed data, with texts in English, Chinese, German,
 * Japanese and Korean, in that order. Memberships are generated from this list: the factor scales
 * a plan's price, and minQuantity sets both the smallest order and the range of the stock.
 */
import type { Words } from '../words'

/** The kind of member that a membership is for. */
export interface Kind {
  /**
   * planOf singles out kind 4 by this id, as the one kind whose plans may be paid at the club.
   */
  id: number
  name: Words
  icon: string
  slogan: Words
  tags: Words[]
  holder: Words
  guests: Words
  /**
   * The stock is drawn between 2 and 12 times this number, so the corporate minimum of 3 gives a
   * range from 6 to 36 unless the plan is sold out.
   */
  minQuantity: number
  /** The price relative to an individual membership. */
  factor: number
}

/**
 * The order counts, not just the ids: memberships picks kinds by position, so moving an entry
 * gives clubs other kinds and prices. The club at place 5 gets positions 5 % 4 = 1 and (5 + 1 + 2)
 * % 4 = 0, Family and Individual. The two positions are 1 to 3 apart, so they differ for each
 * club.
 */
export const kinds: Kind[] = [
  {
    id: 1,
    name: ['Individual', '个人', 'Einzelmitglied', '個人', '개인'],
    icon: 'member',
    slogan: [
      'Your own locker, your own tee time, every day of the week',
      '专属衣柜与开球时间，全周可用',
      'Eigener Spind und eigene Startzeit, an jedem Tag der Woche',
      '専用ロッカーと予約枠、毎日ご利用いただけます',
      '전용 로커와 티타임, 매일 이용',
    ],
    tags: [
      ['One holder', '一人持卡', 'Ein Inhaber', '本人1名', '1인 소유'],
      ['Can be passed on', '可转让', 'Übertragbar', '譲渡可', '양도 가능'],
    ],
    holder: ['One person', '一人', 'Eine Person', '1名', '1명'],
    guests: ['Three a round', '每场 3 位', 'Drei je Runde', '1ラウンド3名', '라운드당 3명'],
    minQuantity: 1,
    factor: 1,
  },
  {
    id: 2,
    name: ['Family', '家庭', 'Familie', 'ファミリー', '가족'],
    icon: 'family',
    slogan: [
      'Two adults, and children play for free',
      '两位成人持卡，子女免费打球',
      'Zwei Erwachsene, und Kinder spielen frei',
      '大人2名、お子様は無料',
      '성인 2명, 자녀 무료',
    ],
    tags: [
      ['Two adults', '两位成人', 'Zwei Erwachsene', '大人2名', '성인 2명'],
      ['Children free', '子女免费', 'Kinder frei', 'お子様無料', '자녀 무료'],
    ],
    holder: ['Two adults', '两位成人', 'Zwei Erwachsene', '大人2名', '성인 2명'],
    guests: ['Two a round', '每场 2 位', 'Zwei je Runde', '1ラウンド2名', '라운드당 2명'],
    minQuantity: 1,
    factor: 1.6,
  },
  {
    id: 3,
    name: ['Corporate', '公司', 'Firma', '法人', '법인'],
    icon: 'briefcase',
    slogan: [
      'Named players who change with your team',
      '记名球员，可随团队更换',
      'Namentliche Spieler, die mit dem Team wechseln',
      '記名式、チームに合わせて変更できます',
      '팀에 맞춰 바꿀 수 있는 지명 회원',
    ],
    tags: [['Named players', '记名球员', 'Namentliche Spieler', '記名式', '지명 회원']],
    holder: ['Named players', '记名球员', 'Namentliche Spieler', '記名プレーヤー', '지명 회원'],
    guests: ['One a player', '每人 1 位', 'Einer je Spieler', '1名につき1名', '회원당 1명'],
    minQuantity: 3,
    factor: 0.55,
  },
  {
    id: 4,
    name: ['Weekday', '平日', 'Wochentage', '平日', '주중'],
    icon: 'calendar',
    slogan: [
      'Quiet fairways from Monday to Friday',
      '周一至周五，静享球道',
      'Ruhige Fairways von Montag bis Freitag',
      '月曜から金曜まで、静かなフェアウェイを',
      '월요일부터 금요일까지 한적한 페어웨이',
    ],
    tags: [['Monday to Friday', '周一至周五', 'Montag bis Freitag', '月〜金', '월~금']],
    holder: ['One person', '一人', 'Eine Person', '1名', '1명'],
    guests: ['Three a round', '每场 3 位', 'Drei je Runde', '1ラウンド3名', '라운드당 3명'],
    minQuantity: 1,
    factor: 0.4,
  },
]
