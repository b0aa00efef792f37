import { $t } from '@/locales'
import { is } from '@/service/flags'
import type { Amount } from '@/service/money'
import type { PriceLine } from '@/booking/form/price-line'
import { timesCharged } from './extras'
import type { OrderMoney } from './order-money'
import type { OrderPlan } from '../order-plan'
import { pricesOf } from './order-prices'

const many = (label: string, code: string, amount: Amount, times: number): PriceLine => ({
  label,
  money: { code, amount },
  times,
})

/** The total before discounts, for plans that are paid in advance. */
const worth = (plan: OrderPlan, { code, extras, total }: OrderMoney, players: number): PriceLine[] => {
  if (!is(plan.is_prepay, 1)) return []
  return [
    many($t('COURSE_SUBMIT_ORDER_TEXT18'), code, pricesOf(plan).price / 100, players),
    ...(extras.length ? [{ label: $t('COURSE_SUBMIT_ORDER_TEXT4') }] : []),
    ...extras.map(extra => many(extra.name, code, extra.surcharge_price, timesCharged(extra, players))),
    { label: $t('totalOrder'), money: { code, amount: total } },
  ]
}

/** The discounts, and the amounts due online and at the course. */
const payment = ({ kind, code, onlineCode, online, atCourse, deposit, fee, discounts }: OrderMoney): PriceLine[] => {
  const line = (label: string, amount: number, more?: Partial<PriceLine>): PriceLine[] =>
    amount > 0 ? [{ label, money: { code, amount }, ...more }] : []
  const points = line($t('integral'), discounts.points, {
    money: { code: onlineCode, amount: discounts.points },
    taken: true,
  })
  const now = { label: $t('onlinePay'), money: { code: onlineCode, amount: online } }
  const handling = line($t('COURSE_DETAIL_TEXT9'), fee, { money: { code: onlineCode, amount: fee } })
  if (kind === 'fee') return [...line($t('StadiumNowPay'), atCourse), ...handling, ...points, now]
  return [
    ...line($t('coupons'), discounts.coupon, { taken: true }),
    ...points,
    ...line($t('qlmPreferential'), discounts.card, { taken: true }),
    ...line($t('CREATE_ORDER_TEXT4'), discounts.level, { taken: true }),
    ...line($t('presentToPay'), atCourse),
    now,
    ...line($t('CREATE_ORDER_TEXT1'), deposit, { note: $t('CREATE_ORDER_TEXT2') }),
    ...handling.map(part => ({ ...part, note: $t('CREATE_ORDER_TEXT3') })),
  ]
}

export const priceLines = (plan: OrderPlan, money: OrderMoney, players: number) => ({
  worth: worth(plan, money, players),
  payment: payment(money),
})
