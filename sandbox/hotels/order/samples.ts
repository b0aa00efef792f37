/*
 * Fills the sandbox with hotel orders in various stages. For each, `keep` looks for a free stay
 * near the wanted day, gets the member and the times from `sampleOrder`, and books through the
 * same `bookStay` as a guest's order.
 */
import { addDays, today } from '@/service/days'
import { sampleOrder, type Sample } from '../../booking/listed'
import { hotelOf } from '../hotels'
import { costOf, offersFor, type Stay } from '../stay-cost'
import { bookStay } from './booking'

const stayIn = (ahead: number, nights: number, rooms: number): Stay => ({
  nights: Array.from({ length: nights }, (_, night) => addDays(today(), ahead + night)),
  rooms,
  adults: 2,
  children: 0,
})

/** Finds the next day, from `ahead` on, on which each supplier has a room that can be cancelled. */
export const findStay = (hotel: number, ahead: number, nights: number, rooms: number, suppliers = [11]) => {
  // Tries up to 30 first days in a row. Each supplier must have a suitable room on the same day,
  // but only the offer of the first one is returned.
  for (let later = 0; later < 30; later++) {
    const stay = stayIn(ahead + later, nights, rooms)
    const offers = suppliers.map(supplier =>
      offersFor(hotelOf(hotel)!, supplier, stay).find(({ plan }) => plan.cancel !== 'REFUSE_CANCEL'),
    )
    if (offers.every(offer => offer)) return { offer: offers[0]!, stay }
  }
  throw new Error(`Hotel ${hotel} has no room for a sample`)
}

/**
 * Each room takes two names, so these are enough for two rooms.
 */
const names = ['LIN/XIAO', 'WEAVER/ANN', 'CHEN/BO', 'RUIZ/TOMAS']

const keep = (hotel: number, sample: Pick<Sample, 'stage' | 'in' | 'days' | 'made' | 'member'>, rooms = 1) => {
  const { offer, stay } = findStay(hotel, sample.in, sample.days, rooms)
  // Has to agree with the price that `bookStay` works out itself, which for a stay without a
  // coupon is also the total times the rooms.
  const price = costOf(offer, stay, true).total * rooms
  const { member, stage, made, payUntil, paid, confirmed } = sampleOrder({ ...sample, vertical: 'hotel', price })
  bookStay({
    member,
    offer,
    stay,
    stage,
    made,
    payUntil,
    paid,
    confirmed,
    guests: names.slice(0, rooms * 2),
    contact: { name: member.user.real_name || member.user.nick_name, phone: member.account.phone, email: '' },
    arrival: '15:00 - 18:00',
  })
}

const [lantern, lodge] = [6, 5210]

/**
 * `in` counts days from today. With -40, even the latest day tried lies 11 days back, so the
 * finished stay is really over.
 */
export const makeHotelSamples = () => {
  keep(lantern, { stage: 'unpaid', in: 20, days: 2, made: 0.1 })
  keep(lodge, { stage: 'received', in: 24, days: 1, made: 5 })
  keep(lantern, { stage: 'ready', in: 12, days: 3, made: 90 }, 2)
  keep(lodge, { stage: 'done', in: -40, days: 2, made: 1400 })
  keep(lodge, { stage: 'cancelled', in: 3, days: 1, made: 200, member: 2 })
}
