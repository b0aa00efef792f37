/*
 * Defines the travel themes, each a filter over holidays with a picture and texts, and finds them
 * by ID. Themes advertised on the home tab take their picture and texts from the banner with the
 * same ID, and just their filter is written here. The others are complete definitions in three
 * groups. All groups end up in one map when the module loads, so IDs must be unique across them.
 */
import { banners } from '../home/banners'
import type { PictureName } from '../pictures/address'
import type { Words } from '../words'
import type { Holiday } from './catalogue'

export interface Theme {
  id: number
  picture: PictureName
  /**
   * Decides whether a holiday belongs to the theme. The holidays are not stored, so lists, counts
   * and header pictures all follow from this function.
   */
  has: (holiday: Holiday) => boolean
  name: Words
  subtitle?: Words
}

type Has = Theme['has']
const theme = (id: number, picture: PictureName, has: Has, name: Words, subtitle?: Words): Theme => ({
  id,
  picture,
  has,
  name,
  subtitle,
})

/**
 * The first town of the holiday's place stands for the whole place, which therefore needs at least
 * one town.
 */
const landIs =
  (land: string): Has =>
  ({ place: { towns } }) =>
    towns[0]!.land === land
const isInCountry =
  (...codes: string[]): Has =>
  ({ place: { country } }) =>
    codes.includes(country.code)
/**
 * Joins two filters into one; the second runs only if the first accepts the holiday.
 */
const both =
  (one: Has, other: Has): Has =>
  holiday =>
    one(holiday) && other(holiday)

/** Themes with a banner on the home tab, by the banner's ID. */
const advertised: Record<number, Has> = {
  // Needs at least one night and one course, so day trips and holidays without golf are left out.
  5: ({ nights, courses }) => nights > 0 && courses.length > 0,
  8: ({ price, courses }) => price < 3000 && courses.length === 1,
  13: ({ nights, kind }) => kind === 'BALL_AND_HOTEL' && nights < 4,
}
/**
 * Object.entries turns the numeric keys into strings, hence the conversions back to numbers. Each
 * key needs a banner with that banner_id: without one, reading its picture throws while the module
 * loads.
 */
const fromHome = Object.entries(advertised).map(([id, has]) => {
  const { picture, title, text } = banners.find(({ info }) => info?.banner_id === Number(id))!
  return theme(Number(id), picture, has, title, text)
})

/**
 * The tests expect more than five holidays for each theme in this group and the next two, so check
 * the catalogue before narrowing a filter.
 */
export const leading = [
  theme(
    101,
    'golf-sea-41',
    ({ seasons }) => seasons[0]! > 1,
    ['Leave winter behind', '把冬天留在身后', 'Dem Winter entkommen', '冬を抜け出そう', '겨울을 뒤로하고'],
    [
      'Warm greens from November to March',
      '十一月到三月的温暖果岭',
      'Warme Grüns von November bis März',
      '11月から3月まで暖かいグリーン',
      '11월부터 3월까지 따뜻한 그린',
    ],
  ),
  theme(
    102,
    'golf-sea-21',
    both(landIs('sea'), isInCountry('GB', 'IE', 'PT', 'ES', 'FR')),
    ['Atlantic golf', '大西洋球旅', 'Golf am Atlantik', '大西洋のゴルフ', '대서양 골프'],
    [
      'From Scottish links to the Algarve',
      '从苏格兰林克斯到阿尔加维',
      'Von schottischen Links bis zur Algarve',
      'スコットランドからアルガルヴェまで',
      '스코틀랜드에서 알가르브까지',
    ],
  ),
  theme(
    103,
    'golf-mountain-15',
    isInCountry('JP'),
    ['Japan, slowly', '慢游日本', 'Japan in Ruhe', 'のんびり日本', '느긋한 일본'],
    [
      'Hot springs after eighteen holes',
      '打完十八洞，去泡温泉',
      'Heiße Quellen nach achtzehn Löchern',
      '18ホールのあとは温泉へ',
      '18홀 뒤의 온천',
    ],
  ),
]

/**
 * These themes have no subtitle, and the page header sends an empty string for it. Weekends take
 * one or two nights and long stays five or more, so holidays of three or four nights are in
 * neither.
 */
export const short = [
  theme(104, 'golf-sea-52', landIs('sea'), ['Seaside', '海岛', 'Am Meer', '海辺', '바닷가']),
  theme(105, 'golf-mountain-22', landIs('mountain'), ['Mountains', '山野', 'Berge', '山', '산']),
  theme(106, 'town-31', ({ nights }) => nights > 0 && nights < 3, ['Weekends', '周末', 'Wochenenden', '週末', '주말']),
  theme(107, 'hotel-33', ({ nights }) => nights > 4, ['Long stays', '长住', 'Lange Reisen', '長旅', '긴 여행']),
  theme(108, 'golf-desert-14', landIs('desert'), ['Desert', '沙漠', 'Wüste', '砂漠', '사막']),
  theme(109, 'food-21', ({ kind }) => kind === 'TRAVEL', [
    'No clubs',
    '不打球',
    'Ohne Schläger',
    'ゴルフなし',
    '골프 없이',
  ]),
]

/**
 * Mostly chosen by country. Theme 112 also asks for mountains, so a Japanese holiday by the sea
 * belongs to 103 but not to 112.
 */
export const discoveries = [
  theme(
    110,
    'town-62',
    isInCountry('TH', 'VN', 'MY', 'ID', 'PH'),
    ['Southeast Asia', '东南亚', 'Südostasien', '東南アジア', '동남아시아'],
    [
      'Early rounds, long lunches',
      '早场球，慢午餐',
      'Frühe Runden, lange Mittagessen',
      '早朝ゴルフと長い昼食',
      '이른 라운드, 긴 점심',
    ],
  ),
  theme(
    111,
    'golf-forest-44',
    isInCountry('CN'),
    ['Across China', '走遍中国', 'Quer durch China', '中国をめぐる', '중국 일주'],
    [
      'From Hainan to Harbin',
      '从海南到东北',
      'Von Hainan bis in den Norden',
      '海南から東北まで',
      '하이난에서 동북까지',
    ],
  ),
  theme(
    112,
    'ski-8',
    both(landIs('mountain'), isInCountry('JP', 'NZ', 'CA', 'CN', 'FR', 'IT', 'DE')),
    ['Snow and greens', '雪场与果岭', 'Schnee und Grüns', '雪とグリーン', '눈과 그린'],
    [
      'Skis in winter, clubs in summer',
      '冬滑雪，夏打球',
      'Im Winter Ski, im Sommer Golf',
      '冬はスキー、夏はゴルフ',
      '겨울엔 스키, 여름엔 골프',
    ],
  ),
  theme(
    113,
    'golf-desert-29',
    isInCountry('US', 'AU', 'ZA', 'AE', 'MA', 'MU'),
    ['Once in a lifetime', '一生一次', 'Einmal im Leben', '一生に一度', '일생에 한 번'],
    [
      'Far away, and worth it',
      '路途虽远，不虚此行',
      'Weit weg und jede Stunde wert',
      '遠くても行く価値がある',
      '멀어도 가볼 만한 곳',
    ],
  ),
]

/**
 * If two themes had the same ID, the later one would silently replace the earlier.
 */
const byId = new Map([...fromHome, ...leading, ...short, ...discoveries].map(found => [found.id, found]))
/**
 * Accepts the ID as a number or as text from a request. An unknown ID gives undefined, which
 * callers must handle.
 */
export const themeOf = (id: number | string) => byId.get(Number(id))
