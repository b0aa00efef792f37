import type { TravelRow } from '@/travel/order/listed'
import { begin, buttons, dueRow, end, flag, secondsLeft, toPay, commonRow } from '../../booking/listed'
import { canCancel } from '../../booking/life'
import type { Order } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import { pictureAddress, type PictureName } from '../../pictures/address'
import type { Say, Words } from '../../words'

const travelDates = (order: Order) =>
  ({
    trip: { begin_date: begin(order), end_date: end(order) },
    golfAndHotel: { start_day: begin(order), end_day: end(order) },
    combo: { start_vaild_time: begin(order), end_vaild_time: end(order), remaining_time: secondsLeft(order) },
  })[order.vertical as 'trip' | 'golfAndHotel' | 'combo']

export const travelRow =
  (offer: { name: Words; picture: PictureName; people: number }) =>
  (order: Order, say: Say): TravelRow => ({
    ...commonRow(order),
    order_types: 'TOURISM_ORDER',
    travel_order_type: ({ trip: 'TRIP', golfAndHotel: 'BALL_AND_HOTEL', combo: 'LIMIT_COMBO' } as const)[
      order.vertical as 'trip' | 'golfAndHotel' | 'combo'
    ],
    order_status: codeOf(order),
    order_status_str: wordOf(order, say),
    [order.vertical === 'combo' ? 'combo_name' : 'tourism_title']: say(offer.name),
    base_image: pictureAddress(offer.picture),
    ...travelDates(order),
    [order.vertical === 'golfAndHotel' ? 'traveler_num' : 'tourist_num']: offer.people,
    due_payment: dueRow(order),
    pay_btn: say(buttons.pay),
    pay_btn_show: toPay(order),
    cancel_btn: say(buttons.cancel),
    cancel_btn_show: flag(order.vertical === 'golfAndHotel' && canCancel(order)),
  })
