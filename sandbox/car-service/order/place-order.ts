/*
 * Turns a submitted car request into a stored order. `takeRide` reads the days, then the cars for
 * these days, then the pick-up and contact, and answers with the first refusal that applies.
 * `keep` runs once they have passed and takes the price from the parsed ride.
 */
import type { SentRide } from '@/car-service/service'
import { refuse, type Arrived, type Caller } from '../../commands'
import { keepOrder } from '../../booking/order'
import { reasons } from '../../booking/words'
import type { Member } from '../../members'
import { sayIn, type Words } from '../../words'
import { readCars, readDays, totalOf, type Ride, type RideDay } from '../ride'
import { carReasons } from '../words'
import { rideAnswers } from './row'

const hour = 3600_000

/** The time of the pick-up on the first day. Undefined for an invalid text. */
const pickUpAt = ([first]: RideDay[], time: string) => {
  // 9:30 and 09:30 both match, 24:00 doesn't. Without a match, the empty array leaves `minutes`
  // undefined.
  const [, hours, minutes] = /^([01]?\d|2[0-3]):([0-5]\d)$/.exec(time) ?? []
  // The text '00' is truthy, so 00:00 counts as a valid time. Copying the date keeps `setHours`
  // from changing the ride's day.
  return minutes ? new Date(first!.day).setHours(Number(hours), Number(minutes)) : undefined
}

/**
 * Payment is due within 24 hours or by the pick-up, whichever comes first: a ride that begins in 5
 * hours must be paid within 5.
 */
const keep = (ride: Ride, begins: number, request: Arrived<SentRide>, member: Member) => {
  const made = Date.now()
  const price = totalOf(ride)
  return keepOrder({
    member,
    vertical: 'car',
    made,
    payUntil: Math.min(made + 24 * hour, begins),
    begins,
    ends: new Date(ride.days.at(-1)!.day).setHours(23, 59),
    currency: 'CNY',
    total: price,
    price,
    cancelTerms: 'FREE_CANCEL',
    spent: { points: 0 },
    earns: 0,
    answers: rideAnswers(ride, {
      address: request.address,
      name: request.contact_name,
      phone: request.contact_phone,
      message: request.stay_message ?? '',
    }),
  })
}

export const takeRide = (request: Arrived<SentRide>, member: Member, { language }: Caller) => {
  const refusal = (reason: Words) => refuse(sayIn(language)(reason))
  const days = readDays(request)
  if (!days) return refusal(carReasons.noRoute)
  const cars = readCars(days, request.route_car_list)
  if (!cars) return refusal(carReasons.noCar)
  const begins = pickUpAt(days, request.car_time_select)
  if (!begins || !request.address?.trim()) return refusal(carReasons.pickUp)
  if (begins < Date.now()) return refusal(carReasons.tooSoon)
  if (!request.contact_name?.trim() || !request.contact_phone?.trim()) return refusal(reasons.contact)
  return { succeed: 1, data: { order_id: keep({ days, cars }, begins, request, member).id } }
}
