import type { PayableOrder } from '@/booking/pay/usual-pay'
import type { PriceTable } from '@/pickers/calendar/prices'
import type { Amount } from '@/service/money'
import { asks, type Answer } from '@/service/requests'

export interface SkiOrder extends PayableOrder {
  skiing_name: string
  plan_name: string
  /** Of one ticket. */
  price: Amount
  booking_num: number
  booking_date: string
}

export interface SkiCommands {
  ORDER_DETAIL: { sends: { order_id: string }; answers: Answer<SkiOrder> }
  GET_SKIING_DATE_PRICE: { sends: { skiing_id: string }; answers: Answer<PriceTable> }
}

export const askSki = asks<SkiCommands>()
