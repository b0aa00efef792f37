/*
 * Provides the starting state of the sandbox accounts: three samples with different balances,
 * levels and cards, and a factory for new registrations. Each sample joins the sign-in data, the
 * profile and the finances. The samples are built by spreading blank or shared records and
 * overriding single fields, so a change to a base record reaches each sample that does not
 * override it.
 */
import type { MemberRecord } from '@/service/session-record'
import type { Account } from '../members'
import { finance, type Finance } from './finance'

/**
 * The encoding is needed because a bare # in the colour would end the data and start a fragment:
 * #c8963c becomes %23c8963c.
 */
export const badge = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="${colour}" d="M12 2l8 3v7c0 5-3.5 8.5-8 10-4.5-1.5-8-5-8-10V5z"/><path fill="#fff" d="M8 15V9l2.5 2L12 8l1.5 3L16 9v6z"/></svg>`)}`

/**
 * The icon is what lasts of this, since levelOf replaces the name with the one earned by bookings.
 */
const gold = { level_icon: badge('#c8963c'), level_name: 'Gold' }
const platinum = { level_icon: badge('#6f8296'), level_name: 'Platinum' }

const noCard = { card_status: '0', plan_id: 0, plan_name: '', plan_intro: '', plan_rule: '', expire_date: '' }

/**
 * The empty fields matter to the tasks: without real_name, avatar and the golf fields, the two
 * profile tasks are still open. There is no member_level_info, so USER_INFO sends none unless a
 * sample adds it.
 */
const unknown: MemberRecord = {
  nick_name: '',
  avatar: '',
  real_name: '',
  mobile_phone: '',
  email: '',
  sex: '',
  sex_tem: '0',
  age_tem: '',
  birthday_years: '',
  birthday_month: '',
  is_hobby_golf: '0',
  is_hobby_skiing: '0',
  is_hobby_travel: '0',
  golf_age: '',
  golf_age_tem: '',
  pole_num: '',
  pole_num_tem: '',
  play_freq: '',
  play_freq_tem: '',
  skiing_years: '',
  skiing_level: '',
  skiing_frequency: '',
  travel_frequency: '',
  travel_type: '',
  travel_every_time_days: '',
  qmx_status: '0',
  qlm_pwd: 0,
  qlm_entitlement_card: noCard,
}

/**
 * Used in both the profile and the finances of the second sample, where the finances add the
 * holder, picture, colour and number of players.
 */
const entitlement = {
  card_status: '1',
  plan_id: 2,
  plan_name: 'Q.L.M Companion',
  plan_intro: 'Card prices at partner courses for you and one guest',
  plan_rule: '<p>Show the card at the front desk. It is not to be passed on.</p>',
  expire_date: '2027-12-31',
}

export interface Sample {
  account: Account
  user: MemberRecord
  finance: Finance
  /**
   * Set by hand for each sample and not derived from the ladder in levels.ts.
   */
  levelDiscount: number
}

/**
 * Newcomers receive this very object and not a copy, so an owner that changes amounts needs its
 * own copy first. The undefined card_status disappears when translated turns the record into JSON.
 */
const nothingYet: Finance = {
  ...finance,
  user_money: 0,
  total_points: 0,
  member_level_info: { level_icon: '', level_name: 'Member' },
  coupon_list: [],
  coupon_no: [],
  order_use_no: [],
  qlm: { qmx_status: '0', qmx_balance: 0, qlm_card_type_name: 'Unknown', qlm_end_valid_time: 0, qlm_max_num: 0 },
  // The service sends no status for members without a card.
  qlm_entitlement_card: { ...finance.qlm_entitlement_card, card_status: undefined },
}

const password = 'golf-2027'
/**
 * The two samples with a payment password also have qlm_pwd set to 1. The third has neither.
 */
const payPassword = '202700'

/**
 * The account's phone starts with the country code, as in 86, while mobile_phone in the profile
 * leaves it out.
 */
export const samples: Sample[] = [
  {
    account: { phone: '8613800000001', email: 'lin@example.com', password, payPassword, openId: 'openid-member' },
    user: {
      ...unknown,
      nick_name: '林晓',
      avatar: '/sandbox/pictures/portrait-3.svg',
      real_name: '林晓',
      mobile_phone: '13800000001',
      email: 'lin@example.com',
      sex: '女',
      sex_tem: '2',
      birthday_years: '1980~1989',
      is_hobby_golf: '1',
      is_hobby_travel: '1',
      member_level_info: gold,
      qmx_status: '1',
      qlm_pwd: 1,
    },
    finance: { ...finance, member_level_info: gold },
    levelDiscount: 0.05,
  },
  {
    account: { phone: '8613800000002', email: 'chen@example.com', password, payPassword },
    user: {
      ...unknown,
      nick_name: 'Chen Bo',
      avatar: '/sandbox/pictures/portrait-8.svg',
      real_name: '陈波',
      mobile_phone: '13800000002',
      email: 'chen@example.com',
      sex: '男',
      sex_tem: '1',
      is_hobby_golf: '1',
      is_hobby_skiing: '1',
      member_level_info: platinum,
      qlm_pwd: 1,
      qlm_entitlement_card: entitlement,
    },
    finance: {
      ...finance,
      user_money: 120,
      total_points: 52999,
      member_level_info: platinum,
      qlm: { qmx_status: '0', qmx_balance: 0, qlm_card_type_name: 'Unknown', qlm_end_valid_time: 0, qlm_max_num: 0 },
      qlm_entitlement_card: {
        ...entitlement,
        real_name: '陈波',
        pic: '/sandbox/pictures/golf-sea-14.svg',
        background_color: '0b5c8a',
        max_player: 2,
      },
    },
    levelDiscount: 0.1,
  },
  {
    account: { phone: '447700900003', email: 'emma@example.com', password },
    user: { ...unknown, nick_name: 'Emma', mobile_phone: '7700900003', email: 'emma@example.com' },
    finance: nothingYet,
    levelDiscount: 0,
  },
]

/** A newly registered member. */
export const newcomer = (account: Account, user: Partial<MemberRecord>): Sample => ({
  account,
  user: { ...unknown, ...user },
  finance: nothingYet,
  levelDiscount: 0,
})
