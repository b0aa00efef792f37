/*
 * Derives the slopes, snow, lifts and facilities shown for a resort from its identifier, so none
 * of them is stored. Each group of values has a generator with its own seed text, which keeps a
 * resort's figures equal from call to call and lets one group change without shifting another.
 * slopeInfo and facilitiesOf both start from figuresOf, so they agree on slopes and lifts. Within
 * a group the order of the draws matters.
 */
import type { ResortDetail, SlopeInfo } from '@/ski/resort'
import { today } from '@/service/days'
import { markAddress, serviceIcon } from '../marks'
import { seededRandom } from '../random.mjs'
import { pictureAddress } from '../pictures/address'
import type { Say, Words } from '../words'
import type { Resort } from './resorts'
import { isInSeason } from './season'

/** Figures of a resort, generated from its identifier. */
export const figuresOf = ({ id }: Resort) => {
  // A draw added between the others would shift the figures of all resorts from that point on;
  // added after the last one, it leaves them as they are.
  const { whole } = seededRandom(`slopes ${id}`)
  // The positions match liftKinds: gondolas, chairlifts, carpets.
  const lifts = [whole(0, 4), whole(2, 11), whole(1, 4)]
  // Drawn before the object is built because the kilometres follow from it: 40 slopes give 54 km.
  const slopes = whole(8, 62)
  return {
    slopes,
    kilometres: Math.round(slopes * 1.35),
    longest: whole(12, 68) / 10,
    drop: whole(21, 118) * 10,
    slope: whole(11, 20),
    steepest: whole(26, 41),
    depth: whole(45, 240),
    lifts,
    liftCount: lifts.reduce((sum, count) => sum + count, 0),
  }
}

const percent = (share: number) => `${share}%`

export const slopeInfo = (resort: Resort): SlopeInfo => {
  const { slopes, kilometres, drop, slope, steepest, depth } = figuresOf(resort)
  const { whole } = seededRandom(`shares ${resort.id}`)
  // The remaining shares are what is left of 100, so each group adds up exactly. With 30 easy and
  // 35 middle, 35 are advanced. Even at the upper limits, 48 and 42, 10 percent remain; wider
  // ranges could make the rest negative.
  const [easy, middle, powder, moguls] = [whole(20, 48), whole(28, 42), whole(8, 30), whole(4, 14)]
  // Snow is reported for today, not for a booked day. Out of season both snow fields are empty
  // strings.
  const hasSnow = isInSeason(resort, today())
  // Resorts whose id is a multiple of 7, such as 14, have an empty list of run images.
  return {
    primary_ramp: percent(easy),
    intermediate_ramp: percent(middle),
    advanced_ramp: percent(100 - easy - middle),
    uncompressed_snow: percent(powder),
    pressure_snow: percent(100 - powder - moguls),
    cat_jumping_ski: percent(moguls),
    number_of_slopes: String(slopes),
    ski_length: `${kilometres} km`,
    height_drop: `${drop} m`,
    wave: `${slope}°`,
    maximum_slope: `${steepest}°`,
    snow_quality: hasSnow ? String(1 + (resort.id % 2)) : '',
    snow_thickness: hasSnow ? `${depth} cm` : '',
    runs_image_list: resort.id % 7 ? [pictureAddress(`pistes-${resort.id}`)] : [],
  }
}

/**
 * The first entry has a special role: facilitiesOf shows it for every resort and draws lots for
 * the others. Reordering the list changes which one that is.
 */
const facilities: [name: Words, info: Words][] = [
  [
    ['Ski school', '滑雪学校', 'Skischule', 'スキースクール', '스키 학교'],
    [
      'From four years of age, in three languages',
      '四岁起，提供三种语言教学',
      'Ab vier Jahren, in drei Sprachen',
      '4歳から、3か国語に対応',
      '4세부터, 3개 언어로 진행',
    ],
  ],
  [
    ['Rental', '雪具租赁', 'Verleih', 'レンタル', '장비 대여'],
    [
      'Skis, snowboards and clothes in all sizes',
      '各种尺码的双板、单板和雪服',
      'Ski, Snowboards und Kleidung in allen Größen',
      'スキー・ボード・ウェアを全サイズ用意',
      '스키, 보드, 의류 전 사이즈',
    ],
  ],
  [
    ['Night skiing', '夜场滑雪', 'Nachtskilauf', 'ナイター', '야간 스키'],
    [
      'Friday and Saturday until 20:30',
      '周五、周六开放至 20:30',
      'Freitag und Samstag bis 20:30 Uhr',
      '金・土曜は20:30まで',
      '금·토요일 20:30까지',
    ],
  ],
  [
    ['Restaurants', '餐厅', 'Restaurants', 'レストラン', '식당'],
    [
      'Two huts on the mountain and a canteen at the valley station',
      '山上两间木屋餐厅，山下一间自助餐厅',
      'Zwei Hütten am Berg und eine Kantine an der Talstation',
      '山の上に2軒、ふもとに1軒',
      '산 위 2곳, 아래 1곳',
    ],
  ],
  [
    ['Snow park', '单板公园', 'Snowpark', 'スノーパーク', '스노 파크'],
    [
      'Rails and jumps for three levels',
      '三个难度的道具与跳台',
      'Rails und Schanzen in drei Stufen',
      '3段階のレールとジャンプ',
      '3단계 레일과 점프대',
    ],
  ],
]

/**
 * Must keep the order of the lifts array in figuresOf, since the two are matched by index.
 */
const liftKinds: [icon: string, name: Words][] = [
  ['lift-gondola', ['Gondola, eight seats', '八人缆车', 'Gondel, acht Plätze', 'ゴンドラ（8人乗り）', '곤돌라(8인승)']],
  [
    'lift-chair',
    [
      'Chairlift, four heated seats',
      '四人加热吊椅',
      'Sessellift, vier beheizte Plätze',
      'リフト（4人乗り・ヒーター付き）',
      '체어리프트(4인승, 열선)',
    ],
  ],
  [
    'lift-carpet',
    ['Carpet for beginners', '初学者魔毯', 'Förderband für Anfänger', '初心者用ムービングベルト', '초보자용 무빙 벨트'],
  ],
]
const makers = ['Alpenseil', 'Nordlift', 'Hochbahn & Söhne']

type Facilities = Pick<ResortDetail, 'skiing_facility' | 'cableway_info' | 'checkbox_cable_car' | 'checkbox_service'>

export const facilitiesOf = (resort: Resort, say: Say): Facilities => {
  const { lifts, liftCount } = figuresOf(resort)
  // The object below is evaluated from top to bottom, so the chances for the facilities are drawn
  // before the length of the cableways. The first facility skips its draw.
  const { whole, chance } = seededRandom(`facilities ${resort.id}`)
  // Capacity and length grow with the number of lifts: 10 lifts carry 12000/h, and a draw of 9
  // makes them 9 km long. Kinds of which the resort has none are dropped by the empty array in
  // flatMap.
  return {
    skiing_facility: facilities
      .filter((_, index) => !index || chance(0.75))
      .map(([name, info]) => ({ facility_name: say(name), facility_info: say(info) })),
    cableway_info: {
      cable_car_brand: makers[resort.id % makers.length],
      cable_car_capacity: `${liftCount * 1200}/h`,
      total_length_of_cableway: `${(liftCount * whole(7, 14)) / 10} km`,
    },
    checkbox_cable_car: liftKinds.flatMap(([icon, name], index) =>
      lifts[index] ? { icon: serviceIcon(icon), count: lifts[index], dict_comment: say(name) } : [],
    ),
    checkbox_service: [{ child: ['VISA', 'ALIPAY', 'WECHAT', 'CASH'].map(name => ({ icon: markAddress(name) })) }],
  }
}
