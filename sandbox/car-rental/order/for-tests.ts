import { recallRenter } from '@/booking/form/car-contact'
import type { BookingChannel, RentalWish } from '@/car-rental/order-form/offer'
import { chinaBooking } from '@/car-rental/order-form/china-booking'
import { internationalBooking } from '@/car-rental/order-form/international-booking'
import { findCars, keysOf } from '../for-tests'
import { accepts } from '../offers'
import type { Wanted } from '../searches'
import { driversOf } from '../drivers'
import { members } from '../../members'

/** A car whose supplier accepts the first member's first driver. */
export const findCar = (wanted?: Partial<Wanted>) =>
  findCars(wanted).offers.find(({ supplier }) => supplier.international && accepts(supplier, 38))!

const filled = async <Key extends object, Sent>(
  channel: BookingChannel<Key, Sent>,
  key: Key,
): Promise<RentalWish<Key, Sent>> => ({
  key,
  offer: (await channel.load(key)).data,
  driver: driversOf(members[0]!)[0]!,
  renter: {
    ...recallRenter(),
    name: 'Ann',
    email: 'ann@example.com',
    number: '13800000001',
    title: 'Ms',
    flight: 'VT 208',
    remark: '',
  },
  counts: [2, 0, 1],
})

/** Completed booking forms. */
export const quoteWish = (wanted?: Partial<Wanted>) => filled(internationalBooking, keysOf(findCar(wanted)).quote)
export const packageWish = (wanted: Partial<Wanted> = {}) =>
  filled(chinaBooking, keysOf(findCar({ currency: 'CNY', ...wanted })).package)
