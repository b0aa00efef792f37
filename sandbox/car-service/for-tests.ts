/*
 * Builds a filled-in order form for the tests, with consecutive days and their routes from the
 * sample generator and the first car that is free on all of them. Fields in `more` replace whole
 * top-level fields.
 */
import type { RideWish } from '@/car-service/order-form/ride-form'
import { dayText } from '@/service/days'
import { daysFrom } from './order/samples'
import { carsFor } from './ride'

/** A completed order form for a trip in Sanya. */
export const wantedRide = ({
  days: count = 1,
  ahead = 20,
  ...more
}: { days?: number; ahead?: number } & Partial<RideWish> = {}): RideWish => {
  // With `days: 2` the trip runs from today + 20 to today + 21.
  const days = daysFrom(ahead, count)
  return {
    trip: {
      route_id: String(days[0]!.route.id),
      start_date: dayText(days[0]!.day),
      end_date: dayText(days.at(-1)!.day),
      date_list: days.map(({ day, route }) => ({ booking_date: dayText(day), route_id: String(route.id) })),
    },
    cars: [{ route_car_id: String(carsFor(days)[0]!.id), route_car_num: 1 }],
    time: '09:30',
    address: 'Phoenix Airport',
    contact: { name: 'Ann', code: '86', number: '13800000001' },
    message: '',
    ...more,
  }
}
