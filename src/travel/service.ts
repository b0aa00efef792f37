import { asks, type Answer } from '@/service/requests'

/** A combo on sale for a short time; prices in CNY. */
export interface FlashCombo {
  wxa_id: number
  title_img: string
  /** Whole seconds until the sale ends. */
  surplus_time: number
  combo_name: string
  combo_vice_title: string
  region_name: string
  special_price: number
  combo_price: number
}

export interface TravelCommands {
  GET_ACTIVITY_LIST_V3: { sends: { plan_type: 'COURSE' }; answers: Answer<{ limit_discount: FlashCombo[] }> }
}

export const askTravel = asks<TravelCommands>({ GET_ACTIVITY_LIST_V3: { data: { limit_discount: [{}] } } })
