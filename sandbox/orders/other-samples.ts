import type { CancelType } from '@/golf/course'
import { addDays, today } from '@/service/days'
import { members } from '../members'
import { flashSales, golfAndHotel, plainTrips, type TravelOffer } from '../travel/offers'
import type { Words } from '../words'
import { keepOrder, type Order, type Stage, type Vertical } from '../booking/order'
import { carRow, clubRow, hotelRow, skiRow, travelRow, type OtherOrder, type RentalOrder } from './other-rows'

const [lin, chen] = members as [(typeof members)[0], (typeof members)[0]]
const minute = 60_000
const hour = 60 * minute

interface Sample {
  vertical: Exclude<Vertical, 'golf'>
  stage: Stage
  /** Days from now, and how many. */
  in: number
  days: number
  at?: number
  price: number
  /** Hours ago. */
  made: number
  member?: Order['member']
}

/** Some have to be paid soon; the others are sold by hand. */
const timeToPay: Partial<Record<Vertical, number>> = { hotel: 100 * minute, combo: 95 * minute, ski: 30 * minute }

const orderOf = ({ vertical, stage, in: ahead, days, at = 10, price, made, member = lin }: Sample) => {
  const paid = stage === 'unpaid' || stage === 'cancelled' ? [] : [{ from: 'outside' as const, yuan: price * 100 }]
  const ordered = Date.now() - made * hour
  return {
    member,
    vertical,
    stage,
    made: ordered,
    payUntil: ordered + (timeToPay[vertical] ?? 72 * hour),
    confirmed: paid.length ? ordered + (stage === 'received' ? 72 * hour : 0) : undefined,
    begins: addDays(today(), ahead).setHours(at),
    ends: addDays(today(), ahead + days).setHours(Math.max(at, 12)),
    currency: 'CNY',
    total: price,
    price,
    paid,
    owed: stage === 'refundable' ? paid : undefined,
    cancelTerms: 'CONDITION_CANCEL' as CancelType,
    spent: { points: 0 },
    earns: 0,
  }
}

const keep = (sample: Sample, row: OtherOrder['row']) => keepOrder<OtherOrder>({ ...orderOf(sample), row })

const hotels = {
  lantern: {
    id: 3,
    picture: 'hotel-3',
    name: ['Grand Lantern Hotel Sanya', '三亚大灯笼酒店'],
    room: ['Sea view room with breakfast', '海景房（含早）', 'Zimmer mit Meerblick und Frühstück'],
  },
  lodge: {
    id: 5210,
    picture: 'hotel-5210',
    name: ['Nineteenth Hole Lodge Lijiang', '丽江十九洞客栈'],
    room: ['Courtyard room', '庭院房', 'Zimmer zum Hof'],
  },
} satisfies Record<string, Parameters<typeof hotelRow>[0]>

const airport = {
  name: ['Airport to the hotel', '机场至酒店', 'Flughafen zum Hotel'],
  car: ['Seven-seater with driver', '七座商务车', 'Siebensitzer mit Fahrer'],
  cars: 1,
  from: ['Phoenix Airport, arrivals', '凤凰机场到达层', 'Flughafen Phoenix, Ankunft'],
} satisfies Parameters<typeof carRow>[0]
const resort = {
  id: 7,
  name: ['Snow Lantern Ski Area', '雪灯笼滑雪场', 'Skigebiet Schneelaterne'],
  ticket: ['Day pass with rental skis', '全天票含雪具', 'Tageskarte mit Leihski'],
  tickets: 2,
} satisfies Parameters<typeof skiRow>[0]
const club = {
  issuer: ['Moon Bay Cliffs Golf Club', '月亮湾悬崖高尔夫俱乐部'],
  name: ['Founders’ membership', '创始会籍', 'Gründermitgliedschaft'],
  kind: ['Transferable', '可转让', 'Übertragbar'],
  valid: ['20 years', '20 年', '20 Jahre'],
} satisfies Parameters<typeof clubRow>[0]
const offered = ({ name, picture }: TravelOffer, people = 2) => travelRow({ name, picture, people })

export const makeOtherSamples = () => {
  keep(
    { vertical: 'hotel', stage: 'unpaid', in: 20, days: 2, at: 15, price: 1960, made: 0.1 },
    hotelRow(hotels.lantern),
  )
  keep({ vertical: 'hotel', stage: 'received', in: 24, days: 1, at: 15, price: 820, made: 5 }, hotelRow(hotels.lodge))
  keep({ vertical: 'hotel', stage: 'ready', in: 12, days: 3, at: 15, price: 2940, made: 90 }, hotelRow(hotels.lantern))
  keep(
    { vertical: 'hotel', stage: 'cancelled', in: 3, days: 1, at: 15, price: 760, made: 200, member: chen },
    hotelRow(hotels.lodge),
  )
  keep({ vertical: 'car', stage: 'unpaid', in: 12, days: 0, at: 14, price: 299.5, made: 1 }, carRow(airport))
  keep(
    { vertical: 'car', stage: 'ready', in: 15, days: 0, at: 9, price: 680, made: 80 },
    carRow({ ...airport, cars: 2 }),
  )
  keep(
    { vertical: 'trip', stage: 'unpaid', in: 40, days: 5, price: plainTrips[0]!.price * 2, made: 6 },
    offered(plainTrips[0]!),
  )
  keep(
    { vertical: 'trip', stage: 'ready', in: 60, days: 4, price: plainTrips[1]!.price * 2, made: 130 },
    offered(plainTrips[1]!),
  )
  keep(
    { vertical: 'golfAndHotel', stage: 'ready', in: 33, days: 3, price: golfAndHotel[1]!.price * 4, made: 150 },
    offered(golfAndHotel[1]!, 4),
  )
  keep(
    {
      vertical: 'golfAndHotel',
      stage: 'unpaid',
      in: 50,
      days: 2,
      price: golfAndHotel[2]!.price * 2,
      made: 20,
      member: chen,
    },
    offered(golfAndHotel[2]!),
  )
  keep(
    { vertical: 'combo', stage: 'unpaid', in: 0, days: 90, price: flashSales[0]!.price, made: 0.02 },
    offered(flashSales[0]!, 1),
  )
  keep(
    { vertical: 'combo', stage: 'done', in: -120, days: 90, price: flashSales[1]!.price, made: 2900 },
    offered(flashSales[1]!, 1),
  )
  keep({ vertical: 'ski', stage: 'ready', in: 18, days: 0, at: 9, price: 1120, made: 40 }, skiRow(resort))
  keep(
    { vertical: 'ski', stage: 'refundable', in: 9, days: 0, at: 9, price: 560, made: 60, member: chen },
    skiRow({ ...resort, tickets: 1 }),
  )
  keep({ vertical: 'club', stage: 'unpaid', in: 30, days: 7300, price: 188000, made: 30 }, clubRow(club))
  keep(
    { vertical: 'club', stage: 'received', in: 30, days: 7300, price: 96000, made: 300, member: chen },
    clubRow({ ...club, name: ['Weekday membership', '平日会籍', 'Wochentagsmitgliedschaft'] }),
  )
  keep(
    { vertical: 'ski', stage: 'unpaid', in: 25, days: 0, at: 9, price: 1120, made: 0.05, member: chen },
    skiRow(resort),
  )

  const cars: [Stage, number, Words, Words][] = [
    [
      'unpaid',
      33,
      ['Compact car or similar', '紧凑型轿车或同级', 'Kompaktwagen oder ähnlich'],
      ['Da Nang Airport', '岘港机场', 'Flughafen Da Nang'],
    ],
    ['ready', 60, ['Hybrid estate', '混动旅行车', 'Hybrid-Kombi'], ['Kyoto Station', '京都站', 'Bahnhof Kyoto']],
    ['cancelled', 14, ['Small car', '小型车', 'Kleinwagen'], ['Phuket Airport', '普吉机场', 'Flughafen Phuket']],
  ]
  cars.forEach(([stage, ahead, car, place], position) =>
    keepOrder<RentalOrder>({
      ...orderOf({
        vertical: 'rental',
        stage,
        in: ahead,
        days: 3,
        price: 980 + position * 210,
        made: 50 + position * 24,
      }),
      vertical: 'rental',
      car,
      place,
    }),
  )
}
