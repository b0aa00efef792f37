import { rateText } from '@/booking/form/coupon-worth'
import { $t } from '@/locales'
import { amountText, readAmount } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { is } from '@/service/flags'
import type { Plan } from '../course'
import type { PlanTopic } from './plan-look'

export interface PlanReward {
  topic: Extract<PlanTopic, 'coupon' | 'points'>
  text: string
}

const couponText = ({ give_coupon_info: [coupon] }: Plan) => {
  if (is(coupon?.type_id, 1)) return phrase($t('COURSE_DETAIL_TEXT2'), 'CNY', amountText(coupon!.total_value))
  if (is(coupon?.type_id, 2)) return phrase($t('COURSE_DETAIL_TEXT2'), rateText(coupon!.total_value))
  return ''
}

const pointsText = ({ points_reward: points }: Plan) =>
  readAmount(points) > 0 ? phrase($t('COURSE_LIST_TEXT6'), amountText(points)) : ''

/** The coupon and points that a plan earns, if any. */
export const planRewards = (plan: Plan) => {
  const rewards: PlanReward[] = [
    { topic: 'coupon', text: couponText(plan) },
    { topic: 'points', text: pointsText(plan) },
  ]
  return rewards.filter(({ text }) => text)
}
