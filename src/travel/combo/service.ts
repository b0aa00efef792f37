import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, type Answer } from '@/service/requests'

/** A course or ski resort related to a combo. */
export interface Related {
  id: Flag
  type: string
  image: string
  evaluate_star: Flag
  score: Amount
  name: string
  name_en?: string
}

/** A holiday on flash sale, bought now and dated later. Prices are in CNY; long texts have markup. */
export interface Combo {
  wxa_id: Flag
  combo_no: string
  combo_name: string
  combo_vice_title: string
  title_img: string
  special_price: Amount
  min_quantity: Flag
  /** Start and end of the sale, with the time of day. */
  start_time: string
  end_time: string
  /** The first and last day of use. */
  start_vaild_time: string
  end_vaild_time: string
  combo_detail: string
  act_rule: string
  course_intr: string
  relation_list: Related[]
  share_url: string
}

export interface ComboRequest {
  combo_id: string
  quantity: number
  linker_name: string
  area_code: string
  tel: string
  order_remark: string
}

export interface ComboCommands {
  COMBO_DETAIL: { sends: { combo_id: string }; answers: Answer<Combo> }
  COMBO_SUBMIT_ORDER: {
    sends: ComboRequest & { special_buy: 1; order_from: number }
    answers: Answer<{ order_id: string }>
  }
}

export const askCombo = createAsk<ComboCommands>({
  COMBO_DETAIL: { data: { relation_list: [{}] } },
  COMBO_SUBMIT_ORDER: { data: {} },
})
