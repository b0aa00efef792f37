/*
 * Describes a booked holiday to the general order code: its name, its row in the order list, its
 * entry among the trips, its full record and its proofs. `travelOrderAnswers` keeps the holiday
 * and booking details, while the order is passed in at each call, so stage and buttons are up to
 * date. The kind of the order decides which field names are used.
 */
import type { TravelRow, TravelTrip } from '@/travel/order/listed'
import { begin, buttons, end, flag, madeAt, secondsLeft, toPay } from '../../booking/listed'
import { canCancel } from '../../booking/lifecycle'
import { dueOnline, type Order, type OrderAnswers } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import { pictureAddress } from '../../pictures/address'
import type { Holiday } from '../catalogue'
import { records } from './records'
import type { Booked } from './sold'

const kinds = { trip: 'TRIP', golfAndHotel: 'BALL_AND_HOTEL', combo: 'LIMIT_COMBO' } as const
/**
 * An order from any other vertical would give undefined here despite the cast, so only these three
 * may be passed in.
 */
const kindOf = ({ vertical }: Order) => kinds[vertical as keyof typeof kinds]

/** The names of the date fields depend on the kind. */
const datesOf = (order: Order) =>
  ({
    TRIP: { begin_date: begin(order), end_date: end(order) },
    BALL_AND_HOTEL: { start_day: begin(order), end_day: end(order) },
    LIMIT_COMBO: { start_vaild_time: begin(order), end_vaild_time: end(order) },
  })[kindOf(order)]

export const travelOrderAnswers = (holiday: Holiday, booked: Booked): OrderAnswers => ({
  name: (_, say) => say(holiday.name),
  // Several keys are computed: a combo has `combo_name` and a countdown, the others
  // `tourism_title`. Only golf packages count `traveler_num`, and only they can show a cancel
  // button in the list.
  row: (order, say): TravelRow => ({
    order_types: 'TOURISM_ORDER',
    travel_order_type: kindOf(order),
    order_id: order.id,
    create_at: madeAt(order),
    total_amount: order.total,
    order_status: codeOf(order),
    order_status_str: wordOf(order, say),
    [order.vertical === 'combo' ? 'combo_name' : 'tourism_title']: say(holiday.name),
    ...datesOf(order),
    ...(order.vertical === 'combo' && { remaining_time: secondsLeft(order) }),
    [order.vertical === 'golfAndHotel' ? 'traveler_num' : 'tourist_num']: booked.people,
    due_payment: { currency_code: order.currency },
    pay_btn: say(buttons.pay),
    pay_btn_show: toPay(order),
    cancel_btn: say(buttons.cancel),
    cancel_btn_show: flag(order.vertical === 'golfAndHotel' && canCancel(order)),
  }),
  // Dates are named differently from the row: a golf package has `begin_date` here but `start_day`
  // there, so `datesOf` can't be reused.
  trip: (order, say): Omit<TravelTrip, 'booking_day'> => ({
    order_types: 'TOURISM_ORDER',
    travel_order_type: kindOf(order),
    order_id: order.id,
    combo_name: say(holiday.name),
    ...(order.vertical === 'combo'
      ? { start_vaild_time: begin(order), end_vaild_time: end(order) }
      : { begin_date: begin(order), end_date: end(order) }),
    base_image: pictureAddress(holiday.picture),
  }),
  // `records` has no entry for BALL_AND_HOTEL, so this works for trips and combos only. A golf
  // package needs a `record` of its own.
  record: (order, say) => records[kindOf(order) as keyof typeof records]({ holiday, ...booked }, order, say),
  // One pair for the whole order: the holiday's id and the amount due online.
  proofs: order => [[holiday.id, dueOnline(order)]],
})
