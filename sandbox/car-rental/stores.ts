/*
 * Makes up the stores of each supplier at a place on request instead of keeping them. Whether a
 * supplier is there and what its store looks like are drawn from generators seeded with the
 * supplier's id and the place's code, so the two questions do not influence each other.
 */
import { seededRandom } from '../random.mjs'
import type { Words } from '../words'
import { rentalPlaces, type RentalPlace } from './places'
import { suppliers, type Supplier } from './suppliers'

export interface Store {
  supplier: Supplier
  place: RentalPlace
  name: Words
  address: Words
  /** In full hours. */
  openingHours: [from: number, to: number]
  phones: string[]
  /** Directions, if the store is outside the arrivals hall. */
  directions?: Words
}

const desk = (terminal: number, number: number): Words => [
  `Terminal ${terminal}, arrivals, desk ${number}`,
  `${terminal}号航站楼到达层${number}号柜台`,
  `Terminal ${terminal}, Ankunft, Schalter ${number}`,
  `第${terminal}ターミナル到着ロビー ${number}番カウンター`,
  `제${terminal}터미널 도착층 ${number}번 카운터`,
]
const street = (number: number, [en, zh, de = en, ja = zh, ko = en]: Words): Words => [
  `${number} Station Road, ${en}`,
  `${zh}站前路${number}号`,
  `Bahnhofstraße ${number}, ${de}`,
  `${ja}駅前通り${number}`,
  `${ko} 역전로 ${number}`,
]
const shuttle: Words = [
  'Take the shuttle from the exit of the arrivals hall. It comes every ten minutes.',
  '从到达大厅出口乘坐接驳车，每10分钟一班。',
  'Nehmen Sie den Shuttle am Ausgang der Ankunftshalle. Er kommt alle zehn Minuten.',
  '到着ロビー出口からシャトルバスをご利用ください。10分間隔で運行しています。',
  '도착 로비 출구에서 셔틀을 이용하세요. 10분 간격으로 운행합니다.',
]

/**
 * The supplier's name is put before the place's name in every language the place has. The cast is
 * needed because `map` loses the fixed shape of `Words`.
 */
const named = (supplier: Supplier, place: RentalPlace) =>
  place.name.map(name => `${supplier.name}, ${name}`) as unknown as Words

/**
 * All details are drawn from one generator in the order written here, so adding or moving a draw
 * can change the values that come after it.
 */
const build = (supplier: Supplier, place: RentalPlace): Store => {
  const { whole, chance, pick } = seededRandom(`store of ${supplier.id} at ${place.code}`)
  // Stations, towns and landmarks all count as outside an airport: they get a street address and
  // shorter hours, and never the shuttle.
  const atAirport = place.kind === 'airport'
  return {
    supplier,
    place,
    name: named(supplier, place),
    address: atAirport ? desk(whole(1, 3), whole(2, 40)) : street(whole(1, 180), place.town.name),
    openingHours: atAirport
      ? pick([
          [0, 24],
          [6, 24],
          [7, 23],
        ])
      : pick([
          [8, 18],
          [8, 20],
          [9, 19],
        ]),
    phones: Array.from({ length: whole(1, 2) }, () => `+${whole(31, 98)} ${whole(100, 999)} ${whole(1000, 9999)}`),
    directions: atAirport && chance(0.3) ? shuttle : undefined,
  }
}

/** The first supplier is everywhere, the others at some places. */
export const storesAt = (place: RentalPlace) =>
  suppliers
    .filter(
      ({ id }) => id === 1 || seededRandom(`is ${id} at ${place.code}`).chance(place.kind === 'airport' ? 0.6 : 0.4),
    )
    .map(supplier => build(supplier, place))

/**
 * Landmarks are left out here, although `storesAt` also gives stores for a landmark when it is
 * asked for one.
 */
export const allStores = () => rentalPlaces.filter(({ kind }) => kind !== 'landmark').flatMap(storesAt)
