/*
 * Turns listed orders of every type into one common card, so that the list can draw them without
 * knowing their fields. `cardOf` picks the builder by `order_types`, and each builder maps its
 * row's names for state, dates, money and buttons to those of the card. Small helpers shared by
 * the builders format periods, counts and amounts.
 */
import { $t } from '@/locales'
import { is } from '@/service/flags'
import type { OrderCard } from '@/booking/order/order-card'
import car from './pictures/car.webp'
import club from './pictures/club.webp'
import golf from './pictures/golf.webp'
import hotel from './pictures/hotel.webp'
import ski from './pictures/ski.webp'
import travel from './pictures/travel.webp'
import { rentalCard } from '@/car-rental/order/card'
import type { ListedOrder, RowOf } from './rows'

/** The second day goes without its year where that is the same. */
const period = (from?: string, to?: string) =>
  from === to ? from : from && to && `${from} ~ ${to.slice(0, 5) === from.slice(0, 5) ? to.slice(5) : to}`
/**
 * A count of 1 or a missing one leaves the name bare; `many('Van', 2)` gives 'Van × 2'.
 */
const many = (name: string, count = 1) => (count > 1 ? `${name} × ${count}` : name)
const sum = ({
  currency_code: code,
  total_amount: amount,
}: RowOf<'BALL_ORDER' | 'CAR_ORDER' | 'SKIING_ORDER' | 'MEMBERSHIP_ORDER'>) => ({ code, amount })
/**
 * The currency is taken from `due_payment` together with the amount, so it may differ from that of
 * the order's total.
 */
const due = ({ due_payment: { currency_code: code, amount } }: RowOf<'BALL_ORDER' | 'SKIING_ORDER'>) => ({
  code,
  amount,
})

/**
 * The mapped type requires a builder for every order type and gives each one its own row type, so
 * a new type without a card fails to compile.
 */
const cards: { [Type in ListedOrder['order_types']]: (row: RowOf<Type>) => OrderCard } = {
  // Cancelling needs both the service's permission and a `customer_id` other than 0, so an order
  // made without an account shows no cancel button even if `cancel` is 1.
  BALL_ORDER: row => ({
    word: row.order_status_s,
    made: row.create_at,
    picture: golf,
    title: row.golf_course_name || row.golf_course_name_en,
    facts: [
      { label: $t('playBallDate'), text: row.date_play_day },
      { label: $t('DATA_PERCON_TEETIME'), text: row.date_tee_time },
      { label: $t('playBallPeople'), text: row.number_of_players },
    ],
    price: sum(row),
    due: due(row),
    can: {
      review: is(row.order_status, 3) || is(row.order_status, 6),
      cancel: is(row.cancel, 1) && !is(row.customer_id, 0),
      pay: is(row.payment, 1),
    },
  }),
  // The row's own picture and name come first. The bundled picture and `hotel_name_en` step in
  // when those are empty, which is why this uses `||` and not `??`.
  HOTEL_ORDER: row => ({
    word: row.order_status_name,
    made: row.create_at,
    picture: row.base_image || hotel,
    title: row.hotel_name || row.hotel_name_en,
    facts: [{ text: row.plan_name }, { label: $t('checkInDate'), text: period(row.diff_night, row.end_day) }],
    price: { code: row.currency_code, amount: row.currency_money },
    payUntil: row.ends,
    can: { bookAgain: is(row.button_info.is_again, 1), pay: is(row.button_info.is_to_pay, 1) },
    words: { bookAgain: row.button_info.is_again_name },
  }),
  // `car_title` and `car_num` are parallel lists, so the count is found by the place of the title.
  // Each price entry may add several lines, hence `flatMap`. An order without price entries gets
  // an empty title.
  CAR_ORDER: row => ({
    word: row.order_status_name,
    made: row.create_at,
    picture: car,
    title: row.price_list[0]?.title ?? '',
    facts: [
      ...row.price_list.flatMap(({ car_title, car_num }) =>
        car_title.map((name, place) => ({ text: many(name, car_num[place]) })),
      ),
      { label: $t('getOnTime'), text: row.car_time },
      { label: $t('getOnSite'), text: row.address },
    ],
    price: sum(row),
    can: { cancel: is(row.order_status, 1) || is(row.button_cancel, 1) },
    words: { cancel: row.button_cancel_name, pay: row.button_pay_name },
  }),
  // The three pairs of dates are tried in turn. `period` gives nothing when a day is missing, so
  // the next pair gets its chance. From '2031-05-01' to '2031-05-03' it gives '2031-05-01 ~
  // 05-03', while an end in another year keeps that year. Cancelling is offered for golf-and-hotel
  // packages alone, even if `cancel_btn_show` is 1 on another trip.
  TOURISM_ORDER: row => ({
    word: row.order_status_str,
    made: row.create_at,
    picture: row.base_image || travel,
    title: row.combo_name || row.tourism_title || '',
    facts: [
      {
        label: $t('useTime'),
        text:
          period(row.start_vaild_time, row.end_vaild_time) ||
          period(row.begin_date, row.end_date) ||
          period(row.start_day, row.end_day),
      },
      { label: $t('travelNumber'), text: row.tourist_num || row.traveler_num },
    ],
    price: { code: row.due_payment.currency_code, amount: row.total_amount },
    payUntil: row.ends,
    can: {
      cancel: row.travel_order_type === 'BALL_AND_HOTEL' && is(row.cancel_btn_show, 1),
      pay: is(row.pay_btn_show, 1),
    },
    words: { cancel: row.cancel_btn, pay: row.pay_btn },
  }),
  // Without `can`, this card allows no action by itself.
  SKIING_ORDER: row => ({
    word: row.order_status_name,
    made: row.create_at,
    picture: ski,
    title: row.skiing_name,
    facts: [
      { text: row.booking_plan_name },
      { label: $t('skiDate'), text: row.start_day },
      { label: $t('buyNum'), text: row.booking_num },
    ],
    price: sum(row),
    due: due(row),
  }),
  // The buttons follow the flags in `button_info`, not the order's status, so the service decides
  // when they appear.
  MEMBERSHIP_ORDER: row => ({
    word: row.order_status_name,
    made: row.create_at,
    picture: club,
    title: row.card_name,
    facts: [
      { text: row.issuer_name },
      { text: row.sub_title },
      { label: $t('VALID_TIME'), text: row.validity_time },
      { label: $t('theNumberOf'), text: row.quantity },
    ],
    price: sum(row),
    can: { cancel: is(row.button_info.is_apply_cancel, 1), pay: is(row.button_info.is_to_pay, 1) },
    words: { pay: row.button_info.is_to_pay_name },
  }),
  CARRENTAL_ORDER: rentalCard,
}

/**
 * The cast is needed because TypeScript can't see that the builder found by `order_types` takes
 * exactly this row. The mapped type of `cards` guarantees the match.
 */
export const cardOf = (row: ListedOrder) => (cards[row.order_types] as (row: ListedOrder) => OrderCard)(row)
