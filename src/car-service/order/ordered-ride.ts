import type { PriceLine } from '@/booking/form/price-line'
import type { OrderHead } from '@/booking/order/order-frame'
import type { OrderState } from '@/booking/order/order-state'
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

/** The total, the discounts, and the amount still to pay. */
export const sumsOf = (order: CarOrder): PriceLine[] => {
  const money = (amount: Amount = 0) => ({ code: codeOf(order), amount })
  const taken = [
    { label: $t('coupons'), money: money(order.coupon_amount), taken: true },
    { label: $t('integral'), money: money(order.point_amount), taken: true },
  ].filter(line => readAmount(line.money.amount) > 0)
  const isDue = carOrderStates[order.order_status]?.tab === 'unpaid'
  return [
    { label: $t('Totalcarrentalcost'), money: money(order.total_amount) },
    ...taken,
    ...(isDue ? [{ label: $t('payTheAmount'), money: money(order.due_amount) }] : []),
  ]
}
