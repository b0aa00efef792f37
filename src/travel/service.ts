import type { Id } from '@/service/id'
import { saleEnd } from '@/booking/offers/offered'
import type { PayableOrder } from '@/booking/pay/usual-pay'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, succeeded, type Answer } from '@/service/requests'

/** A combo on flash sale; prices are in CNY. */
export interface FlashCombo {
  wxa_id: Id
  title_img: string
  /** Seconds until the sale ends. */
  surplus_time: Amount
  combo_name: string
  combo_vice_title: string
  region_name: string
  special_price: Amount
  combo_price: Amount
}

/** Adds the end of the sale, which the service sends as seconds left. */
export const withEnd = <Sale extends { surplus_time?: Amount }>(sale: Sale) => ({
  ...sale,
  ends: saleEnd(sale.surplus_time),
})

/** The caller adds `open`. */
export const comboCard = (sale: FlashCombo & { ends?: number }) => ({
  key: String(sale.wxa_id),
  picture: sale.title_img,
  title: sale.combo_name,
  subtitle: sale.combo_vice_title,
  code: 'CNY',
  price: sale.special_price,
  before: sale.combo_price,
  ends: sale.ends,
})

/** Opens a theme. */
export interface ThemeBanner {
  trip_banner_id: Id
  img: string
  trip_banner_title: string
  trip_banner_subtitle?: string
}

export interface Itinerary {
  img: string
  title: string
  vice_title: string
  /** In CNY. */
  price: Amount
  /** The course or package to open. */
  data: { url_type: Flag; golfid: Id }
}

interface TravelOffers {
  limit_discount: FlashCombo[]
  banner_list: Record<'banner_list' | 'function_list' | 'free_list', { list: ThemeBanner[] }>
  new_vantoro_selection: Itinerary[]
}

export interface ComboOrder extends PayableOrder {
  order_status_str: string
  combo_info?: { wxa_id: Flag; combo_name: string; title_img: string }
  start_vaild_time: string
  end_vaild_time: string
  /** Seconds left to pay at the time of the response. */
  remaining_time: Amount
  /** The codes to redeem the combo. `code_status` 1 is unused. */
  buy_code_info: { buy_code: string; code_status: Flag; status_title: string }[]
  linker_name: string
  tel: string
  order_remark: string
}

export interface TripOrder extends PayableOrder {
  order_sn: string
  order_status_str: string
  order_description: string
  tourism_info?: { tourism_id: Flag; title: string; img: string }
  /** The part of the deposit that has been paid. */
  paid_amount: Amount
  begin_date: string
  end_date: string
  player_name: string
  player_phone: string
  player_email: string
  order_remark: string
  /** Markup. */
  cancel_rule: string
}

/** A detail of a course or hotel. */
export interface Attribute {
  attribute: string
  attribute_value: string
}

export interface PackageDay {
  class_course?: Attribute[][]
  class_hotel?: Attribute[][]
}

/** The order of a golf-and-hotel package. */
export interface PackageOrder extends PayableOrder {
  /** The number for payments, and the one shown to the user. */
  order_sn: string
  travel_sn: string
  order_status_str: string
  cancel_btn_show: Flag
  pay_btn_show: Flag
  /** The title on the pay page, and the one on the order's page. */
  travel_title: string
  tourism_title: string
  tourism_id: string
  travel_id: string
  /** In Unix seconds. */
  order_time: Amount
  begin_date: string
  end_date: string
  traveler_num: Amount
  traveler_list: { name: string; nation: string }[]
  contact_name: string
  contact_phone: string
  contact_email: string
  remark: string[]
  money_package: Amount
  reservation: PackageDay[]
}

interface OrderInfo<Order> {
  sends: { order_id: string }
  answers: Answer<Order>
}

export interface TravelCommands {
  /** `plan_type` limits the flash sales to golf or skiing. */
  GET_ACTIVITY_LIST_V3: { sends: { plan_type?: 'COURSE' | 'SKIING' }; answers: Answer<TravelOffers> }
  LIMIT_COMBO_ORDER_INFO: OrderInfo<ComboOrder>
  TRIP_ORDER_INFO: OrderInfo<TripOrder>
  SEE_ORDER_INFO: OrderInfo<PackageOrder>
}

export const askTravel = createAsk<TravelCommands>({
  GET_ACTIVITY_LIST_V3: {
    data: {
      limit_discount: [{}],
      banner_list: { banner_list: { list: [{}] }, function_list: { list: [{}] }, free_list: { list: [{}] } },
      new_vantoro_selection: [{ data: {} }],
    },
  },
  LIMIT_COMBO_ORDER_INFO: { data: { buy_code_info: [{}] } },
  TRIP_ORDER_INFO: { data: {} },
  SEE_ORDER_INFO: {
    data: {
      traveler_list: [{}],
      remark: [],
      reservation: [{ 'class_course?': [[{}]], 'class_hotel?': [[{}]] }],
    },
  },
})

/** The content of the start page, with the end of each sale. */
export const askTravelOffers = async (sent: { plan_type?: 'SKIING' } = {}) => {
  const answer = await askTravel('GET_ACTIVITY_LIST_V3', sent)
  if (!succeeded(answer)) return { ...answer, data: undefined }
  return { ...answer, data: { ...answer.data, limit_discount: answer.data.limit_discount.map(withEnd) } }
}
