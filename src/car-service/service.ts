import type { PayableOrder } from '@/booking/pay/usual-pay'
import type { PriceTable } from '@/pickers/calendar/prices'
import { asks, type Answer } from '@/service/requests'

export interface CarOrder extends PayableOrder {
  car_time: string
  address: string
  price_list: { title: string }[]
}

export interface CarServiceCommands {
  ORDER_CAR_INFO: { sends: { order_id: string }; answers: Answer<CarOrder> }
  GET_ROUTE_PRICE: { sends: { route_id: string }; answers: Answer<PriceTable> }
}

export const askCarService = asks<CarServiceCommands>({
  ORDER_CAR_INFO: { data: { price_list: [{}] } },
  GET_ROUTE_PRICE: { data: {} },
})
