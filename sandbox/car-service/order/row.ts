/*
 * Renders a car order as a row in the order list, as a trip and as the full record. `rideAnswers`
 * closes over the ride and the entered contact, while order and language arrive with each call, so
 * the status and the drivers follow the stage of the order passed in.
 */
import type { CarRow, CarTrip } from '@/car-service/order/listed'
import type { CarOrder } from '@/car-service/service'
import { timeText } from '@/service/time-text'
import { begin, buttons, end, flag, madeAt, payable, priceOf } from '../../booking/listed'
import { canCancel } from '../../booking/lifecycle'
import { dueOnline, type Order, type OrderAnswers } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import type { Say } from '../../words'
import { priceOf as carPrice } from '../cars'
import type { Ride } from '../ride'
import { driversOf } from './drivers'

export interface Entered {
  address: string
  name: string
  phone: string
  message: string
}

const pickUp = ({ begins }: Order) => timeText(new Date(begins), 'YYYY-MM-DD HH:mm')

/**
 * One entry per day. The three car arrays run parallel, so index 1 is the same car in each.
 * `car_price` is for one car on that day, not multiplied by `car_num`.
 */
const byDay = ({ days, cars }: Ride, say: Say) =>
  days.map(({ route, day }) => ({
    title: say(route.name),
    car_title: cars.map(({ car }) => say(car.name)),
    car_num: cars.map(({ count }) => count),
    car_price: cars.map(({ car }) => carPrice(route, car, day)),
  }))

export const rideAnswers = (ride: Ride, { address, name, phone, message }: Entered): OrderAnswers => ({
  row: (order, say): CarRow => ({
    order_types: 'CAR_ORDER',
    order_id: order.id,
    create_at: madeAt(order),
    ...priceOf(order),
    order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    car_time: pickUp(order),
    address,
    price_list: byDay(ride, say),
    due_amount: dueOnline(order),
    button_cancel: flag(canCancel(order)),
    button_cancel_name: say(buttons.cancel),
    button_pay_name: say(buttons.pay),
  }),
  // The type leaves out `booking_day`, so whoever uses this answer has to add it to get a full
  // `CarTrip`.
  trip: (order, say): Omit<CarTrip, 'booking_day'> => ({
    order_types: 'CAR_ORDER',
    order_id: order.id,
    car_time: pickUp(order),
    price_list: byDay(ride, say),
  }),
  // `car_driver` is an empty list unless the stage is 'ready'. `num_date` counts the ride's days,
  // so a one-day trip gives 1.
  record: (order, say): CarOrder => ({
    ...payable(order),
    order_status_name: wordOf(order, say),
    currency_code: order.currency,
    start_date: begin(order),
    end_date: end(order),
    num_date: ride.days.length,
    car_time: pickUp(order),
    address,
    create_time: madeAt(order),
    contact_name: name,
    contact_phone: phone,
    stay_message: message,
    car_driver: driversOf(order, ride, say),
    price_list: byDay(ride, say),
    coupon_amount: 0,
    point_amount: 0,
  }),
})
