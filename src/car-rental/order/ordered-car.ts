import type { OrderHead } from '@/booking/order/order-frame'
import type { PriceLine } from '@/booking/form/price-line'
import { $t, type TextKey } from '@/locales'
import { amountText } from '@/locales/amounts'
import { is } from '@/service/flags'
import type { Amount } from '@/service/money'
import { rentalOf } from '../rental'
import type { RentalOrder } from '../service'
import { stateOf } from './states'
import wide from './wide.webp'

/** Texts of the order page, for both channels. */

export const headOf = (order: RentalOrder): OrderHead => {
  const state = stateOf(order)
  const isUnpaid = order.goods_info && is(order.status, 0)
  return {
    state: state?.name ? $t(state.name) : '',
    tone: state?.tone,
    hint: isUnpaid
      ? $t('ORDER_STATUS_HINT_TRAVEL')
      : state && is(order.status, 3)
        ? $t('rentalBeingConfirmed')
        : undefined,
    picture: rentalOf(order).car.picture || wide,
  }
}

const sum = (label: TextKey, amount?: Amount, code?: string): PriceLine[] =>
  amountText(amount) ? [{ label: $t(label), money: { code: code || 'CNY', amount: amount! } }] : []

/** The Chinese channel shows the amount due or paid, the international one the total and the amount to pay. */
export const sumsOf = (order: RentalOrder): PriceLine[] => {
  const { goods_info, status, currency } = order
  if (!goods_info)
    return [
      ...sum('totalOrder', order.total_price, currency),
      ...(stateOf(order)?.tab === 'cancelled' ? [] : sum('payTheAmount', order.pay_amount, currency)),
    ]
  if (is(status, 0)) return sum('payTheAmount', order.online_pay_amount)
  return is(status, 1) || is(status, 3) ? sum('amountPaid', order.total_amount) : []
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
