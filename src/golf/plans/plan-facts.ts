import type { TextKey } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { readDay } from '@/service/days'
import { is } from '@/service/flags'
import { iconUrl } from '@/service/icon-url'
import type { CancelType, Plan } from '../course'
import { nowAt } from '../course-clock'

/** The facts of a plan besides its prices. */

export const planState = ({ course_status }: Plan) =>
  is(course_status, 1) ? 'open' : is(course_status, 3) ? 'soldOut' : 'closed'

export const timeWindow = ({ time_begin, time_to }: Plan) =>
  [...new Set([time_begin, time_to])].filter(Boolean).join('~')
export const teeTime = (plan: Plan) => (is(plan.time_long, 0) ? plan.time_begin : timeWindow(plan))

/** How a tee time gets confirmed. */
export const platformTags = ({ is_fee, sync_platform_type: platform }: Plan) => {
  const tags: TextKey[] = []
  if (is(is_fee, 1) || platform === 'TEESHEET' || platform === 'GOLFAUCTION') tags.push('COURSE_LIST_TEXT1')
  if (platform === 'DEEMPLES') tags.push('COURSE_LIST_TEXT2')
  return tags
}

export const isDeal = ({ special_original_price }: Plan) => readAmount(special_original_price) > 0

export const waysToPay = ({ is_prepay, is_fee, is_cash, deposit }: Plan) => {
  const ways: TextKey[] = []
  if (is(is_prepay, 1)) ways.push('prepaid')
  if (is(is_fee, 1)) ways.push('Onsitecashpayment')
  if (is(is_cash, 1)) ways.push(readAmount(deposit) > 0 ? 'COURSE_DETAIL_TEXT7' : 'NowPay')
  return ways
}

export const cancelTerms = {
  FREE_CANCEL: 'free',
  CONDITION_CANCEL: 'conditional',
  REFUSE_CANCEL: 'none',
} as const satisfies Record<CancelType, string>

const pieces = (text: string) => (text ? text.split('/') : [])

/** Icons and their titles are sent as two texts, each joined by "/". */
export const servicesOf = ({
  service_content_img,
  service_content_title,
}: Pick<Plan, 'service_content_img' | 'service_content_title'>) => {
  const titles = pieces(service_content_title)
  return pieces(service_content_img).map((icon, position) => ({
    icon: iconUrl(icon),
    title: titles[position] ?? '',
  }))
}

/** Whether the last tee time of a plan has passed at its course. False if it can't be read. */
export const isOver = ({ time_to }: Pick<Plan, 'time_to'>, playDate: string, course?: number | string) => {
  const [hour, minute] = String(time_to).split(':').map(Number)
  return (readDay(playDate)?.setHours(hour!, minute) ?? NaN) < nowAt(course)
}
