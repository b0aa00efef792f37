import type { Flag } from './flags'
import { createAsk, type Answer } from './requests'
import type { HeldPlan } from './session-record'

export interface Coupon {
  serial_num: string
  serial_str: string
  /** 1 takes off an amount, 2 leaves a share of the price to pay. */
  type: 1 | 2
  amount_show: number
  /** What the share is counted over: 8 of 10. */
  precent_amount: number
  currency_code: string
  /** 0 where there is no limit. */
  max_deduction_amount: number
  max_deduction_amount_str: string
  title_str: string
  title_str_pc: string
  date_str: string
  apply_lan: string
}

/** The stored-value card. */
export interface ValueCard {
  qmx_status: Flag
  qmx_balance: number
  /** "Unknown" when the member has none. */
  qlm_card_type_name: string
  /** Unix seconds. */
  qlm_end_valid_time: number
  /** So many players get the card's price. */
  qlm_max_num: number
}

export interface EntitlementCard extends HeldPlan {
  real_name: string
  pic: string
  background_color: string
  max_player: number
}

/** What the member holds: money, points, coupons and cards. */
export interface MemberFinance {
  /** In CNY. */
  user_money: number
  total_points: number
  points_rule: string
  level_points: number
  member_level_info: { level_icon: string; level_name: string }
  /** To be used now, not yet, used up, and expired. */
  coupon_list: Coupon[]
  coupon_no: Coupon[]
  coupon_use_yes: Coupon[]
  order_use_no: Coupon[]
  qlm: ValueCard
  qlm_entitlement_card: EntitlementCard
}

export interface FinanceCommands {
  /** `type` says what asks: 1 pay pages, 2 booking forms, 4 the ski coupons, 0 all others. */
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
