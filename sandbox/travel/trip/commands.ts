/*
 * Shows a trip to members and takes their orders for it. Both commands look the trip up first and
 * refuse if it is gone. An order must then pass faultOf before book works out its dates and
 * amounts and keeps it.
 */
import { readDay, today } from '@/service/days'
import type { TripCommands, TripRequest } from '@/travel/trip/service'
import { accept } from '../../booking/lifecycle'
import { keepOrder } from '../../booking/order'
import { reasons } from '../../booking/words'
import { forMembers, refuse, type Answers, type Arrived } from '../../commands'
import type { Member } from '../../members'
import { sayIn, type Words } from '../../words'
import { holidayOf, type Holiday } from '../catalogue'
import { holidayReasons } from '../order/reasons'
import { travelOrderAnswers } from '../order/row'
import { tripRecord } from './record'
import { depositOf, placesLeft } from './terms'

const hour = 3600_000
const chinese = '1'

/**
 * The ID of a golf package or flash sale counts as not found, so these cannot be ordered as trips.
 */
const tripOf = (id: string) => {
  const holiday = holidayOf(id)
  return holiday?.kind === 'TRAVEL' ? holiday : undefined
}

/**
 * Returns the first fault in the order day, guests, contact, or undefined if there is none. The
 * function book reads the same fields without checking them again.
 */
const faultOf = (trip: Holiday, request: Arrived<TripRequest>, language: string): Words | undefined => {
  const day = readDay(request.begin_date)
  const guests = Number(request.adult_num)
  if (!day || day < today()) return holidayReasons.day
  // Fractions and text that is not a number fail the integer test. If placesLeft gives 0, the
  // limit is 100 guests.
  if (!Number.isInteger(guests) || guests < 1 || guests > (placesLeft(trip) || 100)) return holidayReasons.guests
  if (!request.player_name || !request.player_phone || !request.area_code) return reasons.contact
  // An email address is optional only for customers using Chinese.
  if (!request.player_email && language !== chinese) return reasons.contact
}

/** The price comes from the package, not from the request. */
const book = (trip: Holiday, request: Arrived<TripRequest>, member: Member) => {
  const guests = Number(request.adult_num)
  const begins = readDay(request.begin_date)!
  // The times are offsets from the start of the first day. With two nights the order begins after
  // 10 hours and ends after 2 * 24 + 18 = 66, which is 18:00 on the third day. Payment is open for
  // 72 hours.
  const order = keepOrder({
    member,
    vertical: 'trip',
    made: Date.now(),
    payUntil: Date.now() + 72 * hour,
    begins: begins.getTime() + 10 * hour,
    ends: begins.getTime() + (trip.nights * 24 + 18) * hour,
    currency: 'CNY',
    total: trip.price * guests,
    price: depositOf(trip) * guests,
    cancelTerms: 'CONDITION_CANCEL',
    spent: { points: 0 },
    earns: 0,
    answers: travelOrderAnswers(trip, {
      people: guests,
      name: request.player_name,
      phone: `+${request.area_code} ${request.player_phone}`,
      email: request.player_email,
      remark: request.order_remark,
    }),
  })
  // With no deposit to pay, nothing would move the order on later, so it is accepted at once.
  if (!order.price) accept(order, [])
  return order
}

export const trips: Answers<TripCommands> = {
  PRE_SEEK_TOURISM_INFO: forMembers(({ tourism_id }, _, { language }) => {
    const say = sayIn(language)
    const trip = tripOf(tourism_id)
    return trip ? { succeed: 1, data: tripRecord(trip, say) } : refuse(say(holidayReasons.gone))
  }),
  CREATE_TRIP_ORDER: forMembers((request, member, { language }) => {
    const trip = tripOf(request.tourism_id)
    // A missing trip always yields a fault, so book is reached only with a trip.
    const fault = trip ? faultOf(trip, request, language) : holidayReasons.gone
    return fault ? refuse(sayIn(language)(fault)) : { succeed: 1, data: { order_id: book(trip!, request, member).id } }
  }),
}
