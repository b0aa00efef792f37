import type { Order } from '../../booking/order'
import type { Say } from '../../words'
import type { Ride } from '../ride'

const names = ['Zhou Wei', 'Chen Jie', 'Wang Lei', 'Li Na', 'Sun Hao']

/** Who drives is known once the booking is confirmed: one for each car. */
export const drivesOff = ({ id, stage }: Order, { cars }: Ride, say: Say) =>
  stage === 'ready'
    ? cars
        .flatMap(({ car, count }) => Array.from({ length: count }, () => car))
        .map((car, place) => ({
          driver_id: 100 + place,
          driver_name: names[(Number(id) + place) % names.length]!,
          driver_phone: `139 0000 ${String(2210 + place)}`,
          car_brand: say(car.name),
          car_number: `A·${String((Number(id) * 37 + place * 11) % 100_000).padStart(5, '0')}`,
        }))
    : []
