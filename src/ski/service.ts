/*
 * Defines what the ski pages send to the booking service and what they get back. SkiCommands pairs
 * each command name with its request and answer types, and askSki is the one function through
 * which the commands are sent. Pages choose a command by name, so the types of its arguments and
 * result follow from that name. resortSearch builds the one request whose fields depend on the
 * kind of place.
 */
import type { PayableOrder } from '@/booking/pay/usual-pay'
import type { PriceTable } from '@/pickers/calendar/prices'
import type { FoundRegion } from '@/pickers/places/found-place'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { createAsk, type Answer } from '@/service/requests'
import type { ListedResort, ResortDetail, SkiPlan, WeatherDay } from './resort'

export type { ListedResort }

/** Identifies a ticket and its day. */
export interface PlanQuery {
  booking_date: string
  skiing_id: string
  skiing_plan_id: string
  price_id: string
}

/** The current price and the terms of a ticket, before it is booked. */
export interface PlanPreview extends Pick<
  SkiPlan,
  'plan_name' | 'plan_options_icon' | 'booking_intro' | 'cancel_rule' | 'show_price' | 'currency_code'
> {
  image: string
  skiing_name: string
  skiing_name_en?: string
  booking_date_str: string
  booking_date_week: string
  /** For one ticket. */
  real_price: Amount
}

/**
 * PlanQuery supplies the ids of the ticket, so an order can be used to find the same resort and
 * plan again.
 */
export interface SkiOrder extends PayableOrder, Omit<PlanQuery, 'booking_date'> {
  order_status_name: string
  /** Seconds left to pay, counted from the answer. */
  remaining_time: Amount
  create_at: string
  currency_code: string
  coupon_amount: Amount
  point_amount: Amount
  contact_name: string
  contact_phone: string
  contact_email: string
  skiing_name: string
  skiing_name_en?: string
  /**
   * The payment page prefers this name and turns to plan_name when it is empty.
   */
  booking_plan_name: string
  plan_name?: string
  plan_options_icon: { image: string; name?: string }[]
  /**
   * May be absent in practice: skiPay.load then puts in the count from the page's query.
   */
  booking_num: Amount
  booking_date: string
  booking_intro: string
  cancel_rule: string
  /** For one ticket. */
  price?: Amount
}

/**
 * Of the four PlanQuery fields only the day and price_id are sent when ordering, while the preview
 * sends all four. order_from and price_type are literal types, so the compiler accepts no value
 * but '1'.
 */
export interface SkiOrderRequest extends Pick<PlanQuery, 'booking_date' | 'price_id'> {
  booking_count: number
  contact_name: string
  contact_phone: string
  contact_email: string
  order_from: '1'
  coupon_no: string
  points: number
  price_type: '1'
  customer_remark: string
}

interface SkiKeywordResults {
  region_list: FoundRegion[]
  skiing_list: { skiing_id: string; skiing_name: string }[]
}

export interface HotResort {
  skiing_id: Flag
  image: string
  skiing_name: string
  /** Rich text. */
  skiing_info: string
}

export interface ResortSearch {
  booking_date: string
  region_id: string
  skiing_id: string
  page_param: { page_number: number; page_size: number }
  /**
   * A tuple of exactly one element: the list is sorted by a single criterion.
   */
  sort_param_list: [{ sort_name: string; sort_order: string }]
}

/** A region or a single resort. */
export interface ResortPlace {
  id: string
  /** "region" or "skiing". */
  type: string
}

export const resortsPerPage = 20

/**
 * Sends the id in one of two fields and leaves the other empty: id '12' with type 'region' gives
 * region_id '12' and skiing_id ''. Any other type than these two leaves both empty, so the place
 * is not part of the request.
 */
export const resortSearch = (
  {
    id,
    type,
    booking_date,
    sort_name,
    sort_order,
  }: ResortPlace & { booking_date: string; sort_name: string; sort_order: string },
  page: number,
  page_size = resortsPerPage,
): ResortSearch => ({
  booking_date,
  region_id: type === 'region' ? id : '',
  skiing_id: type === 'skiing' ? id : '',
  page_param: { page_number: page, page_size },
  sort_param_list: [{ sort_name, sort_order }],
})

export interface FoundResorts {
  skiing_list: ListedResort[]
  skiing_total: Amount
}

/**
 * A new command needs its types here and a matching entry in the table given to createAsk below.
 */
export interface SkiCommands {
  GET_HOT_SKIING: { sends: object; answers: Answer<HotResort[]> }
  GET_SKIING_LIST: { sends: ResortSearch; answers: Answer<FoundResorts> }
  GET_SKIING_INFO: { sends: { skiing_id: string; booking_date: string }; answers: Answer<ResortDetail> }
  GET_WEATHER: { sends: { lon: Amount; lat: Amount }; answers: Answer<{ daily: WeatherDay[] }> }
  SKIING_KEYWORD_SEARCH: { sends: { language: string; keyword: string }; answers: Answer<SkiKeywordResults> }
  GET_SKIING_DATE_PRICE: { sends: { skiing_id: string }; answers: Answer<PriceTable> }
  BEFORE_SKIING_ORDER: { sends: PlanQuery; answers: Answer<PlanPreview> }
  /**
   * order_id is optional, so code that reads the answer must allow for an order without one.
   */
  SUBMIT_SKIING_ORDER: { sends: SkiOrderRequest; answers: Answer<{ order_id?: string }> }
  ORDER_DETAIL: { sends: { order_id: string }; answers: Answer<SkiOrder> }
}

/**
 * The cast makes this a tuple of one element, where TypeScript would otherwise infer an array of
 * any length.
 */
const plans = [{ plan_options_icon: [{}] }] as [{ plan_options_icon: [object] }]

/**
 * Each entry outlines the nested objects and lists of an answer; a list of objects has one element
 * as its pattern. Plain fields such as names and amounts are left out, and lists of strings such
 * as media_list are empty.
 */
export const askSki = createAsk<SkiCommands>({
  GET_HOT_SKIING: { data: [{}] },
  GET_SKIING_LIST: {
    data: { skiing_list: [{ other_info: {}, plan_list: plans, trip_list: [{}], limit_discount_list: [{}] }] },
  },
  GET_SKIING_INFO: {
    data: {
      media_list: [],
      plan_list: plans,
      trip_list: [{}],
      limit_discount_list: [{}],
      nearby_hotel_list: [{}],
      eval_list: [{}],
      share: {},
      ski_info: { runs_image_list: [] },
      skiing_facility: [{}],
      cableway_info: {},
      checkbox_cable_car: [{}],
      checkbox_service: [{ child: [{}] }],
    },
  },
  GET_WEATHER: { data: { daily: [{}] } },
  SKIING_KEYWORD_SEARCH: { data: { region_list: [{}], skiing_list: [{}] } },
  GET_SKIING_DATE_PRICE: { data: {} },
  BEFORE_SKIING_ORDER: { data: { plan_options_icon: [{}] } },
  SUBMIT_SKIING_ORDER: { data: {} },
  ORDER_DETAIL: { data: { plan_options_icon: [{}] } },
})
