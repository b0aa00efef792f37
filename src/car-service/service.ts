import type { PayableOrder } from '@/booking/pay/usual-pay'
import type { PriceTable } from '@/pickers/calendar/prices'
import type { FoundRegion } from '@/pickers/places/found-place'
import { asks, type Answer } from '@/service/requests'

export interface CarOrder extends PayableOrder {
  car_time: string
  address: string
  price_list: { title: string }[]
}

/** What a typed text finds. */
export interface CarKeywordResults {
  place_list: FoundRegion[]
  route_list: { route_id: string; route_name: string }[]
}

export interface CarServiceCommands {
  CAR_KEYWORD_SEARCH: { sends: { language: string; keyword: string }; answers: Answer<CarKeywordResults> }
  ORDER_CAR_INFO: { sends: { order_id: string }; answers: Answer<CarOrder> }
  GET_ROUTE_PRICE: { sends: { route_id: string }; answers: Answer<PriceTable> }
}

export const askCarService = asks<CarServiceCommands>({
  CAR_KEYWORD_SEARCH: { data: { place_list: [{}], route_list: [{}] } },
  ORDER_CAR_INFO: { data: { price_list: [{}] } },
  GET_ROUTE_PRICE: { data: {} },
})
