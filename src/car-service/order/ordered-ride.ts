import type { PriceLine } from '@/booking/form/price-line'
import type { OrderHead } from '@/booking/order/order-frame'
import type { OrderState } from '@/booking/order/order-state'
import { paidOf } from '@/booking/pay/price-parts'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import type { Amount } from '@/service/money'
import type { DayCost } from '../cars/chosen-cars'
import type { CarOrder } from '../service'
import { carOrderStates } from './states'
import wide from './wide.webp'

export const codeOf = ({ currency_code }: CarOrder) => currency_code || 'CNY'

/** Only unpaid orders are marked as urgent. */
const toneOf = ({ tone, tab }: OrderState) => (tone === 'alert' && tab !== 'unpaid' ? undefined : tone)

export const headOf = ({ order_status, order_status_name }: CarOrder): OrderHead => ({
  state: order_status_name ?? '',
  tone: toneOf(carOrderStates[order_status] ?? {}),
  picture: wide,
})

export const costsOf = ({ price_list }: CarOrder): DayCost[] =>
  price_list.map(({ title, car_title, car_num, car_price }) => ({
    title,
    cars: car_title.map((name, index) => ({
      name,
      count: Number(car_num[index] ?? 1),
      price: car_price[index] ?? '',
    })),
  }))

export const factsOf = (order: CarOrder) => [
  { label: $t('orderNum'), text: order.order_id },
  { label: $t('bookingTime'), text: order.create_time },
  { label: $t('theContact'), text: order.contact_name },
  { label: $t('contactPhoneNumber'), text: order.contact_phone },
  { label: $t('note'), text: order.stay_message },
]

/** The total and the discounts, and for unpaid orders the amounts already paid and still to pay, if they are known. */
export const sumsOf = (order: CarOrder): PriceLine[] => {
  const { total_amount, coupon_amount, point_amount, due_amount } = order
  const money = (amount: Amount = 0) => ({ code: codeOf(order), amount })
  const taken = [
    { label: $t('coupons'), money: money(coupon_amount), taken: true },
    { label: $t('integral'), money: money(point_amount), taken: true },
  ]
  const total = { label: $t('Totalcarrentalcost'), money: money(total_amount) }
  const isAboveZero = (line: PriceLine) => readAmount(line.money?.amount) > 0
  const paid = paidOf(total_amount, due_amount, coupon_amount, point_amount)
  const isOpen = carOrderStates[order.order_status]?.tab === 'unpaid' && !Number.isNaN(paid)
  if (!isOpen) return [total, ...taken.filter(isAboveZero)]
  return [
    total,
    ...[...taken, { label: $t('amountPaid'), money: money(paid) }].filter(isAboveZero),
    { label: $t('payTheAmount'), money: money(due_amount) },
  ]
}
