import type { OrderHead } from '@/booking/order/order-frame'
import type { PriceLine } from '@/booking/form/price-line'
import { $t } from '@/locales'
import { is } from '@/service/flags'
import { rentalOf } from '../rental'
import type { RentalOrder } from '../service'
import { rentalOrderStates } from './states'
import wide from './wide.webp'

/** What the page of an order tells, whichever channel it is from. */

export const headOf = (order: RentalOrder): OrderHead => {
  /** The international channel has no such state. */
  const unknown = !order.goods_info && is(order.status, 3)
  const state = unknown ? undefined : rentalOrderStates[order.status]
  const waits = order.goods_info && is(order.status, 0)
  return {
    state: state?.name ? $t(state.name) : '',
    tone: state?.tone,
    hint: waits
      ? $t('ORDER_STATUS_HINT_TRAVEL')
      : state && is(order.status, 3)
        ? $t('rentalBeingConfirmed')
        : undefined,
    picture: rentalOf(order).car.picture || wide,
  }
}

/** The Chinese channel tells what is due, or what was paid; the other one both sums. */
export const sumsOf = (order: RentalOrder): PriceLine[] => {
  const { goods_info, status, online_pay_amount = 0, total_amount = 0, currency: code = 'CNY' } = order
  if (!goods_info) {
    const { total_price = 0, pay_amount = 0 } = order
    return [
      { label: $t('totalOrder'), money: { code, amount: total_price } },
      { label: $t('payTheAmount'), money: { code, amount: pay_amount } },
    ]
  }
  if (is(status, 0)) return [{ label: $t('payTheAmount'), money: { code: 'CNY', amount: online_pay_amount } }]
  return is(status, 1) || is(status, 3)
    ? [{ label: $t('amountPaid'), money: { code: 'CNY', amount: total_amount } }]
    : []
}

const orNone = (text?: string) => text || '-'

export const factsOf = (order: RentalOrder) => [
  [
    { label: $t('orderNum'), text: order.order_sn },
    { label: $t('orderTime'), text: order.create_time },
    { label: $t('SourceProducts'), text: order.goods_info?.dealer?.dealerCn },
  ],
  [
    { label: $t('theContact'), text: order.full_name ?? order.contact_name },
    { label: $t('CARRENTAL_SUBMITORDER_TEXT10'), text: orNone(order.email) },
    { label: $t('contactNumber'), text: orNone(order.mobile ?? order.contact_phone) },
    { label: $t('CARRENTAL_ORDERDETAIL_TEXT1'), text: orNone(order.mobile_local) },
    { label: $t('CARRENTAL_ORDERDETAIL_TEXT2'), text: orNone(order.flight_no) },
    { label: $t('CARRENTAL_SUBMITORDER_TEXT14'), text: orNone(order.remark ?? order.demand) },
  ],
]
