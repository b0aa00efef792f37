import type { Amount } from './money'
import type { Flag } from './flags'
import { createAsk, type Answer } from './requests'
import type { HeldPlan } from './session-record'

export interface Coupon {
  serial_num: string
  serial_str: string
  /** 1: a fixed amount off. 2: the member pays `amount_show` out of `precent_amount` of the price. */
  type: Flag
  amount_show: Amount
  precent_amount: Amount
  currency_code: string
  /** 0 for no limit. */
  max_deduction_amount: Amount
  max_deduction_amount_str: string
  title_str: string
  title_str_pc: string
  date_str: string
  apply_lan: string
}

/** The stored-value card. */
interface ValueCard {
  qmx_status: Flag
  qmx_balance: Amount
  /** "Unknown" when the member has none. */
  qlm_card_type_name: string
  /** Unix seconds. */
  qlm_end_valid_time: Amount
  /** The number of players who get the card's price. */
  qlm_max_num: Amount
}

interface EntitlementCard extends HeldPlan {
  real_name: string
  pic: string
  background_color: string
  max_player: Amount
}

/** The member's balance, points, coupons and cards. */
export interface MemberFinance {
  /** In CNY. */
  user_money: Amount
  total_points: Amount
  points_rule: string
  level_points: Amount
  member_level_info: { level_icon: string; level_name: string }
  /** Valid now. */
  coupon_list: Coupon[]
  /** Not valid yet. */
  coupon_no: Coupon[]
  /** Used. */
  coupon_use_yes: Coupon[]
  /** Expired. */
  order_use_no: Coupon[]
  qlm: ValueCard
  qlm_entitlement_card: EntitlementCard
}

export interface FinanceCommands {
  /** `type` is the kind of page: 1 pay pages, 2 booking forms, 4 ski coupons, 0 all others. */
  MEMBER_FINANCE_INFO: { sends: { type: '0' | '1' | '2' | '4' }; answers: Answer<MemberFinance> }
}

const ask = createAsk<FinanceCommands>({
  MEMBER_FINANCE_INFO: {
    data: {
      member_level_info: {},
      coupon_list: [{}],
      coupon_no: [{}],
      coupon_use_yes: [{}],
      order_use_no: [{}],
      qlm: {},
      qlm_entitlement_card: {},
    },
  },
})
export const askMemberFinance = (type: FinanceCommands['MEMBER_FINANCE_INFO']['sends']['type']) =>
  ask('MEMBER_FINANCE_INFO', { type })
