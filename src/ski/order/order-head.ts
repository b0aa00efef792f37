/*
 * Builds the top of the order page and its list of sums from a loaded ski order. headOf looks the
 * status up twice: in stateTexts for the hint and progress steps, and in skiOrderStates for the
 * tone. sumsOf works from the same status, but also from the amounts, to decide which lines
 * appear.
 */
import { payUntilOf, type OrderHead } from '@/booking/order/order-frame'
import type { LoadedOrder } from '@/booking/pay/usual-pay'
import { $t, type TextKey } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { is } from '@/service/flags'
import { hundredths, type Amount } from '@/service/money'
import type { SkiOrder } from '../service'
import { skiOrderStates } from './states'
import picture from './wide.webp'

interface StateTexts {
  hint: TextKey
  /** Number of completed steps. No steps are shown without it. */
  step?: number
  /** Number of steps shown. All by default. */
  steps?: number
}

/**
 * Status 3 has step 2 and no steps, so all three steps are shown and the first two are reached.
 * Status 4 shows two steps with none reached, because step 0 still counts as given.
 */
const stateTexts: Record<string, StateTexts> = {
  1: { hint: 'orderStatus1' },
  2: { hint: 'weHaveReceivedOrder', step: 1 },
  3: { hint: 'orderStatus3', step: 2 },
  4: { hint: 'orderStatus4', step: 0, steps: 2 },
  5: { hint: 'orderStatus4' },
  6: { hint: 'orderStatus3' },
}
const unknown: StateTexts = { hint: 'weHaveReceivedOrder', step: 0 }

const allSteps: TextKey[] = ['submitOrder', 'confirmSkiResorts', 'bookingSuccess']

export const headOf = (order: LoadedOrder<SkiOrder>): OrderHead => {
  const { order_status, order_status_name } = order
  // A status outside 1 to 6 gets the fallback, which shows all steps as not reached.
  const { hint, step, steps } = stateTexts[order_status] ?? unknown
  return {
    state: order_status_name,
    tone: skiOrderStates[order_status]?.tone ?? 'good',
    hint: $t(hint),
    payUntil: is(order_status, 1) ? payUntilOf(order) : undefined,
    steps:
      step === undefined
        ? undefined
        : allSteps.slice(0, steps).map((text, index) => ({ text: $t(text), reached: index < step })),
    picture,
  }
}

/** The order states that show the amount paid even if it is 0, and those that show the amount due. */
const paid = [3, 4, 6]
const due = [1, 2]

export const sumsOf = (order: SkiOrder) => {
  const { order_status, currency_code, total_amount, coupon_amount, point_amount } = order
  const code = currency_code || 'CNY'
  const line = (text: TextKey, amount: Amount = '', taken = false) => ({
    label: $t(text),
    money: { code, amount },
    taken,
  })
  // Coupon and point lines appear only for amounts that don't read as zero. With status 2 and
  // nothing paid, the total and the amount due remain; with status 5 and nothing paid, just the
  // total.
  return [
    line('totalOrder', total_amount),
    ...(readAmount(coupon_amount) ? [line('coupons', coupon_amount, true)] : []),
    ...(readAmount(point_amount) ? [line('integral', point_amount, true)] : []),
    ...(paid.includes(Number(order_status)) || hundredths(order.paid_amount) > 0
      ? [line('amountPaid', order.paid_amount)]
      : []),
    ...(due.includes(Number(order_status)) ? [line('payTheAmount', order.due_amount)] : []),
  ]
}
