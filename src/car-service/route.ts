import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'

/** Routes and cars as the service describes them. */

/** A package recommended with a route. Without a price, it is quoted by phone. */
export interface Package {
  activity_id: Flag
  img: string
  activity_name: string
  subtitle?: string
  /** In CNY. */
  play_ball_price?: Amount
}

/** A route on the car home. */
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

/** A route as offered on one day of a trip. */
export interface DayRoute {
  booking_date_str: string
  route_id: Flag
  route_name: string
  eval_count?: Amount
  route_explain: string
  route_img: string
  route_addr: string
  /** Names of the available car models. */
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
  /** For one car and all days, in CNY. Orders are charged by this price. */
  price_sum: Amount
}

/** A car for one route and one day. */
export interface DayCar extends Car {
  /** The price as displayed. */
  currency: string
  price: Amount
}

/** A car for a whole trip, with its price for each day. */
export interface TripCar extends Car {
  car_price_list: Amount[]
}

/** The route chosen for a day. */
export interface DayChoice {
  booking_date: string
  route_id: Flag
  /** Positions of the day in the trip, and of the route in the day's list. */
  index?: number
  idx?: number
}

export interface ChosenCar {
  route_car_id: Flag
  route_car_num: number
}

/** A trip as requests send it. One of the two identifiers is that of the destination. */
export interface Trip {
  route_id: string
  region_id?: string
  start_date: string
  end_date: string
  date_list: DayChoice[]
}
