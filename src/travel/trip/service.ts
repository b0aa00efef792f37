import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, type Answer } from '@/service/requests'

/** A plain package, booked with a deposit per guest. Prices are in CNY; long texts have markup. */
export interface Trip {
  title: string
  vice_title: string
  img_slide_s: string[]
  /** In Unix seconds; 0 if the sale has no end. */
  end_time: Flag
  agent_name: string
  product_number: string
  browse_num: Flag
  remain_num: Flag
  play_ball_price: Amount
  book_amount: Amount
  days: Flag
  brief: string
  item_info: { item_name: string }[]
  hotel_info: { hotel_name: string }[]
  /** The titles of the days. */
  trips_list: { trips_name: string }[]
  characteristic: string
  comment_list: { user_name: string; title: string; score: Flag; content: string }[]
  trip_info: { days: Flag; trip_info: string }[]
  cost_explain: string
  process: string
  reservation_explain: string
  cancel_rule: string
  share_info: { title: string; url: string; content: string; image: string }
}

export interface TripRequest {
  tourism_id: string
  player_name: string
  player_phone: string
  area_code: string
  player_email: string
  begin_date: string
  adult_num: number
  order_remark: string
}

export interface TripCommands {
  PRE_SEEK_TOURISM_INFO: { sends: { tourism_id: string }; answers: Answer<Trip> }
  CREATE_TRIP_ORDER: { sends: TripRequest & { order_from: number }; answers: Answer<{ order_id: string }> }
}

export const askTrip = createAsk<TripCommands>({
  PRE_SEEK_TOURISM_INFO: {
    data: {
      img_slide_s: [],
      item_info: [{}],
      hotel_info: [{}],
      trips_list: [{}],
      comment_list: [{}],
      trip_info: [{}],
      share_info: {},
    },
  },
  CREATE_TRIP_ORDER: { data: {} },
})
