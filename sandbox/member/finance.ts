/*
 * Holds the sample finance record that the member samples start from by spreading it and replacing
 * single fields. Its texts are English and must match the entries in finance-texts.ts exactly to
 * be translated.
 */
import type { Coupon, MemberFinance } from '@/service/finance'

/** With amounts that the sandbox calculates with. */
export type Finance = MemberFinance & {
  /**
   * Balances are in CNY with decimals, while payments and movements count hundredths: a card
   * payment of 100,000 lowers qmx_balance by 1,000.
   */
  user_money: number
  total_points: number
  qlm: { qmx_balance: number; qlm_end_valid_time: number; qlm_max_num: number }
  qlm_entitlement_card: { max_player: number }
}

/**
 * The given fields are spread last and so win over the defaults, as with the cap of 300 on the
 * second sample coupon.
 */
const coupon = (
  fields: Pick<Coupon, 'serial_num' | 'type' | 'amount_show' | 'title_str' | 'date_str'> & Partial<Coupon>,
): Coupon => ({
  serial_str: `No. ${fields.serial_num}`,
  precent_amount: 10,
  currency_code: 'CNY',
  max_deduction_amount: 0,
  max_deduction_amount_str: '',
  title_str_pc: fields.title_str,
  apply_lan: 'Golf, hotels and travel packages',
  ...fields,
})

/**
 * MEMBER_FINANCE_INFO replaces level_points and the level name with derived values. In the coupon
 * of type 2, an amount_show of 8 goes with "One fifth off", so it is tenths of the price and not
 * CNY. Spreading this record copies only its top level, and the nested lists remain the same
 * arrays.
 */
export const finance: Finance = {
  user_money: 2680.5,
  total_points: 13450,
  points_rule: '<p>1,000 points are worth CNY 10. They are spent in steps of 1,000.</p>',
  level_points: 0,
  member_level_info: { level_icon: '', level_name: 'Gold' },
  coupon_list: [
    coupon({
      serial_num: '880120260101',
      type: 1,
      amount_show: 100,
      title_str: 'CNY 100 off a round',
      date_str: 'until 31 Dec 2027',
    }),
    coupon({
      serial_num: '880120260102',
      type: 2,
      amount_show: 8,
      title_str: 'One fifth off',
      date_str: 'until 30 Jun 2027',
      max_deduction_amount: 300,
      max_deduction_amount_str: 'CNY 300 at most',
    }),
  ],
  coupon_no: [
    coupon({
      serial_num: '880120260201',
      type: 1,
      amount_show: 50,
      title_str: 'CNY 50 off a hotel night',
      date_str: 'from 1 Oct 2027',
    }),
  ],
  coupon_use_yes: [],
  order_use_no: [
    coupon({
      serial_num: '880120250301',
      type: 1,
      amount_show: 30,
      title_str: 'Welcome',
      date_str: 'until 1 Mar 2026',
    }),
  ],
  qlm: {
    qmx_status: '1',
    qmx_balance: 6300,
    qlm_card_type_name: 'Q.L.M Gold',
    qlm_end_valid_time: 1924963200,
    qlm_max_num: 4,
  },
  qlm_entitlement_card: {
    card_status: '0',
    plan_id: 0,
    plan_name: '',
    plan_intro: '',
    plan_rule: '',
    expire_date: '',
    real_name: '',
    pic: '',
    background_color: '',
    max_player: 0,
  },
}
