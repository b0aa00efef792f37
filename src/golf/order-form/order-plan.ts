import type { Id } from '@/service/id'
import { dayOf, readDay } from '@/service/days'
import { is, type Flag } from '@/service/flags'
import type { Amount } from '@/service/money'

/** A plan for the order form. Prices are for one player. */

/** A service at extra cost. */
export interface Extra {
  name_id: Flag
  name: string
  /** The name of an icon. */
  img_url: string
  /** 1 is charged for odd numbers of players, 2 for even ones, 3 for each player, 4 once. */
  surcharge_type: Flag
  surcharge_price: Amount
  /** 2 is optional, anything else mandatory. */
  is_force: Flag
}

interface Prices {
  show_price: Amount
  /** The part to pay in advance. */
  prepay_price_advpay: Amount
  deposit: Amount
  fee_cash_adv: Amount
  /** The discount with a card. */
  qlm_discount_money: Amount
}

export interface OrderPlan extends Prices {
  id: Id
  golf_course_id: Id
  golf_course_name: string
  golf_course_name_en: string
  /** The play date, in Unix seconds. */
  bdate: Amount
  bdate_time: string
  service_item_name: string
  /** Names of icons, joined by "/". */
  service_content_img?: string
  /** Plain text with line feeds. */
  set_meal_explain?: string
  course_cancel_rule: string
  sync_platform_code: string
  /** Minutes of a tee-time slot; 0 for a single start time. */
  time_long: Flag
  min_number_of_player: Amount
  max_number_of_player: Amount
  /** For plans that are booked in groups. */
  time_list_arr?: [course: string, time: string][]
  /** Paid online. */
  is_prepay: Flag
  /** Paid at the course, with a deposit or a fee online. */
  is_cash: Flag
  /** Booked in groups and paid at the course, with a fee online. */
  is_fee: Flag
  /** In CNY. */
  fee_advpay: Amount
  prepay_price: Amount
  is_member_level_discount: Flag
  member_level_price: { level_code: Flag; level_price: Amount; original_price: Amount }
  currency_code: string
  local_currency: string
  local_currency_price?: Prices & { level_price: Amount }
  point_amount: { use_points: Amount; point_money: Amount }
  /** Earned for each player after the round. */
  points_reward: Amount
  surcharge_info: Extra[]
}

/** The plan, and the member's cards. */
export interface OfferedPlan {
  data: OrderPlan
  qlm_info: { is_qlm_user: Flag; balance: Amount; is_qlm_discount: Flag; qlm_discount_money: Amount; real_name: string }
  qlm_entitlement_card: { card_status: Flag }
}

/** This booking system needs the players' names in Latin letters. */
export const namesInLatin = ({ sync_platform_code }: OrderPlan) => sync_platform_code === 'DEEMPLES'

/** Whether the contact's name is needed in Latin letters. */
export const asksLatinContact = (plan: OrderPlan) => is(plan.is_fee, 1) || namesInLatin(plan)

export const playDayOf = ({ bdate, bdate_time }: OrderPlan) => readDay(bdate_time) ?? dayOf(bdate)
