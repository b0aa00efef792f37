/*
 * Puts together the day-by-day programme of a trip from a small stock of written days. Trips with
 * nights open with an arrival and close with a departure; the days in between come from a shared
 * list, starting at a point that depends on the holiday's ID. The town's name is filled in last,
 * on copies, so the stock can serve all holidays.
 */
import { seededRandom } from '../../random.mjs'
import type { Words } from '../../words'
import type { Holiday } from '../catalogue'
import { namedAfter } from '../names'

/** A day of a package. "~" is replaced by the town. */
export interface TripDay {
  name: Words
  text: Words
  /**
   * Only the kind of picture. The trip record adds a number made from the trip's ID and the day's
   * position.
   */
  picture: 'town' | 'food' | 'hotel'
}

/**
 * Used only if the holiday has nights, as it promises a hotel stay with a table for the evening.
 */
const arrival: TripDay = {
  picture: 'hotel',
  name: ['Arrival in ~', '抵达~', 'Ankunft: ~', '~ 到着', '~ 도착'],
  text: [
    'Your driver waits at the exit with your name. The rest of the day is yours; a table is booked for the evening.',
    '司机在出口举牌迎接。白天自由安排，晚上已为您订好餐位。',
    'Ihr Fahrer wartet am Ausgang mit Ihrem Namen. Der Tag gehört Ihnen, für den Abend ist ein Tisch bestellt.',
    '出口でドライバーがお名前を掲げてお待ちします。日中は自由行動、夕食の席はご用意済みです。',
    '출구에서 기사가 이름표를 들고 기다립니다. 낮은 자유 시간이며 저녁 식사는 예약되어 있습니다.',
  ],
}

/**
 * Has no "~" in its texts, so it reads the same for every town.
 */
const departure: TripDay = {
  picture: 'town',
  name: [
    'One last walk, then home',
    '最后的漫步与返程',
    'Ein letzter Spaziergang, dann heim',
    '最後の散歩と帰路',
    '마지막 산책과 귀갓길',
  ],
  text: [
    'Late breakfast. The car leaves three hours before your flight or train.',
    '悠闲享用早餐。专车在航班或列车出发前三小时启程。',
    'Spätes Frühstück. Das Auto fährt drei Stunden vor Ihrem Flug oder Zug ab.',
    'ゆっくり朝食を。フライトまたは列車の3時間前に出発します。',
    '느긋한 아침 식사 후 항공편이나 열차 출발 3시간 전에 차량이 떠납니다.',
  ],
}

/**
 * A programme can start at any of these days and go on from the last to the first, so no text may
 * refer to the day before it. Adding or removing an entry also changes the programmes of existing
 * trips, because the starting point is drawn from the length of this list.
 */
const between: TripDay[] = [
  {
    picture: 'town',
    name: ['The old town on foot', '漫步老城', 'Die Altstadt zu Fuß', '旧市街を歩く', '걸어서 만나는 구시가지'],
    text: [
      'A guide who was born here shows you courtyards that are on no map. About five kilometres, with many stops.',
      '由土生土长的向导带您走进地图上没有的院落。全程约五公里，随走随停。',
      'Eine Führerin, die hier geboren ist, zeigt Ihnen Höfe, die auf keiner Karte stehen. Fünf Kilometer mit vielen Pausen.',
      '地元生まれのガイドが、地図にない中庭へご案内します。休憩を挟みながら約5キロ。',
      '이곳에서 태어난 가이드가 지도에 없는 골목 안뜰을 안내합니다. 쉬엄쉬엄 약 5km.',
    ],
  },
  {
    picture: 'food',
    name: ['Market and kitchen', '市场与厨房', 'Markt und Küche', '市場と台所', '시장과 부엌'],
    text: [
      'At eight to the market, at ten to the stove: four dishes, cooked by you, and eaten together.',
      '八点逛市场，十点下厨房：亲手做四道菜，一起享用。',
      'Um acht auf den Markt, um zehn an den Herd: vier Gerichte, die Sie selbst kochen und gemeinsam essen.',
      '8時に市場へ、10時に台所へ。4品を自分で作り、皆で味わいます。',
      '8시에 시장, 10시에 주방으로. 네 가지 요리를 직접 만들어 함께 먹습니다.',
    ],
  },
  {
    picture: 'town',
    name: ['Out into the country', '走进郊野', 'Hinaus aufs Land', '郊外へ', '교외로 나들이'],
    text: [
      'By car through villages and fields, with a picnic at the best view of ~.',
      '驱车穿过村庄与田野，在眺望~最美的地方野餐。',
      'Mit dem Auto durch Dörfer und Felder, Picknick mit dem schönsten Blick auf ~.',
      '村と畑を車で抜け、~を一望する場所でピクニック。',
      '마을과 들판을 지나 ~이(가) 가장 잘 보이는 곳에서 피크닉을 즐깁니다.',
    ],
  },
  {
    picture: 'food',
    name: ['A day without a plan', '留白的一天', 'Ein Tag ohne Plan', '予定のない一日', '계획 없는 하루'],
    text: [
      'Nothing is booked. Your guide is on the phone if you want a table, a boat or a bicycle.',
      '今天没有安排。想订餐、坐船或骑车，随时打电话给向导。',
      'Nichts ist gebucht. Ihr Führer ist am Telefon, wenn Sie einen Tisch, ein Boot oder ein Rad möchten.',
      '何も予約していません。食事や船、自転車はガイドにお電話ください。',
      '예약된 일정이 없습니다. 식당, 배, 자전거가 필요하면 가이드에게 전화하세요.',
    ],
  },
]

/** Day trips have no arrival and departure. */
export const daysOf = ({ id, nights, place }: Holiday): TripDay[] => {
  // Seeded by the ID, so the detail page shows the same programme on every request.
  const { whole } = seededRandom(`programme ${id}`)
  const first = whole(0, between.length - 1)
  // The remainder wraps around the end of the list: starting at 3, three days take entries 3, 0
  // and 1. With four entries, a day repeats once more than four are needed, from six nights on.
  // The minimum of 1 gives a day trip its single day.
  const inside = Array.from({ length: Math.max(1, nights - 1) }, (_, day) => between[(first + day) % between.length]!)
  // Four nights make five days: arrival, three days in between and departure. Zero nights leave
  // only the one day in between.
  return [...(nights ? [arrival] : []), ...inside, ...(nights ? [departure] : [])].map(({ name, text, picture }) => ({
    picture,
    name: namedAfter(place.name, name),
    text: namedAfter(place.name, text),
  }))
}
