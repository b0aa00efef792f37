import type { TravelRow, TravelTrip } from '@/travel/order/listed'
import type { ComboOrder, PackageOrder, TripOrder } from '@/travel/service'
import { begin, buttons, end, flag, madeAt, payable, secondsLeft, toPay } from '../../booking/listed'
import { canCancel } from '../../booking/life'
import { dueOnline, paidOnline, type Order, type Told } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import { pictureAddress, type PictureName } from '../../pictures/address'
import type { Say, Words } from '../../words'

export interface Sold {
  name: Words
  picture: PictureName
  people: number
}

const kinds = { trip: 'TRIP', golfAndHotel: 'BALL_AND_HOTEL', combo: 'LIMIT_COMBO' } as const
const kindOf = ({ vertical }: Order) => kinds[vertical as keyof typeof kinds]

/** Each kind has names of its own for the days that it is for. */
const datesOf = (order: Order) =>
  ({
    TRIP: { begin_date: begin(order), end_date: end(order) },
    BALL_AND_HOTEL: { start_day: begin(order), end_day: end(order) },
    LIMIT_COMBO: { start_vaild_time: begin(order), end_vaild_time: end(order) },
  })[kindOf(order)]

const packageId = ({ id }: Order) => `9${id}`

const records = {
  LIMIT_COMBO: ({ name, picture }: Sold, order: Order, say: Say): ComboOrder => ({
    ...payable(order),
    combo_info: { combo_name: say(name), title_img: pictureAddress(picture) },
    start_vaild_time: begin(order),
    end_vaild_time: end(order),
    remaining_time: secondsLeft(order),
  }),
  TRIP: ({ name, picture }: Sold, order: Order, say: Say): TripOrder => ({
    ...payable(order),
    order_sn: order.sn,
    tourism_info: { title: say(name), img: pictureAddress(picture) },
    paid_amount: paidOnline(order),
    begin_date: begin(order),
    end_date: end(order),
  }),
  BALL_AND_HOTEL: ({ name }: Sold, order: Order, say: Say): PackageOrder => ({
    ...payable(order),
    order_sn: order.sn,
    travel_title: say(name),
    tourism_id: packageId(order),
    begin_date: begin(order),
    end_date: end(order),
  }),
}

export const journey = (sold: Sold): Told => ({
  row: (order, say): TravelRow => ({
    order_types: 'TOURISM_ORDER',
    travel_order_type: kindOf(order),
    order_id: order.id,
    create_at: madeAt(order),
    total_amount: order.total,
    order_status: codeOf(order),
    order_status_str: wordOf(order, say),
    [order.vertical === 'combo' ? 'combo_name' : 'tourism_title']: say(sold.name),
    ...datesOf(order),
    ...(order.vertical === 'combo' && { remaining_time: secondsLeft(order) }),
    [order.vertical === 'golfAndHotel' ? 'traveler_num' : 'tourist_num']: sold.people,
    due_payment: { currency_code: order.currency },
    pay_btn: say(buttons.pay),
    pay_btn_show: toPay(order),
    cancel_btn: say(buttons.cancel),
    cancel_btn_show: flag(order.vertical === 'golfAndHotel' && canCancel(order)),
  }),
  trip: (order, say): Omit<TravelTrip, 'booking_day'> => ({
    order_types: 'TOURISM_ORDER',
    travel_order_type: kindOf(order),
    order_id: order.id,
    combo_name: say(sold.name),
    ...(order.vertical === 'combo'
      ? { start_vaild_time: begin(order), end_vaild_time: end(order) }
      : { begin_date: begin(order), end_date: end(order) }),
    base_image: pictureAddress(sold.picture),
  }),
  record: (order, say) => records[kindOf(order)](sold, order, say),
  proofs: order => [[packageId(order), dueOnline(order)]],
})
