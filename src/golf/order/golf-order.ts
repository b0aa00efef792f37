import type { Id } from '@/service/id'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'

/** A golf order, as the service sends it. Amounts and flags can be numbers or texts. */

interface OrderedGroup {
  tee_time: string
  count?: Amount
  player_list: { name: string[]; name_c: string }[]
}

interface Reservation {
  id: Id
  golf_course_id: Id
  golf_course_name: string
  golf_course_name_en: string
  address: string
  /** The play date, in Unix seconds. */
  bdate: Amount
  bdate_time: string
  /** Four parts, separated by "/"; the last is the tee time. */
  tee_time?: string
  number_of_players: Amount
  current_unit_price?: Amount
  deposit: Amount
  price_adv: Amount
  surcharge_info: { name: string; image: string; price: Amount; times: Amount }[]
  /** Icon names and their titles, joined by "/". */
  service_content_img: string
  service_content_title: string
  points_reward: Amount
  /** Rich texts. */
  item_rule: string
  course_policy: string
  course_cancel_rule: string
  supplement_policy: string
}

export interface GolfOrder {
  order_id: string
  order_sn: string
  order_status: Flag
  order_status_s: string
  /** 1 paid in advance; 2 with a deposit or a fee online and the rest at the course; 3 in groups, with a fee online. */
  payment_type: Flag
  payment_type_s: string
  /** The payment deadline of a group booking, in Unix seconds. */
  pay_final_time?: Amount
  order_time?: Amount
  currency_code: string
  total_amount: Amount
  due_amount: Amount
  /** Replaces `due_amount` if that is 0. */
  local_due_amount: Amount
  online_paid_amount: Amount
  cash_amount: Amount
  /** The discounts for points, the member's level, a coupon and a card. */
  money_point: Amount
  member_level_discount_offer: Amount
  money_preferential: Amount
  money_qlm: Amount
  /** The amount that payment apps charge, in CNY. */
  rmb_pay_money: Amount
  /** Names, joined by ",". */
  participator: string
  player_list_addition: OrderedGroup[]
  player_name: string
  player_phone: string
  remark: { remark_detail: string }[]
  last_cancel_time: string
  course_name: string
  share: { url: string; content: string; img_thumb: string }
  reservation: Reservation
}
