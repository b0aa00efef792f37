import type { Id } from '@/service/id'
import { dueOnline, englishName, period, type DueOnline } from '@/booking/order/order-card'
import type { ListedOrders, ListedRow, TripRow } from '@/booking/order/listed'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { openPage } from '@/phone/pages'
import { is, type Flag } from '@/service/flags'
import type { Amount } from '@/service/money'
import { golfPages } from '../pages'
import { cancelRound } from './cancel'
import picture from './card.webp'
import { reviewCourse } from './order-actions'
import { golfOrderStates } from './states'

export interface GolfRow extends ListedRow<'BALL_ORDER'>, DueOnline {
  order_status: Flag
  order_status_s: string
  golf_course_id: Id
  golf_course_name: string
  golf_course_name_en: string
  date_play_day: string
  date_tee_time: string
  number_of_players: Amount
  currency_code: string
  total_amount: Amount
  /** The actions that the service allows. Orders of customer 0 can't be cancelled in the app. */
  payment: Flag
  cancel: Flag
  customer_id: Flag
}

export interface GolfTrip extends TripRow<'BALL_ORDER'> {
  golf_course_name: string
  start_day: string
  end_day?: string
}

export const golfOrders: ListedOrders<GolfRow, GolfTrip> = {
  name: 'golf',
  ahead: 'toPlayBall',
  stateOf: ({ order_status }) => golfOrderStates[order_status] ?? {},
  cardOf: row => ({
    stateText: row.order_status_s,
    orderedAt: row.create_at,
    picture,
    title: row.golf_course_name || row.golf_course_name_en,
    facts: [
      ...englishName(row.golf_course_name, row.golf_course_name_en),
      { label: $t('playBallDate'), text: row.date_play_day },
      { label: $t('DATA_PERCON_TEETIME'), text: row.date_tee_time },
      { label: $t('playBallPeople'), text: row.number_of_players },
    ],
    price: { code: row.currency_code, amount: row.total_amount },
    due: dueOnline(row),
    can: {
      review: is(row.order_status, 3) || is(row.order_status, 6),
      cancel: is(row.cancel, 1) && !is(row.customer_id, 0),
      bookAgain: false,
      pay: is(row.payment, 1),
    },
  }),
  tripOf: ({ golf_course_name, start_day, end_day }) => ({
    picture,
    title: golf_course_name,
    facts: [{ label: $t('playBallDate'), text: period(start_day, end_day) }],
  }),
  open: ({ order_id }) => openPage(golfPages.orderDetail, { order_id }),
  actions: {
    pay: ({ order_id }) => openPage(checkoutPages.golfPay, { order_id }),
    review: ({ order_id, golf_course_id }) => reviewCourse(order_id, golf_course_id),
  },
  cancellation: ({ order_id }) => cancelRound(order_id),
}
