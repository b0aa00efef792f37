/*
 * Derives the facts about a hotel that aren't stored with it: filter options, tax and street
 * address. All of them follow from the hotel's id, stars, price and town, so nothing has to be
 * saved and each call gives the same answer. The option groups serve both as the list of filters
 * and as the pool from which a hotel's own options are drawn.
 */
import { seededRandom } from '../random.mjs'
import type { Words } from '../words'
import type { Hotel } from './hotels'
import { breakfastIncluded } from './meals'

/** Properties of hotels, by which they can be filtered. */

interface Option {
  code: string
  name: Words
}
interface Group extends Option {
  items: Option[]
}

const option = (code: string, ...name: Words): Option => ({ code, name })

/**
 * Its codes must have the form star-5, since codesOf builds the same text from a hotel's stars.
 */
const starGroup: Group = {
  ...option('star', 'Star rating', '星级', 'Sterne', '星評価', '성급'),
  items: [5, 4, 3].map(count =>
    option(`star-${count}`, `${count} stars`, `${count}星`, `${count} Sterne`, `${count}つ星`, `${count}성급`),
  ),
}

const facilities: Group = {
  ...option('facility', 'Facilities', '设施', 'Ausstattung', '設備', '시설'),
  items: [
    option('pool', 'Pool', '泳池', 'Pool', 'プール', '수영장'),
    option('spa', 'Spa', '水疗', 'Spa', 'スパ', '스파'),
    option('gym', 'Gym', '健身房', 'Fitnessraum', 'ジム', '헬스장'),
    option('parking', 'Parking', '停车场', 'Parkplatz', '駐車場', '주차장'),
    option('transfer', 'Airport transfer', '机场接送', 'Flughafentransfer', '空港送迎', '공항 픽업'),
    option('clubs', 'Club storage', '球包寄存', 'Schlägerraum', 'クラブ保管', '골프백 보관'),
  ],
}

/**
 * A shared object that is also an item of the meals group, so its code and name are defined once.
 */
export const breakfast = option('breakfast', ...breakfastIncluded)
const meals: Group = {
  ...option('meal', 'Meals', '餐食', 'Mahlzeiten', '食事', '식사'),
  items: [breakfast, option('halfBoard', 'Half board', '含早晚餐', 'Halbpension', '2食付き', '조식·석식 포함')],
}

const rooms: Group = {
  ...option('room', 'Room', '客房', 'Zimmer', '客室', '객실'),
  items: [
    option('view', 'Room with a view', '景观房', 'Zimmer mit Aussicht', '眺めの良い部屋', '전망 객실'),
    option('balcony', 'Balcony', '阳台', 'Balkon', 'バルコニー', '발코니'),
    option('family', 'Family room', '家庭房', 'Familienzimmer', 'ファミリールーム', '패밀리룸'),
  ],
}

/**
 * The order here is the order in which the filters are sent.
 */
export const optionGroups = [starGroup, facilities, meals, rooms]

/** Hotels with more stars have more options. */
export const optionsOf = ({ id, stars }: Hotel) => {
  // Seeding with the id gives a hotel the same options in every call. An item is kept with a
  // chance of stars / 7, about 0.43 for three stars and 0.71 for five. Draws follow the order of
  // the items, so inserting or moving one can change the options of existing hotels.
  const { chance } = seededRandom(`options ${id}`)
  return [facilities, meals, rooms].flatMap(({ items }) => items.filter(() => chance(stars / 7)))
}
/**
 * Compares by identity, which works because optionsOf returns the group's own objects and not
 * copies.
 */
export const facilitiesOf = (hotel: Hotel) => optionsOf(hotel).filter(found => facilities.items.includes(found))

/**
 * Stars are added here because optionsOf leaves out the star group, which isn't a matter of
 * chance.
 */
export const codesOf = (hotel: Hotel) => new Set([`star-${hotel.stars}`, ...optionsOf(hotel).map(({ code }) => code)])

/** Added to the price, in CNY. 0 for most hotels, whose prices include it. */
export const taxOf = ({ id, price }: Hotel) => (id % 4 === 3 ? Math.round(price * 0.1) : 0)

const streets: Words[] = [
  ['Garden Road', '花园路', 'Gartenstraße', 'ガーデン通り', '가든로'],
  ['Harbour Street', '港湾街', 'Hafenstraße', '港通り', '항구로'],
  ['Station Road', '站前路', 'Bahnhofstraße', '駅前通り', '역전로'],
  ['Fairway Avenue', '球道大道', 'Fairwayallee', 'フェアウェイ通り', '페어웨이로'],
  ['Lantern Lane', '灯笼巷', 'Laternengasse', '提灯小路', '등불길'],
]

/**
 * Each language has its own order of number, street and town. A missing German or Korean town name
 * falls back to English, a missing Japanese one to Chinese.
 */
export const addressOf = ({ id, town: { name: town } }: Hotel): Words => {
  // Ranges from 1 to 90. Hotel 3 gets number 4 and, with 3 % 5 = 3, Fairway Avenue.
  const number = (id % 90) + 1
  const street = streets[id % streets.length]!
  return [
    `${number} ${street[0]}, ${town[0]}`,
    `${town[1]}${street[1]}${number}号`,
    `${street[2]} ${number}, ${town[2] ?? town[0]}`,
    `${town[3] ?? town[1]}${street[3]}${number}`,
    `${town[4] ?? town[0]} ${street[4]} ${number}`,
  ]
}
