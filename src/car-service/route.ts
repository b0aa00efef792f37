import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'

/** Routes and cars as the service describes them. */

/** A package that goes well with a route. Without a price it is quoted by phone. */
export interface Package {
  activity_id: Flag
  img: string
  activity_name: string
  subtitle?: string
  /** In CNY. */
  play_ball_price?: Amount
}

/** On the car home. */
export interface RouteCard {
  route_id: Flag
  route_img: string
  route_addr: string
  route_name: string
  score?: Amount
  eval_count?: Amount
  currency: string
  price: Amount
}

export interface City {
  title: string
  list: RouteCard[]
}

/** As it is offered on one day of a trip. */
export interface DayRoute {
  booking_date_str: string
  route_id: Flag
  route_name: string
  eval_count?: Amount
  route_explain: string
  route_img: string
  route_addr: string
  /** Names of the kinds of cars that drive it. */
  car_type: string[]
  currency_code: string
  min_price: Amount
  recommend_list: Package[]
}

export interface RouteInfo {
  route_id: Flag
  route_name: string
  score?: Amount
  route_addr: string
  /** Markup. */
  route_explain: string
  route_img: string[]
  recommend_data: Package[]
}

interface Car {
  route_car_id: Flag
  car_title: string
  people_num: Amount
  /** Pieces of luggage. */
  res_num: Amount
  img_list: string[]
  /** For one car, on all its days, in CNY: what an order reckons with. */
  price_sum: Amount
}

/** On one route, for one day. */
export interface DayCar extends Car {
  /** As the reader is told it. */
  currency: string
  price: Amount
}

/** On a trip, with its price for each day. */
export interface TripCar extends Car {
  car_price_list: Amount[]
}

/** Which route is driven on which day. */
export interface DayChoice {
  booking_date: string
  route_id: Flag
  /** The places of the day in the trip, and of the route in the day. */
  index?: number
  idx?: number
}

/** So many cars of one kind. */
export interface ChosenCar {
  route_car_id: Flag
  route_car_num: number
}

/** A trip as the service is asked about it: one of the two identifiers says what was searched for. */
export interface Trip {
  route_id: string
  region_id?: string
  start_date: string
  end_date: string
  date_list: DayChoice[]
}
