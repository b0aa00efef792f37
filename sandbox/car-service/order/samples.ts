import { keepSample } from '../../booking/listed'
import { rideOn } from './row'

const airport: Parameters<typeof rideOn>[0] = {
  name: ['Airport to the hotel', '机场至酒店', 'Flughafen zum Hotel'],
  car: ['Seven-seater with driver', '七座商务车', 'Siebensitzer mit Fahrer'],
  cars: 1,
  from: ['Phoenix Airport, arrivals', '凤凰机场到达层', 'Flughafen Phoenix, Ankunft'],
}

export const makeCarSamples = () => {
  keepSample({ vertical: 'car', stage: 'unpaid', in: 12, days: 0, at: 14, price: 299.5, made: 1 }, rideOn(airport))
  keepSample(
    { vertical: 'car', stage: 'ready', in: 15, days: 0, at: 9, price: 680, made: 80 },
    rideOn({ ...airport, cars: 2, days: 2 }),
  )
}
