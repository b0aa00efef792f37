import type { PayableOrder } from '@/booking/pay/usual-pay'
import type { PriceTable } from '@/pickers/calendar/prices'
import type { FoundRegion } from '@/pickers/places/found-place'
import { asks, type Answer } from '@/service/requests'

export interface SkiOrder extends PayableOrder {
  skiing_name: string
  booking_plan_name: string
  booking_num: number
  booking_date: string
}

/** What a typed text finds. */
export interface SkiKeywordResults {
  region_list: FoundRegion[]
  skiing_list: { skiing_id: string; skiing_name: string }[]
}

export interface Resort {
  skiing_name: string
  skiing_name_en?: string
  full_address: string
  longitude: number | string
  latitude: number | string
}

export interface SkiCommands {
  GET_SKIING_INFO: { sends: { skiing_id: string; booking_date: string }; answers: Answer<Resort> }
  SKIING_KEYWORD_SEARCH: { sends: { language: string; keyword: string }; answers: Answer<SkiKeywordResults> }
  ORDER_DETAIL: { sends: { order_id: string }; answers: Answer<SkiOrder> }
  GET_SKIING_DATE_PRICE: { sends: { skiing_id: string }; answers: Answer<PriceTable> }
}

export const askSki = asks<SkiCommands>({
  GET_SKIING_INFO: { data: {} },
  SKIING_KEYWORD_SEARCH: { data: { region_list: [{}], skiing_list: [{}] } },
  ORDER_DETAIL: { data: {} },
  GET_SKIING_DATE_PRICE: { data: {} },
})
