import { readJsonList } from '@/service/read-json'
import type { ChosenCar, DayChoice, Trip } from '../route'

/** A trip in a page's query. `date_list` has the route of each day as JSON. */
export interface TripQuery {
  route_id: string
  region_id?: string
  start_date: string
  end_date: string
  date_list: string
}

export interface RideQuery extends TripQuery {
  route_car_list: string
  days: string
  place_name: string
}

/** `region_id` stays undefined if the query has none, so that requests leave it out. */
export const tripOf = ({ route_id = '', region_id, start_date, end_date, date_list }: TripQuery): Trip => ({
  route_id,
  region_id,
  start_date,
  end_date,
  date_list: readJsonList<DayChoice>(date_list),
})

export const carsOf = ({ route_car_list }: RideQuery) => readJsonList<ChosenCar>(route_car_list)
