/*
 * Describes a plan in the app's fields for one customer. planRecord prices it in the customer's
 * currency and, if the course shows local prices in a different one, a second time in the course's
 * currency. localCurrency makes the same choice for code that needs just the currency, so both
 * must keep using showsLocalPrices to agree. rewards adds the coupon that an order would earn.
 */
import type { CouponReward, LocalPrices, Plan } from '@/golf/course'
import type { Customer } from '../customer'
import { convert } from '../money'
import type { Words } from '../words'
import { cancelRules } from './cancel-rules'
import type { Course } from './courses'
import { planPrices, type PlanPrices } from './plan-prices'
import type { DayPlan } from './plans'
import { services } from './services'

const flag = (set: boolean) => (set ? 1 : 0)

/** Whether the customer also sees prices in the course's currency. */
const showsLocalPrices = ({ localPrices, country }: Course, { currency }: Customer) =>
  localPrices && country.currency !== currency

/**
 * For a course in JPY with local prices, a customer using USD gets 'JPY'; if the course doesn't
 * show them, the answer is 'USD'.
 */
export const localCurrency = (course: Course, customer: Customer) =>
  showsLocalPrices(course, customer) ? course.country.currency : customer.currency

/**
 * The level price is the one after both the level and the points discount. The card price is
 * rounded to one decimal: 123.45 less 18.52 gives 104.9.
 */
const localPrices = ({ price, reduced, cardDiscount, fee }: PlanPrices): LocalPrices => ({
  show_price: price,
  prepay_price: price,
  level_price: reduced,
  qlm_price: Math.round((price - cardDiscount) * 10) / 10,
  fee_cash_adv: fee,
})

const validFor: Words = [
  'For golf, hotels and travel packages',
  '可用于高尔夫、酒店与旅行套餐',
  'Für Golf, Hotels und Reisepakete',
  'ゴルフ・ホテル・旅行パッケージに利用可',
  '골프·호텔·여행 패키지에 사용 가능',
]
/**
 * The value is part of the words here and in shareOff, so a change to total_value in rewards needs
 * new texts as well.
 */
const amountOff: Words = [
  'CNY 50 off your next order',
  '下次订单立减 50 元',
  'CNY 50 Rabatt auf die nächste Buchung',
  '次回予約でCNY 50引き',
  '다음 주문 CNY 50 할인',
]
const shareOff: Words = [
  'One tenth off your next order',
  '下次订单 9 折',
  'Ein Zehntel Rabatt auf die nächste Buchung',
  '次回予約で1割引き',
  '다음 주문 10% 할인',
]

/** Coupons are in CNY, and the app doesn't convert them, so other currencies have none. */
const rewards = ({ offer, course }: DayPlan, { say, currency }: Customer): CouponReward[] => {
  // Spreads the coupons over the plans without storing anything. Course 4 with two services gives
  // 6 % 5 = 1 and so the fixed amount, course 7 with three gives 0 and so the share; remainders 2
  // to 4 earn no coupon.
  const kind = (course.id + offer.services.length) % 5
  if (offer.pay !== 'ahead' || currency !== 'CNY' || kind > 1) return []
  const amount = kind === 1
  return [
    {
      type_id: amount ? 1 : 2,
      total_value: amount ? '50' : '9',
      title_str: say(amount ? amountOff : shareOff),
      apply_lan: say(validFor),
    },
  ]
}

export const planRecord = (plan: DayPlan, customer: Customer): Plan => {
  const { course, offer, priceBefore, state, reason } = plan
  const { say, currency, member } = customer
  const own = planPrices(plan, customer, currency)
  // Exactly one of is_fee, is_prepay and is_cash is set for each way to pay.
  // special_original_price and points_reward are worked out in CNY even if currency_code says
  // otherwise: a plan worth CNY 850 paid in advance earns 85 points. A plan with a single tee time
  // repeats it as time_to and has time_long 0.
  return {
    id: plan.id,
    course_status: { open: 1, closed: 2, soldOut: 3 }[state],
    course_status_msg: reason ? say(reason) : '',
    time_begin: offer.from,
    time_to: offer.to ?? offer.from,
    time_long: offer.to ? 30 : 0,
    is_fee: flag(offer.pay === 'fee'),
    sync_platform_type: offer.platform ?? '',
    special_original_price: priceBefore ? Math.round(convert(priceBefore, course.country.currency, 'CNY')) : 0,
    service_content_img: offer.services.join('/'),
    service_content_title: offer.services.map(service => say(services[service])).join('/'),
    service_item_name: say(offer.name),
    service_item_rule: say(cancelRules[offer.cancel]),
    cancel_type: offer.cancel,
    currency_code: currency,
    show_price: own.price,
    is_member_level_discount: flag(own.levelDiscount > 0),
    member_level_price: {
      level_price: own.reduced,
      level_icon: member?.finance.member_level_info.level_icon,
      concessions: own.levelDiscount,
    },
    local_currency_price: showsLocalPrices(course, customer)
      ? localPrices(planPrices(plan, customer, course.country.currency))
      : undefined,
    is_qlm_discount: flag(own.cardDiscount > 0),
    qlm_discount_money: own.cardDiscount,
    deposit: own.deposit,
    fee_cash_adv: own.fee,
    is_prepay: flag(offer.pay === 'ahead' || offer.pay === 'partly'),
    is_cash: flag(offer.pay === 'atCourse' || offer.pay === 'deposit'),
    prepay_price: own.price,
    point_money: own.pointsDiscount,
    give_coupon_info: rewards(plan, customer),
    points_reward: offer.pay === 'ahead' ? Math.round(convert(plan.price, course.country.currency, 'CNY') / 10) : 0,
  }
}
