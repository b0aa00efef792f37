import type { RentalOrder } from '@/car-rental/service'
import { timeText } from '@/service/time-text'
import { begin, end, madeAt } from '../../booking/listed'
import type { Order } from '../../booking/order'
import { codeOf } from '../../booking/stages'
import type { Say, Words } from '../../words'

/** Rented cars have lists of their own, and rows that each channel tells in its own way. */
export interface RentedCar extends Order {
  vertical: 'rental'
  car: Words
  place: Words
}
export const isRented = (order: Order): order is RentedCar => order.vertical === 'rental'

const clock = (time: number) => timeText(new Date(time), 'HH:mm')

/** Both channels rent out the same cars, and tell of them in their own ways. */
export const rentalRow = (order: RentedCar, say: Say, chinese: boolean): RentalOrder => {
  const [car, place] = [say(order.car), say(order.place)]
  const row = { order_sn: order.sn, status: codeOf(order), create_time: madeAt(order) }
  return chinese
    ? {
        ...row,
        total_amount: order.total,
        goods_info: {
          car: { carName: car },
          travel: {
            pickup: { dateTime: `${begin(order)} ${clock(order.begins)}`, pickupCn: place },
            dropoff: { dateTime: `${end(order)} ${clock(order.ends)}`, dropoffCn: place },
          },
        },
      }
    : {
        ...row,
        vehicle_name: car,
        pickup_date: begin(order),
        pickup_time: clock(order.begins),
        pickup_address: place,
        dropoff_date: end(order),
        dropoff_time: clock(order.ends),
        dropoff_address: place,
        currency: order.currency,
        total_price: order.total,
      }
}
