import type { Id } from '@/service/id'
import { readAmount } from '@/locales/amounts'
import { device } from '@/phone/device'
import { is, type Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import type { WayOf } from '@/service/endpoints'
import type { Contact } from '../contact'
import type { OrderMethod } from '../price/order-methods'
import type { OrderMoney } from '../price/order-money'
import { asksLatinContact, namesInLatin, type Extra, type OrderPlan } from '../order-plan'
import { nameSeparator, type Player, type PlayInfo, type TeeTimeGroup } from '../../tee-times/play-info'
import { playersIn } from '../../tee-times/players'

interface PlayersAtTime {
  play_time: string
  player_num: number
  player_names: (string | Player)[]
  player_pinyins?: string[]
  detail_str?: string
}

export interface OrderRequest {
  payType: 'PAY_TYPE_PREPAY' | 'PAY_TYPE_CASHPAY' | 'PAY_TYPE_PREPAY_FEE' | ''
  golf_course_id: Id
  combo_id: Id
  linkMan: string
  linkEmail: string
  /** Includes the dialling code. */
  contactTel: string
  comments: string
  /** Surname and given name. */
  pinyin: [string, string]
  points: number
  coupon_no: string
  appVersion: string
  is_wechat_addable: '1' | ''
  playPeopleCount: number
  player_list: PlayersAtTime | PlayersAtTime[]
  players?: string
  playTeeTime?: string
  surcharge?: Extra['name_id'][]
  /** For orders without a card. */
  member_level_price?: { level_code?: Flag; level_price?: Amount; original_price?: Amount }
  /** For orders with a card: the online price without extras, the kind of card and its password. */
  qlm_discount_money?: number
  qlm_category?: 'QLM_GIFT_CARD' | 'QLM_ENTITLEMENT_CARD'
  gift_card_pwd?: string
  /** "1" if the service may answer with a reminder instead of accepting the order; empty once that was read. */
  check_type?: '1' | ''
}

/** The entries of the form. */
export interface OrderEntries extends Contact {
  method: OrderMethod
  playInfo: PlayInfo
  comments: string
  is_wechat_addable: '1' | ''
  /** The chosen coupon's number. */
  coupon_no: string
  check_type: '1' | ''
  cardPassword: string
}

const payType = ({ is_prepay, is_cash, is_fee }: OrderPlan) =>
  is(is_prepay, 1)
    ? 'PAY_TYPE_PREPAY'
    : is(is_cash, 1)
      ? 'PAY_TYPE_CASHPAY'
      : is(is_fee, 1)
        ? 'PAY_TYPE_PREPAY_FEE'
        : ''

const groupPlayers = ({ playTeeTime, playPeopleCount, pinyins, players }: TeeTimeGroup): PlayersAtTime => ({
  play_time: playTeeTime,
  player_num: playPeopleCount,
  player_names: pinyins.map(name => name.replaceAll(nameSeparator, '')),
  player_pinyins: pinyins,
  detail_str: players,
})

const teeTimeFields = (plan: OrderPlan, info: PlayInfo) => {
  if (Array.isArray(info)) return { playPeopleCount: playersIn(info), player_list: info.map(groupPlayers) }
  const { players, playTeeTime, playPeopleCount, names } = info
  const player_names = namesInLatin(plan)
    ? names.map(({ firstPinyin, lastPinyin }) => `${firstPinyin} ${lastPinyin}`)
    : names
  return {
    players,
    playTeeTime,
    playPeopleCount,
    player_list: { play_time: playTeeTime, player_num: playPeopleCount, player_names },
  }
}

const methodFields = (
  plan: OrderPlan,
  { method, cardPassword, check_type }: OrderEntries,
  { price }: OrderMoney,
): Partial<OrderRequest> => {
  if (method === 'qlm')
    return { qlm_category: 'QLM_GIFT_CARD', qlm_discount_money: price, gift_card_pwd: cardPassword, check_type }
  if (method === 'qlmEntitle') return { qlm_category: 'QLM_ENTITLEMENT_CARD', qlm_discount_money: price, check_type }
  return is(plan.is_fee, 1)
    ? {}
    : { member_level_price: is(plan.is_member_level_discount, 1) ? plan.member_level_price : {} }
}

/** The fields of an order, and the way to send them: as JSON for orders without a card or groups. */
export const orderRequest = (
  plan: OrderPlan,
  entries: OrderEntries,
  money: OrderMoney,
): [OrderRequest, WayOf<'GOLF_BEFORE_ORDER'>] => {
  const {
    playInfo,
    linkMan,
    linkEmail,
    phoneCode,
    contactTel,
    comments,
    firstPinyin,
    lastPinyin,
    coupon_no,
    is_wechat_addable,
  } = entries
  const inGroups = is(plan.is_fee, 1)
  return [
    {
      payType: payType(plan),
      golf_course_id: plan.golf_course_id,
      combo_id: plan.id,
      ...teeTimeFields(plan, playInfo),
      // Names that the form doesn't show are left from an earlier contact.
      linkMan: namesInLatin(plan) ? '' : linkMan,
      linkEmail,
      contactTel: phoneCode + contactTel,
      comments,
      points: money.discounts.points ? readAmount(plan.point_amount.use_points) : 0,
      coupon_no: money.discounts.coupon ? coupon_no : '',
      pinyin: asksLatinContact(plan) ? [firstPinyin, lastPinyin] : ['', ''],
      ...(!inGroups && { surcharge: money.extras.map(({ name_id }) => name_id) }),
      ...methodFields(plan, entries, money),
      appVersion: device.appVersion,
      is_wechat_addable,
    },
    entries.method === 'normal' && !inGroups ? 'asJson' : 'asForm',
  ]
}
