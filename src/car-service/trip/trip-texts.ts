import { readBody } from '@/phone/http'
import type { ChosenCar, DayChoice, Trip } from '../route'

/** A trip on its way from page to page: what it was searched by, its days, and a route for each of them as JSON. */
export interface TripTexts {
  route_id: string
  region_id?: string
  start_date: string
  end_date: string
  date_list: string
}

export interface RideTexts extends TripTexts {
  route_car_list: string
  days: string
  place_name: string
}

const listIn = <Row>(text = ''): Row[] => {
  const list = readBody(text)
  return Array.isArray(list) ? (list as Row[]) : []
}

/** Where a page was opened with a route alone, the region stays away from the requests too. */
export const tripOf = ({ route_id = '', region_id, start_date, end_date, date_list }: TripTexts): Trip => ({
  route_id,
  region_id,
  start_date,
  end_date,
  date_list: listIn<DayChoice>(date_list),
})

export const carsOf = ({ route_car_list }: RideTexts) => listIn<ChosenCar>(route_car_list)
