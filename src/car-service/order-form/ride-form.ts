import type { CarContact } from '@/booking/form/car-contact'
import { mayBeSameDay, mayEqual, type IsNew } from '@/booking/order/order-matching'
import { madeFrom, type OrderForm } from '@/booking/order/ordering'
import { latestOrders } from '@/booking/order/service'
import { checkoutPages } from '@/checkout/pages'
import { languageCode } from '@/locales/languages'
import { openPage, redirectTo } from '@/phone/pages'
import { $getSystemInfo } from '@/service/order-origin'
import { succeeded } from '@/service/requests'
import { timeOfDayIn } from '@/service/time-of-day'
import type { CarRow } from '../order/listed'
import { carPay } from '../order/pay'
import { carOrderStates } from '../order/states'
import { asMember, carServicePages } from '../pages'
import type { ChosenCar, Trip } from '../route'
import { askCarService } from '../service'

export interface RideWish {
  trip: Trip
  cars: ChosenCar[]
  /** Pick-up time on the first day, as hour:minute. */
  time: string
  address: string
  contact: CarContact
  message: string
}

/** What identifies an order. Its record has no identifiers of routes and cars. */
interface Ride {
  day?: string
  days?: number
  time?: string
  address?: string
}

const chinaCode = '86'
/** The service has no field for dialling codes, so foreign numbers are repeated in full in the message. */
const messageWith = ({ contact: { code, number }, message }: RideWish) =>
  code === chinaCode ? message : [message, `+${code} ${number}`].filter(Boolean).join('\n')

/** Missing fields count as a match. */
const mayMatch = ({ car_time, address, price_list, order_status }: CarRow, ride: Ride) =>
  carOrderStates[order_status]?.tab !== 'cancelled' &&
  mayEqual(car_time && timeOfDayIn(car_time), ride.time) &&
  mayEqual(address?.trim(), ride.address?.trim()) &&
  mayEqual(price_list?.length, ride.days)

const findRide = async (ride: Ride, isNew: IsNew) => {
  const rows = (await latestOrders<CarRow>('CAR_ORDER')).filter(row => isNew(row.order_id) && mayMatch(row, ride))
  for (const { order_id } of rows) {
    const answer = await carPay.load({ order_id })
    if (!succeeded(answer) || mayBeSameDay(answer.data.start_date, ride.day)) return String(order_id)
  }
}

const request = (wish: RideWish) => {
  const { trip, cars, time, address, contact } = wish
  return {
    language: languageCode(),
    car_time_select: time,
    contact_name: contact.name,
    contact_phone: contact.number,
    address,
    stay_message: messageWith(wish),
    order_from: $getSystemInfo(),
    ...trip,
    route_car_list: cars,
  }
}

export const rideForm: OrderForm<RideWish, Ride> = {
  kind: 'car',
  asMember,
  whatOf: ({ trip, time, address }) => ({ day: trip.start_date, days: trip.date_list.length, time, address }),
  request,
  make: async wish => {
    return madeFrom(await askCarService('SUBMIT_ROUTE_CAR_ORDER', request(wish)))
  },
  find: findRide,
  order: carPay,
  next: {
    due: order_id => openPage(checkoutPages.carPay, { order_id }),
    paid: order_id => redirectTo(checkoutPages.carPaid, { order_id }),
    booked: order_id => redirectTo(carServicePages.orderDetail, { order_id }),
  },
}
