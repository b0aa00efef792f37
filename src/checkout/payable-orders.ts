import type { OrderStates } from '@/booking/order/order-state'
import type { Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { asks, succeeded, type Answer } from '@/service/requests'
import { payMethods } from '@/booking/pay/pay-methods'
import type { Bill, PayPage } from '@/booking/pay/pay-page'

/** Orders of the other verticals, as far as pay pages read them. */

export interface PayableOrder {
  order_id: string
  order_sn: string
  order_status: Flag
  currency_code?: string
  total_amount: Amount
  due_amount: Amount
}

export interface ComboOrder extends PayableOrder {
  combo_info: { combo_name: string; title_img: string }
  start_vaild_time: string
  end_vaild_time: string
  /** Seconds, counted from the answer. */
  remaining_time: number
}

export interface TripOrder extends PayableOrder {
  tourism_info?: { title: string; img: string }
  paid_amount: Amount
  begin_date: string
  end_date: string
}

/** Golf and hotel. */
export interface PackageOrder extends PayableOrder {
  travel_title: string
  tourism_id: string
  begin_date: string
  end_date: string
}

export interface SkiOrder extends PayableOrder {
  skiing_name: string
  plan_name: string
  /** Of one ticket. */
  price: Amount
  booking_num: number
  booking_date: string
}

export interface ClubOrder extends PayableOrder {
  card_name: string
  issuer_name: string
}

export interface CarOrder extends PayableOrder {
  car_time: string
  address: string
  price_list: { title: string }[]
}

type OrderCommand<Order> = { sends: { order_id: string }; answers: Answer<Order> }

export interface PayableCommands {
  LIMIT_COMBO_ORDER_INFO: OrderCommand<ComboOrder>
  TRIP_ORDER_INFO: OrderCommand<TripOrder>
  SEE_ORDER_INFO: OrderCommand<PackageOrder>
  ORDER_DETAIL: OrderCommand<SkiOrder>
  M_MEMBERSHIP_ORDER_INFO: OrderCommand<ClubOrder>
  ORDER_CAR_INFO: OrderCommand<CarOrder>
}

export const askPayable = asks<PayableCommands>()

export type Asked = { order_id: string }
export type Loaded<Order> = Order & { answered: number }

/** Some verticals know an order by two names: it keeps the one that it was asked for by. */
export const loadWith =
  <Order extends object>(ask: (asked: Asked) => Promise<Answer<Order>>) =>
  async ({ order_id }: Asked): Promise<Loaded<Order> | undefined> => {
    const answer = await ask({ order_id })
    return succeeded(answer) ? { ...answer.data, order_id, answered: Date.now() } : undefined
  }

/** What most pay pages have in common. */
export const usualPay = (states: OrderStates) =>
  ({
    bill: ({ order_id, due_amount, currency_code = 'CNY' }: PayableOrder): Bill => ({
      orderId: order_id,
      due: due_amount,
      currency: currency_code,
    }),
    isPaid: ({ order_status }: Pick<PayableOrder, 'order_status'>) =>
      !['unpaid', 'cancelled'].includes(states[order_status]?.tab ?? ''),
    methods: payMethods(17, 9, 3, 14, 13),
    wallets: ['BALANCE', 'QLM'],
    back: 'orderList',
  }) satisfies Partial<PayPage<object, PayableOrder>>
