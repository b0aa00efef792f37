import { sampleOrder } from '../../booking/listed'
import { keepOrder, type Stage } from '../../booking/order'
import type { Words } from '../../words'
import type { RentedCar } from './row'

const cars: [stage: Stage, ahead: number, car: Words, place: Words][] = [
  [
    'unpaid',
    33,
    ['Compact car or similar', '紧凑型轿车或同级', 'Kompaktwagen oder ähnlich'],
    ['Da Nang Airport', '岘港机场', 'Flughafen Da Nang'],
  ],
  ['ready', 60, ['Hybrid estate', '混动旅行车', 'Hybrid-Kombi'], ['Kyoto Station', '京都站', 'Bahnhof Kyoto']],
  ['cancelled', 14, ['Small car', '小型车', 'Kleinwagen'], ['Phuket Airport', '普吉机场', 'Flughafen Phuket']],
]

export const makeRentalSamples = () =>
  cars.forEach(([stage, ahead, car, place], position) => {
    const sample = { vertical: 'rental', stage, in: ahead, days: 3 } as const
    const order = sampleOrder({ ...sample, price: 980 + position * 210, made: 50 + position * 24 })
    keepOrder<RentedCar>({ ...order, vertical: 'rental', told: {}, car, place })
  })
