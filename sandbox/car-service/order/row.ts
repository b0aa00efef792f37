import type { CarRow } from '@/car-service/order/listed'
import { timeText } from '@/service/time-text'
import { buttons, flag, commonRow } from '../../booking/listed'
import { canCancel } from '../../booking/life'
import { dueOnline, type Order } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import type { Say, Words } from '../../words'

export const carRow =
  (route: { name: Words; car: Words; cars: number; from: Words }) =>
  (order: Order, say: Say): CarRow => ({
    ...commonRow(order),
    order_types: 'CAR_ORDER',
    order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    car_time: timeText(new Date(order.begins), 'YYYY-MM-DD HH:mm'),
    address: say(route.from),
    price_list: [{ title: say(route.name), car_title: [say(route.car)], car_num: [route.cars] }],
    due_amount: dueOnline(order),
    button_cancel: flag(canCancel(order)),
    button_cancel_name: say(buttons.cancel),
    button_pay_name: say(buttons.pay),
  })
