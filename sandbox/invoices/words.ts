/*
 * Holds the texts of the invoice answers, each list in the order of the languages, and the
 * companies that the search for taxpayer IDs goes through. Some lists stop after three languages,
 * others after five.
 */
import type { Vertical } from '../booking/order'
import type { Words } from '../words'

/**
 * The keys are the values of `kind` in a request.
 */
export const kinds: Record<2 | 3, Words> = {
  2: ['Electronic invoice', '电子发票', 'E-Rechnung', '電子領収書', '전자 영수증'],
  3: ['Receipt', '收据', 'Quittung', '領収書', '영수증'],
}
/**
 * `satisfies` checks the texts but keeps the exact keys, so a misspelt state fails to compile.
 */
export const states = {
  waiting: ['In preparation', '开具中', 'In Arbeit', '発行手続き中', '발급 중'],
  issued: ['Issued', '已开具', 'Ausgestellt', '発行済み', '발급됨'],
} satisfies Record<string, Words>

/**
 * Requests store the position, and the app sends it plus one: 'Sports services' is 1 here and '2'
 * in a request. Reordering changes the text of requests already made.
 */
export const contents: Words[] = [
  ['Travel services', '旅游服务', 'Reiseleistungen', '旅行サービス', '여행 서비스'],
  ['Sports services', '体育服务', 'Sportleistungen', 'スポーツサービス', '스포츠 서비스'],
  ['Conference services', '会议服务', 'Tagungsleistungen', '会議サービス', '회의 서비스'],
]

/**
 * The record type demands an entry for every vertical, so a new one can't be forgotten here.
 */
export const verticals: Record<Vertical, Words> = {
  account: ['Membership', '会员服务', 'Mitgliedschaft', 'メンバーシップ', '멤버십'],
  golf: ['Tee time', '订场', 'Startzeit', 'ゴルフ予約', '골프 예약'],
  hotel: ['Hotel', '酒店', 'Hotel', 'ホテル', '호텔'],
  car: ['Car with driver', '用车', 'Wagen mit Fahrer', '専用車', '기사 포함 차량'],
  trip: ['Tour', '旅游', 'Reise', 'ツアー', '투어'],
  golfAndHotel: ['Golf and hotel', '高尔夫酒店套餐', 'Golf und Hotel', 'ゴルフ＆ホテル', '골프·호텔'],
  combo: ['Special offer', '限时特惠', 'Sonderangebot', '期間限定プラン', '특가 상품'],
  ski: ['Skiing', '滑雪', 'Ski', 'スキー', '스키'],
  club: ['Club membership', '会籍', 'Clubmitgliedschaft', '会員権', '회원권'],
  mall: ['Mall', '商城', 'Shop', 'モール', '쇼핑몰'],
  rental: ['Rental car', '租车', 'Mietwagen', 'レンタカー', '렌터카'],
}

/**
 * The keys are the values that `refuse` accepts in `INVOICE_ADD`.
 */
export const reasons = {
  noPaper: ['There is no such request.', '没有该申请。', 'Diesen Antrag gibt es nicht.'],
  noOrders: [
    'An invoice for one of these bookings has been requested already.',
    '所选订单中有订单已申请开票。',
    'Für eine dieser Buchungen wurde schon eine Rechnung beantragt.',
  ],
  sum: ['This amount cannot be invoiced.', '该金额不可开票。', 'Über diesen Betrag ist keine Rechnung möglich.'],
  email: ['Please check the email address.', '请核对邮箱地址。', 'Bitte prüfen Sie die E-Mail-Adresse.'],
  content: ['Please choose the invoice content.', '请选择开票内容。', 'Bitte wählen Sie den Rechnungsinhalt.'],
  title: [
    'Please check the name and the taxpayer ID.',
    '请核对抬头和纳税人识别号。',
    'Bitte prüfen Sie Name und Steuernummer.',
  ],
} satisfies Record<string, Words>

/**
 * The search ignores case and matches any part of `nsrmc`: 'harbour' finds the first two, a blank
 * keyword finds all.
 */
export const companies = [
  { nsrmc: 'Harbour Light Trading Ltd.', nsrsbh: '91440300MA5HARB017' },
  { nsrmc: 'Harbour View Consulting Ltd.', nsrsbh: '91440300MA5VIEW027' },
  { nsrmc: '深圳市海灯贸易有限公司', nsrsbh: '91440300MA5F3LQ12X' },
  { nsrmc: '深圳市海风咨询有限公司', nsrsbh: '91440300MA5G7TK45M' },
  { nsrmc: '三亚月湾旅游有限公司', nsrsbh: '91460200MA5T8RW37B' },
]
