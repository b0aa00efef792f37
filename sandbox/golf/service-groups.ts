/*
 * Builds the four groups of services on a course's page: ways to pay, facilities, extras with a
 * price, and languages. What a course offers is drawn from a random generator seeded with its id,
 * so it stays the same between requests. The customer only affects the language of the texts and
 * the currency of the prices.
 */
import type { ServiceGroup } from '@/golf/course'
import type { Customer } from '../customer'
import { markAddress, serviceIcon } from '../marks'
import { convert } from '../money'
import { seededRandom } from '../random.mjs'
import type { Words } from '../words'
import type { Course } from './courses'

const titles = {
  pay: ['Ways to pay', '支付方式', 'Zahlungsarten', '支払い方法', '결제 수단'],
  facilities: ['Facilities', '球场设施', 'Ausstattung', '施設', '시설'],
  priced: ['Services at extra cost', '付费服务', 'Leistungen gegen Aufpreis', '有料サービス', '유료 서비스'],
  languages: ['Languages spoken', '服务语言', 'Gesprochene Sprachen', '対応言語', '사용 언어'],
} satisfies Record<string, Words>

/**
 * A course gets the first few of these, so the order decides which are common: those at the top
 * appear at every course that has the group, the last ones least often.
 */
const facilities: [icon: string, name: Words][] = [
  ['golf', ['Driving range', '练习场', 'Driving Range', '打球練習場', '드라이빙 레인지']],
  ['flag', ['Putting green', '推杆果岭', 'Putting-Grün', 'パッティンググリーン', '퍼팅 그린']],
  [
    'locker',
    [
      'Changing rooms with sauna',
      '更衣室与桑拿',
      'Umkleideräume mit Sauna',
      'ロッカールーム・サウナ',
      '탈의실과 사우나',
    ],
  ],
  ['meal', ['Restaurant', '餐厅', 'Restaurant', 'レストラン', '레스토랑']],
  ['mall', ['Golf shop', '高尔夫专卖店', 'Golfgeschäft', 'ゴルフショップ', '골프 숍']],
  [
    'car',
    [
      'Car park with charging points',
      '停车场（含充电桩）',
      'Parkplatz mit Ladestationen',
      '駐車場（充電設備あり）',
      '주차장(충전기 있음)',
    ],
  ],
]

/**
 * Prices are in CNY; serviceGroups converts them to the customer's currency and rounds them to
 * whole units.
 */
const priced: [name: Words, price: number][] = [
  [['Set of clubs', '租借球杆', 'Leihschläger', 'レンタルクラブ', '클럽 대여'], 260],
  [['Golf shoes', '租借球鞋', 'Golfschuhe', 'レンタルシューズ', '골프화 대여'], 60],
  [
    [
      'Lesson with a professional, 60 minutes',
      '职业教练课程（60 分钟）',
      'Unterricht beim Golflehrer, 60 Minuten',
      'プロによるレッスン（60分）',
      '프로 레슨(60분)',
    ],
    480,
  ],
]

/** The languages of the staff besides English and Chinese, by country. */
export const spokenIn: Record<string, string[]> = {
  JP: ['JA'],
  KR: ['KO'],
  TH: ['TH'],
  VN: ['VI'],
  ES: ['ES'],
  PT: ['PT'],
  FR: ['FR'],
  DE: ['DE'],
  IT: ['IT', 'DE'],
}

export const serviceGroups = ({ id, country }: Course, { say, currency }: Customer): ServiceGroup[] => {
  // Draws follow one another from the same seed. Another draw placed before these would change the
  // facilities of existing courses.
  const { chance, whole } = seededRandom(`services ${id}`)
  // About one course in twenty has no services at all, which lets the app's empty case be seen.
  if (chance(0.05)) return []
  // The name serves both to find the icon and as its label, so marks such as CARD or EN are not
  // translated. A course in Italy shows IT, DE, EN and ZH; a country without an entry in spokenIn
  // shows just EN and ZH.
  const marks = (names: string[]) => names.map(name => ({ icon_url: markAddress(name), icon_name: name }))
  return [
    {
      addition_type: 1,
      item_name: say(titles.pay),
      golf_service: marks(['CARD', 'CASH', ...(country.code === 'CN' ? ['QR'] : [])]),
    },
    {
      addition_type: 2,
      item_name: say(titles.facilities),
      golf_service: facilities
        .slice(0, whole(2, 6))
        .map(([icon, name]) => ({ icon_url: serviceIcon(icon), icon_name: say(name) })),
    },
    {
      addition_type: 3,
      item_name: say(titles.priced),
      golf_service: priced.map(([name, price]) => ({
        icon_url: '',
        icon_name: say(name),
        currency_code: currency,
        price: Math.round(convert(price, 'CNY', currency)),
      })),
    },
    {
      addition_type: 4,
      item_name: say(titles.languages),
      golf_service: marks([...(spokenIn[country.code] ?? []), 'EN', 'ZH']),
    },
  ]
}
