import type { PayableOrder } from '@/booking/pay/usual-pay'
import type { PriceTable } from '@/pickers/calendar/prices'
import type { FoundRegion } from '@/pickers/places/found-place'
import type { Amount } from '@/service/money'
import { createAsk, type Answer } from '@/service/requests'
import type { ChosenCar, City, DayCar, DayRoute, RouteInfo, Trip, TripCar } from './route'

export interface CarOrder extends PayableOrder {
  order_status_name: string
  start_date: string
  end_date: string
  num_date: Amount
  /** With or without the date. */
  car_time: string
  address: string
  create_time: string
  contact_name: string
  contact_phone: string
  stay_message?: string
  /** The fields of a driver's record are undocumented. */
  car_driver?: Record<string, unknown>[]
  /** The route and cars of each day. The three lists have one entry for each car model. */
  price_list: { title: string; car_title: string[]; car_num: Amount[]; car_price: Amount[] }[]
  coupon_amount?: Amount
  point_amount?: Amount
}

interface CarKeywordResults {
  place_list: FoundRegion[]
  route_list: { route_id: string; route_name: string }[]
}

export interface TripCars {
  car_list: TripCar[]
  everyday_list: {
    days: Amount
    /** The departure city. */
    place_name: string
    start_date: string
    end_date: string
    route_list: { route_name: string }[]
  }
}

/** The price of a trip before booking, in CNY. */
export interface TripPrice {
  /** Markup. */
  base_info: { car_rule: string; car_rule_cancel: string }
  everyday_list: {
    price_list: {
      route_name: string
      car_price_list: { route_car_name: string; route_car_num: Amount; real_price: Amount }[]
    }[]
    price_all: Amount
  }
}

export interface SentRide extends Trip {
  language: string
  route_car_list: ChosenCar[]
  car_time_select: string
  address: string
  contact_name: string
  contact_phone: string
  stay_message: string
  order_from: number
}

export interface CarServiceCommands {
  CAR_KEYWORD_SEARCH: { sends: { language: string; keyword: string }; answers: Answer<CarKeywordResults> }
  ORDER_CAR_INFO: { sends: { order_id: string }; answers: Answer<CarOrder> }
  GET_ROUTE_PRICE: { sends: { route_id: string }; answers: Answer<PriceTable> }
  GET_CAR_INDEX: { sends: object; answers: Answer<City[]> }
  GET_ROUTE_INFO: {
    sends: { route_id: string; start_date: string }
    answers: Answer<{ route_info: RouteInfo; car_list: DayCar[] }>
  }
  /** Routes by date. Days without routes are missing. */
  SEARCH_ROUTE_LIST: {
    sends: { start_date: string; end_date: string; route_id?: string; region_id?: string }
    answers: Answer<Record<string, DayRoute[]>>
  }
  /** This and the next two are sent without the common fields. */
  SEARCH_CAR_LIST: { sends: Trip & { language: string; keyword?: string }; answers: Answer<TripCars> }
  BEFORE_ORDER_DATA: {
    sends: Trip & { language: string; route_car_list: ChosenCar[] }
    answers: Answer<TripPrice>
  }
  SUBMIT_ROUTE_CAR_ORDER: { sends: SentRide; answers: Answer<{ order_id?: string }> }
}

export const askCarService = createAsk<CarServiceCommands>({
  CAR_KEYWORD_SEARCH: { data: { place_list: [{}], route_list: [{}] } },
  ORDER_CAR_INFO: { data: { 'car_driver?': [{}], price_list: [{ car_title: [], car_num: [], car_price: [] }] } },
  GET_ROUTE_PRICE: { data: {} },
  GET_CAR_INDEX: { data: [{ list: [{}] }] },
  GET_ROUTE_INFO: { data: { route_info: { route_img: [], recommend_data: [{}] }, car_list: [{ img_list: [] }] } },
  SEARCH_ROUTE_LIST: { data: {} },
  SEARCH_CAR_LIST: {
    data: { car_list: [{ img_list: [], car_price_list: [] }], everyday_list: { route_list: [{}] } },
  },
  BEFORE_ORDER_DATA: { data: { base_info: {}, everyday_list: { price_list: [{ car_price_list: [{}] }] } } },
  SUBMIT_ROUTE_CAR_ORDER: { data: {} },
})
