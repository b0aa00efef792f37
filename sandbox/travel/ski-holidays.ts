/*
 * Derives holiday drafts from the list of ski towns: a two-night package for each town and a flash
 * sale for every third one. Names alternate between two patterns, and sale prices come from a
 * generator seeded by the town, so they stay the same between runs.
 */
import { seededRandom } from '../random.mjs'
import { skiTowns } from '../ski/resorts'
import type { Words } from '../words'
import type { HolidayDraft, SaleDraft } from './examples'
import { namedAfter } from './names'

/** Generated holidays in every ski town. */

const packageNames: Words[] = [
  ['~: three days in the snow', '~三日滑雪假期', '~: drei Tage im Schnee', '~ 雪の3日間', '~ 눈 속의 3일'],
  ['~: first tracks, late breakfast', '~晨雪慢假', '~: erste Spuren, spätes Frühstück', '~ 朝一番の雪', '~ 아침 첫 눈'],
]
const packageWords: Words = [
  '2 nights, lift pass and breakfast',
  '2晚，含雪票与早餐',
  '2 Nächte, Skipass und Frühstück',
  '2泊、リフト券・朝食付き',
  '2박, 리프트권과 조식 포함',
]

const saleNames: Words[] = [
  ['~: family day on skis', '~亲子滑雪日', '~: Familientag auf Ski', '~ 家族でスキー', '~ 가족 스키'],
  ['~: last run at sunset', '~落日滑雪特惠', '~: letzte Abfahrt im Abendrot', '~ 夕日のスキー', '~ 노을 스키'],
]
const saleWords: Words = [
  'Lift pass and skis for a weekday',
  '平日雪票与雪具',
  'Skipass und Leihski für einen Werktag',
  '平日のリフト券・レンタル',
  '평일 리프트권과 장비',
]

/**
 * The last digit keeps the IDs apart: town 81 would get package 814 and, if chosen, sale 815.
 */
export const skiPackages = skiTowns.map((place, position): HolidayDraft => ({
  id: place.id * 10 + 4,
  town: place.id,
  nights: 2,
  rounds: 0,
  name: namedAfter(place.name, packageNames[position % 2]!),
  subtitle: packageWords,
  picture: `ski-${place.id + 4}`,
}))

/**
 * Keeps positions 0, 3, 6 and so on. The position in the following map counts the remaining towns
 * from 0 again.
 */
export const skiSales = skiTowns
  .filter((_, position) => position % 3 === 0)
  .map((place, position): SaleDraft => {
    // The draws below happen in the order price, priceBefore, hours. Moving one or adding another
    // before them changes the values of existing sales.
    const { whole } = seededRandom(`ski sale ${place.id}`)
    // Drawing 30 here and 10 for the discount gives a price of 300 and a former price of 400.
    const price = whole(24, 46) * 10
    return {
      id: place.id * 10 + 5,
      town: place.id,
      nights: 0,
      rounds: 0,
      name: namedAfter(place.name, saleNames[position % 2]!),
      subtitle: saleWords,
      picture: `ski-${place.id + 5}`,
      price,
      priceBefore: price + whole(6, 18) * 10,
      hours: whole(9, 200),
    }
  })
