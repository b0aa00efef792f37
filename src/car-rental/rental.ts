import { mayBeSameDay } from '@/booking/order/order-matching'
import type { Amount } from '@/service/money'
import { timeOfDayIn } from '@/service/time-of-day'
import { packageCar } from './china/package-car'
import { carOf } from './international/cars'
import type { CarFacts } from './found-cars'
import type { RentalOrder } from './service'

/** Pick-up or return of a rental. */
export interface Handover {
  date: string
  time: string
  place: string
  address?: string
  lat?: Amount
  lng?: Amount
}

/** A rental of either channel, before and after booking. */
export interface Rental {
  car: CarFacts
  from: Handover
  to: Handover
  days: number
}

export const momentText = ({ date, time }: Pick<Handover, 'date' | 'time'>) => [date, time].filter(Boolean).join(' ')

/** The Chinese channel sends date and time as one text. */
export const handoverAt = ({ dateTime, place }: { dateTime?: string; place?: string }): Handover => {
  const [date = '', time = ''] = (dateTime || '').split(' ')
  return { date, time, place: place || '' }
}

/** A missing date or time counts as a match. */
export const maybeSameMoment = (one: Partial<Handover>, other: Partial<Handover> = {}) => {
  const [time, otherTime] = [one, other].map(({ time = '' }) => timeOfDayIn(time))
  return mayBeSameDay(one.date, other.date) && (!time || !otherTime || time === otherTime)
}

const orderedPackage = ({ car, travel }: NonNullable<RentalOrder['goods_info']>): Rental => ({
  car: packageCar(car),
  from: handoverAt({ ...travel?.pickup, place: travel?.pickup?.pickupCn }),
  to: handoverAt({ ...travel?.dropoff, place: travel?.dropoff?.dropoffCn }),
  days: Number(travel?.days) || 0,
})

export const rentalOf = (order: RentalOrder): Rental => {
  if (order.goods_info) return orderedPackage(order.goods_info)
  const end = (at: 'pickup' | 'dropoff'): Handover => ({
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
