import { mayBeOn } from '@/booking/order/may-be'
import type { Amount } from '@/service/money'
import { clockIn } from '@/service/time-text'
import { carIn } from './china/package-car'
import { carOf } from './international/cars'
import type { CarFacts } from './rented-car'
import type { RentalOrder } from './service'

/** Where and when a car is taken or left. */
export interface Stop {
  date: string
  time: string
  place: string
  address?: string
  lat?: Amount
  lng?: Amount
}

/** A car for a while, whichever channel it is from: as it can be booked, and once it is. */
export interface Rental {
  car: CarFacts
  from: Stop
  to: Stop
  days: number
}

export const momentOf = ({ date, time }: Pick<Stop, 'date' | 'time'>) => [date, time].filter(Boolean).join(' ')

/** The Chinese channel writes both in one. */
export const stopAt = ({ dateTime = '', place = '' }: { dateTime?: string; place?: string }): Stop => {
  const [date = '', time = ''] = dateTime.split(' ')
  return { date, time, place }
}

/** What one of them does not say speaks against nothing. */
export const maybeSameMoment = (one: Stop, other: Stop) => {
  const [time, otherTime] = [clockIn(one.time), clockIn(other.time)]
  return mayBeOn(one.date, other.date) && (!time || !otherTime || time === otherTime)
}

const orderedPackage = ({ car, travel }: NonNullable<RentalOrder['goods_info']>): Rental => ({
  car: carIn(car),
  from: stopAt({ ...travel?.pickup, place: travel?.pickup?.pickupCn }),
  to: stopAt({ ...travel?.dropoff, place: travel?.dropoff?.dropoffCn }),
  days: Number(travel?.days) || 0,
})

export const rentalOf = (order: RentalOrder): Rental => {
  if (order.goods_info) return orderedPackage(order.goods_info)
  const end = (at: 'pickup' | 'dropoff'): Stop => ({
    date: order[`${at}_date`] ?? '',
    time: order[`${at}_time`] ?? '',
    place: order[`${at}_name`] || order[`${at}_address`] || '',
    address: order[`${at}_address`],
    lat: order[`${at}_lat`],
    lng: order[`${at}_lng`],
  })
  const { vehicle_name = '', vehicle_info, image_url } = order
  return {
    car: carOf({ ...vehicle_info, vehicle_name, image_url }),
    from: end('pickup'),
    to: end('dropoff'),
    days: Number(order.days) || 0,
  }
}
