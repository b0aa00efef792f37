import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { is } from '@/service/flags'
import { hundredths, type Amount } from '@/service/money'
import type { PriceLine } from '@/booking/form/price-line'
import type { GolfOrder } from './golf-order'
import { golfOrderStates } from './states'

/** The prices on the pages of a golf order. */

export const codeOf = ({ currency_code }: Pick<GolfOrder, 'currency_code'>) => currency_code || 'CNY'

/** Only Japan has group bookings, and these are paid in yen even if the fee is in CNY. */
const courseCode = (order: GolfOrder) => (is(order.payment_type, 3) ? 'JPY' : codeOf(order))

const isCancelled = ({ order_status }: Pick<GolfOrder, 'order_status'>) =>
  golfOrderStates[order_status]?.tab === 'cancelled'

/** The amount due online. The record may keep that of a cancelled order, and the local one of a paid order. */
export const dueOf = (order: Pick<GolfOrder, 'order_status' | 'due_amount' | 'local_due_amount'>) => {
  const { order_status, due_amount, local_due_amount } = order
  if (isCancelled(order)) return 0
  return is(order_status, 1) && readAmount(local_due_amount) && !readAmount(due_amount) ? local_due_amount : due_amount
}

/** Whether anything was paid online. Points or a coupon alone can pay an order that has to be paid in advance. */
export const isPaidOnline = ({ payment_type, online_paid_amount, money_point, money_preferential }: GolfOrder) =>
  (is(payment_type, 1) ? [online_paid_amount, money_point, money_preferential] : [online_paid_amount]).some(
    amount => readAmount(amount) > 0,
  )

const line = (label: string, code: string, amount: Amount, more?: Partial<PriceLine>): PriceLine[] =>
  readAmount(amount) > 0 ? [{ label, money: { code, amount }, ...more }] : []

export const dueAtCourse = (order: GolfOrder) =>
  isCancelled(order) ? [] : line($t('paymentPending'), courseCode(order), order.cash_amount)

/** The main amounts in the order's current state. */
export const sumsOf = (order: GolfOrder): PriceLine[] => {
  const { payment_type, order_status, total_amount, online_paid_amount } = order
  const code = codeOf(order)
  const inAdvance = is(payment_type, 1)
  if (is(order_status, 1))
    return [
      { label: $t(inAdvance ? 'payTheAmount' : 'onlinePaying'), money: { code, amount: dueOf(order) } },
      // A part may be paid already.
      ...line($t('amountPaid'), code, online_paid_amount),
      ...dueAtCourse(order),
    ]
  const paid = { label: $t('paidOnline'), money: { code, amount: online_paid_amount } }
  if (!inAdvance) return [paid, ...dueAtCourse(order)]
  const whole = { label: $t('invoice.orderTotal'), money: { code, amount: total_amount } }
  return isCancelled(order) ? [whole, paid] : [whole, ...dueAtCourse(order)]
}

const total = (order: GolfOrder): PriceLine => ({
  label: $t('invoice.orderTotal'),
  money: { code: courseCode(order), amount: order.total_amount },
  isSum: true,
})

const worth = (order: GolfOrder): PriceLine[] => {
  const { current_unit_price, number_of_players, surcharge_info } = order.reservation
  const code = courseCode(order)
  const playFee = (amount: Amount) => ({
    label: $t('PlayFee'),
    money: { code, amount },
    times: number_of_players,
  })
  return [
    // Missing on the page that is opened by code.
    ...(current_unit_price === undefined ? [] : [playFee(current_unit_price)]),
    ...(surcharge_info.length ? [{ label: $t('surcharge') }] : []),
    ...surcharge_info.map(({ name, price, times }) => ({
      label: name,
      money: { code, amount: price },
      times,
    })),
    total(order),
  ]
}

/** The deposit and its fee, unless the order was cancelled without a payment. */
const guarantee = (order: GolfOrder) => {
  const { payment_type, reservation, online_paid_amount } = order
  const code = codeOf(order)
  if (!is(payment_type, 2) || (isCancelled(order) && !readAmount(online_paid_amount))) return []
  return [
    ...line($t('CREATE_ORDER_TEXT1'), code, reservation.deposit, { note: $t('CREATE_ORDER_TEXT2') }),
    ...line($t('commission'), code, reservation.price_adv, { note: $t('CREATE_ORDER_TEXT3') }),
  ]
}

/** The amount paid online. On the page that is opened by code, it can also be the deposit and its fee. */
const online = (order: GolfOrder, byCode: boolean) => {
  const { online_paid_amount: paid, payment_type, reservation } = order
  if (readAmount(paid) || !byCode || !is(payment_type, 2) || readAmount(dueOf(order)) || isCancelled(order)) return paid
  return (hundredths(reservation.deposit) + hundredths(reservation.price_adv)) / 100
}

const payment = (order: GolfOrder, byCode: boolean): PriceLine[] => {
  const code = codeOf(order)
  const taken = { taken: true }
  return [
    ...line($t('integral'), code, order.money_point, taken),
    ...line($t('CREATE_ORDER_TEXT4'), code, order.member_level_discount_offer, taken),
    ...line($t('coupons'), code, order.money_preferential, taken),
    ...line($t('qlmPreferential'), code, order.money_qlm, taken),
    ...line($t(byCode ? 'onlinePay' : 'amountPaid'), code, online(order, byCode)),
    ...line($t(is(order.payment_type, 2) ? 'onlinePaying' : 'payTheAmount'), code, dueOf(order)),
    ...guarantee(order),
    ...dueAtCourse(order),
  ]
}

export const priceLinesOf = (order: GolfOrder, byCode = false) => ({
  worth: byCode ? [total(order)] : worth(order),
  payment: payment(order, byCode),
})
