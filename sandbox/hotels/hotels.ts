/*
 * Generates the sandbox's hotels once, when the module loads: ten for every town, each belonging
 * to one of the chains. A hotel's id follows from its town and position, and its random values are
 * seeded by that id, so restarts give the same hotels. Lookups by id or town and the prepared
 * search texts all work on this one list.
 */
import { towns, type Place } from '../places'
import { seededRandom } from '../random.mjs'
import { searchText } from '../search-text'
import type { Words } from '../words'

interface Chain {
  id: number
  name: Words
}

export interface Hotel {
  id: number
  name: Words
  chain: Chain
  town: Place
  latitude: number
  longitude: number
  stars: number
  score: number
  /** The cheapest room per night, in CNY. */
  price: number
}

/**
 * The German name repeats the English one.
 */
const chain = (id: number, en: string, zh: string, ja: string, ko: string): Chain => ({
  id,
  name: [en, zh, en, ja, ko],
})

export const chains = [
  chain(1, 'Harbour View Hotel', '港景酒店', 'ハーバービューホテル', '하버뷰 호텔'),
  chain(2, 'The Orchard House', '果园之家酒店', 'オーチャードハウス', '오차드 하우스'),
  chain(3, 'Silver Birch Hotel', '白桦酒店', 'シルバーバーチホテル', '실버버치 호텔'),
  chain(4, 'Old Town Rooms', '老城客房', 'オールドタウンルームズ', '올드타운 룸스'),
  chain(5, 'Lakeside Pavilion', '湖畔阁酒店', 'レイクサイドパビリオン', '레이크사이드 파빌리온'),
  chain(6, 'Station Square Hotel', '站前广场酒店', 'ステーションスクエアホテル', '스테이션 스퀘어 호텔'),
  chain(7, 'Cloud Pine Retreat', '云松雅舍', 'クラウドパインリトリート', '클라우드 파인 리트리트'),
  chain(8, 'Coral Terrace Resort', '珊瑚露台度假酒店', 'コーラルテラスリゾート', '코럴 테라스 리조트'),
  chain(9, 'Nineteenth Hole Lodge', '十九洞客栈', 'ナインティーンスホールロッジ', '나인틴스 홀 로지'),
  chain(10, 'Fairway House', '球道之家酒店', 'フェアウェイハウス', '페어웨이 하우스'),
  chain(11, 'Grand Lantern Hotel', '大灯笼酒店', 'グランドランタンホテル', '그랜드 랜턴 호텔'),
  chain(12, 'Quiet Garden Inn', '静园旅馆', 'クワイエットガーデンイン', '콰이어트 가든 인'),
  chain(13, 'Hotel Morning Tee', '晨开球酒店', 'ホテルモーニングティー', '호텔 모닝 티'),
  chain(
    14,
    'Banyan Courtyard Residences and Spa',
    '榕树庭院公寓及水疗酒店',
    'バニヤンコートヤード レジデンス＆スパ',
    '반얀 코트야드 레지던스 앤 스파',
  ),
]

const sanya = 310
/**
 * Must not exceed 10: ids are the town id times ten plus the position, so an eleventh hotel in
 * town 520 would get 5210, the first id of town 521.
 */
const hotelsPerTown = 10

/**
 * Chinese and Japanese put the town before the chain without a space, Korean with one; English and
 * German put it last.
 */
const nameOf = ({ name: [en, zh, de = en, ja = en, ko = en] }: Chain, { name: town }: Place): Words => [
  `${en} ${town[0]}`,
  town[1] + zh,
  `${de} ${town[2]}`,
  town[3] + ja,
  `${town[4]} ${ko}`,
]

const hotelIn = (town: Place, position: number): Hotel => {
  /** The home tab links to hotel 3, the first in Sanya. */
  const id = town.id === sanya ? 3 + position : town.id * 10 + position
  // Neighbouring positions get neighbouring chains, so ten hotels in a town never share one of the
  // fourteen. The first in town 310 has (310 + 0 + 5) % 14 = 7, the Coral Terrace Resort.
  const group = chains[(town.id + position + 5) % chains.length]!
  const [{ latitude, longitude }] = town.towns as [Place['towns'][number]]
  // Values are drawn in the order of the fields below; moving a draw changes the hotels.
  const { between, whole } = seededRandom(`hotel ${id}`)
  return {
    id,
    name: nameOf(group, town),
    chain: group,
    town,
    score: Number(between(3.8, 5).toFixed(1)),
    stars: whole(3, 5),
    price: whole(28, 190) * 10,
    latitude: latitude + between(-0.04, 0.04),
    longitude: longitude + between(-0.04, 0.04),
  }
}

export const hotels = towns.flatMap(town =>
  Array.from({ length: hotelsPerTown }, (_, position) => hotelIn(town, position)),
)

const byId = new Map(hotels.map(hotel => [hotel.id, hotel]))
/**
 * Accepts ids as text from requests as well as numbers, and gives undefined for an unknown one.
 */
export const hotelOf = (id: number | string) => byId.get(Number(id))

export const hotelsIn = (town: number) => hotels.filter(hotel => hotel.town.id === town)

/**
 * Prepared once so that a keyword search doesn't have to rebuild the text of every hotel.
 */
export const hotelTexts = hotels.map(hotel => ({ hotel, text: searchText([hotel.name]) }))
