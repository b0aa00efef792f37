/*
 * Makes up the rooms of a hotel from a fixed table of room kinds. A generator seeded with the
 * hotel's ID decides which kinds the hotel has and which view each room gets, so nothing is stored
 * and the order of the draws is part of the result. The chosen view is then written into the
 * room's name in each language, while beds, capacity and price factor are copied from the table
 * unchanged.
 */
import { seededRandom } from '../random.mjs'
import type { Land } from '../places/place'
import { languageCount, textAt, type Words } from '../words'
import type { Hotel } from './hotels'

/** The rooms of each hotel, generated from its ID. */

export interface Room {
  id: number
  name: Words
  /**
   * Empty where the beds are mixed, as in the family room with one double and two singles.
   */
  bed: 'DOUBLE' | 'TWIN' | ''
  beds: Words
  /** Number of adults. One more child is allowed. */
  sleeps: number
  /** Relative to the hotel's cheapest room. */
  priceFactor: number
}

/**
 * The position of a text stands for its language, so these lists and the names below must keep the
 * same order: index 2 is German throughout.
 */
const doubleBed: Words = [
  '1 double bed',
  '1张大床',
  '1 Doppelbett',
  'ダブルベッド1台',
  '더블 침대 1개',
  'เตียงใหญ่ 1 เตียง',
  '1 lit double',
  '1 cama doble',
  '1 dubbelsäng',
  '1 tweepersoonsbed',
  '1 giường đôi',
  '1 katil kelamin',
  '1 tempat tidur ganda',
]
const twinBeds: Words = [
  '2 single beds',
  '2张单人床',
  '2 Einzelbetten',
  'シングルベッド2台',
  '싱글 침대 2개',
  'เตียงเดี่ยว 2 เตียง',
  '2 lits simples',
  '2 camas individuales',
  '2 enkelsängar',
  '2 eenpersoonsbedden',
  '2 giường đơn',
  '2 katil bujang',
  '2 tempat tidur tunggal',
]
const manyBeds: Words = [
  '1 double and 2 single beds',
  '1张大床和2张单人床',
  '1 Doppelbett und 2 Einzelbetten',
  'ダブル1台・シングル2台',
  '더블 1개와 싱글 2개',
  'เตียงใหญ่ 1 และเตียงเดี่ยว 2',
  '1 lit double et 2 lits simples',
  '1 cama doble y 2 individuales',
  '1 dubbelsäng och 2 enkelsängar',
  '1 tweepersoons- en 2 eenpersoonsbedden',
  '1 giường đôi và 2 giường đơn',
  '1 katil kelamin dan 2 katil bujang',
  '1 tempat tidur ganda dan 2 tunggal',
]

/** The view replaces the braces. */
const kinds: Omit<Room, 'id'>[] = [
  {
    name: [
      'Standard room with {}',
      '标准{}大床房',
      'Standardzimmer mit {}',
      'スタンダードダブル {}',
      '스탠다드 더블룸 {}',
    ],
    bed: 'DOUBLE',
    beds: doubleBed,
    sleeps: 2,
    priceFactor: 1,
  },
  {
    name: [
      'Superior twin room with {}',
      '高级{}双床房',
      'Superior-Zweibettzimmer mit {}',
      'スーペリアツイン {}',
      '슈피리어 트윈룸 {}',
    ],
    bed: 'TWIN',
    beds: twinBeds,
    sleeps: 2,
    priceFactor: 1.15,
  },
  {
    name: ['Deluxe room with {}', '豪华{}大床房', 'Deluxezimmer mit {}', 'デラックスダブル {}', '디럭스 더블룸 {}'],
    bed: 'DOUBLE',
    beds: doubleBed,
    sleeps: 3,
    priceFactor: 1.45,
  },
  {
    name: [
      'Family room with {} and a separate bedroom for children',
      '家庭{}房（带独立儿童卧室）',
      'Familienzimmer mit {} und eigenem Kinderzimmer',
      'ファミリールーム {}（子ども用寝室付き）',
      '패밀리룸 {} (어린이 침실 별도)',
    ],
    bed: '',
    beds: manyBeds,
    sleeps: 4,
    priceFactor: 1.75,
  },
  {
    name: ['Terrace suite with {}', '露台{}套房', 'Terrassensuite mit {}', 'テラススイート {}', '테라스 스위트 {}'],
    bed: 'DOUBLE',
    beds: doubleBed,
    sleeps: 4,
    priceFactor: 2.6,
  },
]

const farViews: Record<Land, Words> = {
  sea: ['sea view', '海景', 'Meerblick', 'オーシャンビュー', '오션뷰'],
  forest: ['forest view', '林景', 'Waldblick', 'フォレストビュー', '숲 전망'],
  desert: ['desert view', '沙漠景观', 'Wüstenblick', 'デザートビュー', '사막 전망'],
  mountain: ['mountain view', '山景', 'Bergblick', 'マウンテンビュー', '산 전망'],
}
const nearViews: Words[] = [
  ['garden view', '园景', 'Gartenblick', 'ガーデンビュー', '가든뷰'],
  ['courtyard view', '庭院景', 'Hofblick', '中庭ビュー', '안뜰 전망'],
  ['fairway view', '球场景', 'Blick auf den Golfplatz', 'フェアウェイビュー', '페어웨이 전망'],
]

/**
 * Goes through the languages rather than the entries of `name`, whose lists here stop at five
 * texts, and leaves the choice for later positions to `textAt`. Only the first pair of braces is
 * replaced: 'Deluxe room with {}' and 'sea view' give 'Deluxe room with sea view'.
 */
const withView = (name: Words, view: Words) =>
  Array.from({ length: languageCount }, (_, language) =>
    textAt(name, language).replace('{}', textAt(view, language)),
  ) as unknown as Words

/** Cheapest first. Hotels with more stars have more kinds of rooms. */
export const roomsOf = ({ id, stars, town }: Hotel): Room[] => {
  // Both functions draw from one sequence, so an added, removed or reordered draw changes the
  // rooms that follow.
  const { chance, pick } = seededRandom(`rooms ${id}`)
  const far = farViews[town.towns[0]!.land]
  // The ID uses the position in `kinds`, not in the result, so a skipped kind leaves the other IDs
  // alone: the family room of hotel 12 is 123. This stays unique for up to ten kinds.
  return kinds.flatMap((kind, index) => {
    // The chance of the far view grows with the price, from 0 for the standard room to 1 for the
    // suite.
    const view = chance(index / 4) ? far : pick(nearViews)
    return index === 0 || chance(stars / 6) ? [{ ...kind, id: id * 10 + index, name: withView(kind.name, view) }] : []
  })
}
