import type { PayableOrder } from '@/booking/pay/usual-pay'
import type { PriceTable } from '@/pickers/calendar/prices'
import { asks, type Answer } from '@/service/requests'

export interface SkiOrder extends PayableOrder {
  skiing_name: string
  booking_plan_name: string
  booking_num: number
  booking_date: string
}

export interface SkiCommands {
  ORDER_DETAIL: { sends: { order_id: string }; answers: Answer<SkiOrder> }
  GET_SKIING_DATE_PRICE: { sends: { skiing_id: string }; answers: Answer<PriceTable> }
}

export const askSki = asks<SkiCommands>({ ORDER_DETAIL: { data: {} }, GET_SKIING_DATE_PRICE: { data: {} } })
