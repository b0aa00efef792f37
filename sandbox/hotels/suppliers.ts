/*
 * Defines who sells a hotel's rooms and under which plans. `suppliersOf` puts the hotel itself
 * first and adds other suppliers by a draw seeded with the hotel's ID. Offers are then built from
 * a room, a supplier and a plan: their price factors are multiplied, and their IDs are joined into
 * the offer's ID.
 */
import type { CancelType } from '@/golf/course'
import { seededRandom } from '../random.mjs'
import type { Words } from '../words'
import type { Hotel } from './hotels'
import { breakfast, breakfastIncluded } from './meals'

/** The suppliers of a hotel's rooms, which differ in prices and behaviour. */

export interface Supplier {
  /**
   * Part of the offer's ID: room 123 from supplier 12 with plan 2 is '123-12-2'.
   */
  id: number
  /** Response time in milliseconds. */
  responseTime: number
  /** Relative to the hotel's own prices. */
  priceFactor: number
  /** The booking form can change the number of rooms. */
  changesRooms: boolean
  /** Has no rooms, or never responds. */
  fault?: 'empty' | 'silent'
}

/**
 * Offers recognise the hotel itself by `changesRooms` together with a factor of 1, not by the ID.
 * Suppliers 14 and 15 share both values, but their `fault` ends the generation of offers before
 * that check.
 */
const hotelItself: Supplier = { id: 11, responseTime: 250, priceFactor: 1, changesRooms: true }
const others: Supplier[] = [
  { id: 12, responseTime: 800, priceFactor: 1.03, changesRooms: false },
  { id: 13, responseTime: 1500, priceFactor: 1.015, changesRooms: true },
  { id: 14, responseTime: 400, priceFactor: 1, changesRooms: true, fault: 'empty' },
  { id: 15, responseTime: 2200, priceFactor: 1, changesRooms: true, fault: 'silent' },
]

export const suppliersOf = ({ id }: Hotel) => {
  const { chance } = seededRandom(`suppliers ${id}`)
  // One draw for each supplier in the order of the table, so a new entry belongs at the end if the
  // draws of the others are to stay the same.
  return [hotelItself, ...others.filter(() => chance(0.6))]
}

export interface PlanKind {
  /**
   * Plan 1 is special: the hotel itself offers it for each of its rooms, while other plans depend
   * on a draw.
   */
  id: number
  name: Words
  priceFactor: number
  cancel: CancelType
  /** In addition to the bed and Wi-Fi, with the names of their icons. */
  services: [icon: string, name: Words][]
  /**
   * The color is written as hex digits without a leading #.
   */
  tag?: { name: Words; color: string }
}

const breakfastService: PlanKind['services'][number] = ['cup', breakfast]

/**
 * With a hotel price of 1000, the standard room with plan 2 from supplier 12 costs 1000 × 1.03 ×
 * 1.14 = 1174.2 on an ordinary night, rounded to the nearest half yuan: 1174.
 */
export const planKinds: PlanKind[] = [
  {
    id: 1,
    name: [
      'Room only',
      '仅客房',
      'Nur Übernachtung',
      '素泊まり',
      '객실만',
      'เฉพาะห้องพัก',
      'Chambre seule',
      'Solo alojamiento',
      'Endast rum',
      'Alleen kamer',
      'Chỉ phòng',
      'Bilik sahaja',
      'Hanya kamar',
    ],
    priceFactor: 1,
    cancel: 'REFUSE_CANCEL',
    services: [],
  },
  {
    id: 2,
    name: breakfastIncluded,
    priceFactor: 1.14,
    cancel: 'FREE_CANCEL',
    services: [breakfastService],
    tag: { name: ['Member week', '会员周', 'Mitgliederwoche', '会員ウィーク', '회원 주간'], color: '7a4fc4' },
  },
  {
    id: 3,
    name: [
      'Half board',
      '含早晚餐',
      'Halbpension',
      '2食付き',
      '조식·석식 포함',
      'รวมอาหารเช้าและเย็น',
      'Demi-pension',
      'Media pensión',
      'Halvpension',
      'Halfpension',
      'Gồm bữa sáng và tối',
      'Separuh papan',
      'Termasuk sarapan dan makan malam',
    ],
    priceFactor: 1.42,
    cancel: 'CONDITION_CANCEL',
    services: [
      breakfastService,
      [
        'meal',
        [
          'Dinner',
          '晚餐',
          'Abendessen',
          '夕食',
          '석식',
          'อาหารเย็น',
          'Dîner',
          'Cena',
          'Middag',
          'Diner',
          'Bữa tối',
          'Makan malam',
          'Makan malam',
        ],
      ],
    ],
  },
  {
    id: 4,
    name: [
      'Breakfast, late check-out and a round of golf at the guests’ rate',
      '早餐、延迟退房及住客优惠高尔夫',
      'Frühstück, später Check-out und eine Runde Golf zum Gästepreis',
      '朝食・レイトチェックアウト・宿泊者料金のゴルフ付き',
      '조식, 늦은 체크아웃, 투숙객 요금 골프',
    ],
    priceFactor: 1.26,
    cancel: 'FREE_CANCEL',
    services: [
      breakfastService,
      [
        'golf',
        ['Guests’ rate for golf', '住客高尔夫优惠', 'Gästepreis für Golf', '宿泊者ゴルフ料金', '투숙객 골프 요금'],
      ],
    ],
  },
]
