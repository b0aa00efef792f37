import type { CarRow, CarTrip } from '@/car-service/order/listed'
import type { CarOrder } from '@/car-service/service'
import { timeText } from '@/service/time-text'
import { buttons, flag, madeAt, payable, priceOf } from '../../booking/listed'
import { canCancel } from '../../booking/life'
import { dueOnline, type Order, type Told } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import type { Words } from '../../words'

const pickUp = ({ begins }: Order) => timeText(new Date(begins), 'YYYY-MM-DD HH:mm')

/** The same cars on each of its days. */
export const rideOn = (route: { name: Words; car: Words; cars: number; from: Words; days?: number }): Told => {
  const eachDay = <Day>(day: Day) => Array.from({ length: route.days ?? 1 }, () => day)
  return {
    row: (order, say): CarRow => ({
      order_types: 'CAR_ORDER',
      order_id: order.id,
      create_at: madeAt(order),
      ...priceOf(order),
      order_status: codeOf(order),
      order_status_name: wordOf(order, say),
      car_time: pickUp(order),
      address: say(route.from),
      price_list: eachDay({ car_title: eachDay(say(route.car)), car_num: eachDay(route.cars) }),
      due_amount: dueOnline(order),
      button_cancel: flag(canCancel(order)),
      button_cancel_name: say(buttons.cancel),
      button_pay_name: say(buttons.pay),
    }),
    trip: (order, say): Omit<CarTrip, 'booking_day'> => ({
      order_types: 'CAR_ORDER',
      order_id: order.id,
      car_time: pickUp(order),
      price_list: eachDay({ title: say(route.name) }),
    }),
    record: (order, say): CarOrder => ({
      ...payable(order),
      currency_code: order.currency,
      car_time: pickUp(order),
      address: say(route.from),
      price_list: eachDay({ title: say(route.name) }),
    }),
  }
}
