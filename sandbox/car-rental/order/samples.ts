/*
 * Keeps one sample rental order for each entry of `cars`. Each entry runs through a real search to
 * get an offer and its cost, and the finished order goes to `keepOrder`. Dates count from today,
 * so the pick-ups lie ahead whenever this runs.
 */
import { addDays, dayText, today } from '@/service/days'
import { sampleOrder } from '../../booking/listed'
import { keepOrder, type Stage } from '../../booking/order'
import { costOf } from '../cost'
import { offersFor } from '../offers'
import { beginSearch, searchOf } from '../searches'
import type { RentedCar } from './rented'

const cars: [stage: Stage, ahead: number, place: string, chinese?: true][] = [
  ['unpaid', 33, 'DAD'],
  ['ready', 60, 'KIX'],
  ['cancelled', 14, 'HKT'],
  ['unpaid', 40, 'OKA', true],
]
const entered = {
  name: 'Lin Yue',
  email: 'lin@example.com',
  phone: '13800000001',
  local: '',
  flight: 'VT 208',
  remark: '',
}

/** Three days with the first supplier, which is at every airport. */
const offerAt = (place: string, ahead: number) => {
  const [begin, end] = [0, 3].map(later => ({ date: dayText(addDays(today(), ahead + later)), time: '10:00' }))
  const built = beginSearch({ from: place, to: place, begin: begin!, end: end!, currency: 'CNY' })
  // A refused search has no code and would leave `offersFor` without a search, so each place in
  // `cars` must be a code that `rentalPlaceOf` knows.
  return offersFor(searchOf('code' in built ? built.code : '')!)[0]!
}

export const makeRentalSamples = () =>
  cars.forEach(([stage, ahead, place, chinese = false], position) => {
    const offer = offerAt(place, ahead)
    const cost = costOf(offer)
    // `made` becomes 40, 48, 56 and 64 for the four entries.
    const order = sampleOrder({
      vertical: 'rental',
      stage,
      in: ahead,
      days: 3,
      price: cost.total,
      made: 40 + position * 8,
    })
    const answers = { name: () => offer.model.name }
    keepOrder<RentedCar>({ ...order, vertical: 'rental', answers, chinese, offer, cost, entered })
  })
