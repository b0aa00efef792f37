/*
 * Translates a day's plan into the fields the order form expects. The terms are worked out in the
 * customer's currency for display and in the order's currency for local prices, and both go
 * through the same mapping. The member's card details are then added, based on the finished plan.
 * Customers who aren't signed in get zeros and an empty name there.
 */
import type { OfferedPlan, OrderPlan } from '@/golf/order-form/order-plan'
import type { Customer } from '../../customer'
import { midnightOf } from '../../midnight'
import { cancelRules } from '../cancel-rules'
import { writtenDay } from '../play-day'
import type { DayPlan } from '../plans'
import type { Words } from '../../words'
import { rewardOf } from './booking'
import { maxPlayers, orderCurrency, pointsFor, termsIn } from './terms'

/**
 * The form expects 1 and 0, for some fields as strings, in which case the caller wraps the result
 * in String.
 */
const flag = (set: boolean) => (set ? 1 : 0)

/**
 * Plain text with line breaks, unlike the HTML notes in introduction.ts that state the same times.
 */
const advice: Words = [
  'Please be at the front desk 30 minutes before your tee time.\nThe club confirms within two hours.',
  '请于开球前 30 分钟到前台。\n球会将在两小时内确认。',
  'Bitte seien Sie 30 Minuten vor Ihrer Startzeit am Empfang.\nDer Club bestätigt innerhalb von zwei Stunden.',
  'スタート時刻の30分前までにフロントへお越しください。\n2時間以内にコースから確認のご連絡をします。',
  '티타임 30분 전까지 프런트로 와 주세요.\n골프장이 두 시간 안에 확정해 드립니다.',
]

/**
 * Used for both currencies, so that the form finds the same field names in the local prices as at
 * the top level.
 */
const prices = ({ price, inAdvance, deposit, fee, cardDiscount }: ReturnType<typeof termsIn>) => ({
  show_price: price,
  prepay_price_advpay: inAdvance,
  deposit,
  fee_cash_adv: fee,
  qlm_discount_money: cardDiscount,
})

/**
 * Needs a code for each value of per in the extras.
 */
const extraTypes = { odd: '1', even: '2', player: '3', order: '4' }

/** Tee times for groups, on the two loops of the course. */
const starts = ({ offer: { from } }: DayPlan, { say }: Customer): [string, string][] => {
  // The minutes below are not carried over into the hour, so a plan with groups has to start at
  // minute 29 or earlier.
  const [hour, minute] = from.split(':').map(Number) as [number, number]
  // Even steps of 20 minutes are West, the others East: 16:00 gives West 16:00, East 16:10, West
  // 16:20 and East 16:30.
  return [0, 10, 20, 30].map(later => [
    say(later % 20 ? ['East', '东场', 'Ost', '東', '동'] : ['West', '西场', 'West', '西', '서']),
    `${String(hour).padStart(2, '0')}:${String(minute + later).padStart(2, '0')}`,
  ])
}

const planFor = (plan: DayPlan, customer: Customer): OrderPlan => {
  const { course, offer, day } = plan
  const { say } = customer
  const currency = orderCurrency(plan, customer)
  // A plan with a booking fee is shown in the order's currency, whatever the customer has chosen.
  // For such a plan, own and local therefore have the same currency.
  const own = termsIn(offer.pay === 'fee' ? currency : customer.currency, plan, customer)
  const local = termsIn(currency, plan, customer)
  const { points, worth } = pointsFor(plan, customer)
  // Each way to pay sets exactly one of is_prepay, is_cash and is_fee. The advance fee is always
  // in CNY, whereas the extras are priced in the order's currency, as they come from the local
  // terms.
  return {
    id: plan.id,
    golf_course_id: course.id,
    golf_course_name: say(course.name),
    golf_course_name_en: course.name[0],
    bdate: midnightOf(day),
    bdate_time: writtenDay(day, say),
    service_item_name: say(offer.name),
    service_content_img: offer.services.join('/'),
    set_meal_explain: say(advice),
    course_cancel_rule: say(cancelRules[offer.cancel]),
    sync_platform_code: offer.platform ?? '',
    time_long: offer.to ? 30 : 0,
    min_number_of_player: 1,
    max_number_of_player: maxPlayers,
    time_list_arr: offer.pay === 'fee' ? starts(plan, customer) : undefined,
    is_prepay: String(flag(offer.pay === 'ahead' || offer.pay === 'partly')),
    is_cash: String(flag(offer.pay === 'atCourse' || offer.pay === 'deposit')),
    is_fee: flag(offer.pay === 'fee'),
    fee_advpay: offer.pay === 'fee' ? termsIn('CNY', plan, customer).fee : 0,
    prepay_price: own.price,
    ...prices(own),
    is_member_level_discount: flag(local.levelPrice < local.price),
    member_level_price: { level_code: customer.member ? 1 : 0, level_price: own.levelPrice, original_price: own.price },
    currency_code: own.currency,
    local_currency: currency,
    // The level price is part of the local prices, so these are needed for it even if both currencies are the same.
    local_currency_price:
      own.currency !== currency || local.levelPrice < local.price
        ? { ...prices(local), level_price: local.levelPrice }
        : undefined,
    point_amount: { use_points: points, point_money: worth },
    points_reward: rewardOf(plan, customer),
    surcharge_info: local.extras.map(({ id, name, icon, price, per, optional }) => ({
      name_id: id,
      name: say(name),
      img_url: icon,
      surcharge_type: extraTypes[per],
      surcharge_price: price,
      is_force: optional ? '2' : '1',
    })),
  }
}

/** The plan for the order form, with the member's cards. The stored-value card only pays in CNY. */
export const offeredPlan = (plan: DayPlan, customer: Customer): OfferedPlan => {
  // Comes first, because the balance depends on the plan's local currency and the discount flag on
  // its card discount.
  const data = planFor(plan, customer)
  // Without a member both cards are undefined, and the fallbacks below apply.
  const { qlm, qlm_entitlement_card: entitlement } = customer.member?.finance ?? {}
  return {
    data,
    qlm_info: {
      is_qlm_user: Number(qlm?.qmx_status ?? 0),
      balance: data.local_currency === 'CNY' ? (qlm?.qmx_balance ?? 0) : 0,
      is_qlm_discount: flag(Number(data.qlm_discount_money) > 0),
      qlm_discount_money: data.qlm_discount_money,
      real_name: customer.member?.user.real_name ?? '',
    },
    qlm_entitlement_card: { card_status: entitlement?.card_status ?? 0 },
  }
}
