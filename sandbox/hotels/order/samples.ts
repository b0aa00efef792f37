import { keepSample } from '../../booking/listed'
import { hotelOf } from '../hotels'
import { stayIn } from './row'

const lantern = stayIn({
  ...hotelOf(6)!,
  picture: 'hotel-6',
  room: ['Sea view room with breakfast', '海景房（含早）', 'Zimmer mit Meerblick und Frühstück'],
})
const lodge = stayIn({
  ...hotelOf(5210)!,
  picture: 'hotel-5210',
  room: ['Courtyard room', '庭院房', 'Zimmer zum Hof'],
})

export const makeHotelSamples = () => {
  keepSample({ vertical: 'hotel', stage: 'unpaid', in: 20, days: 2, at: 15, price: 1960, made: 0.1 }, lantern)
  keepSample({ vertical: 'hotel', stage: 'received', in: 24, days: 1, at: 15, price: 820, made: 5 }, lodge)
  keepSample({ vertical: 'hotel', stage: 'ready', in: 12, days: 3, at: 15, price: 2940, made: 90 }, lantern)
  keepSample({ vertical: 'hotel', stage: 'cancelled', in: 3, days: 1, at: 15, price: 760, made: 200, member: 2 }, lodge)
}
