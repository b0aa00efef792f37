/*
 * Derives the drivers of a confirmed ride from the order id and each car's position, so that
 * repeated reads of an order give the same people, phones and plates.
 */
import type { Order } from '../../booking/order'
import type { Say } from '../../words'
import type { Ride } from '../ride'

/**
 * Order 12 starts at index 12 % 5 = 2, and its first plate number is 12 × 37 = 444, padded to
 * 00444.
 */
const names = ['Zhou Wei', 'Chen Jie', 'Wang Lei', 'Li Na', 'Sun Hao']

/** A driver for each car, assigned once the booking is confirmed. */
export const driversOf = ({ id, stage }: Order, { cars }: Ride, say: Say) =>
  stage === 'ready'
    ? cars
        .flatMap(({ car, count }) => Array.from({ length: count }, () => car))
        .map((car, index) => ({
          driver_id: 100 + index,
          driver_name: names[(Number(id) + index) % names.length]!,
          driver_phone: `139 0000 ${String(2210 + index)}`,
          car_brand: say(car.name),
          car_number: `A·${String((Number(id) * 37 + index * 11) % 100_000).padStart(5, '0')}`,
        }))
    : []
