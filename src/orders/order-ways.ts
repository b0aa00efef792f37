import { carRentalPages } from '@/car-rental/pages'
import { carServicePages } from '@/car-service/pages'
import { checkoutPages } from '@/checkout/pages'
import { clubMarketPages } from '@/club-market/pages'
import { bookAgain, reviewCourse } from '@/golf/order/order-ways'
import { golfPages } from '@/golf/pages'
import { hotelsPages } from '@/hotels/pages'
import { languageCode } from '@/locales/languages'
import { openPage } from '@/phone/pages'
import { skiPages } from '@/ski/pages'
import { travelPages } from '@/travel/pages'
import type { Cancelling } from '@/booking/order/cancelling'
import { cancellationOf } from './cancel'
import type { OrderAction } from '@/booking/order/order-state'
import type { ListedOrder, RowOf } from './rows'

/** Where an order leads. */
interface Ways<Row> {
  /** Its own page. */
  open: (row: Row) => unknown
  pay: (row: Row) => unknown
  review?: (row: Row) => unknown
  bookAgain?: (row: Row) => unknown
  /** Where that has a page of its own. */
  cancel?: (row: Row) => unknown
}

const packages = {
  TRIP: { own: travelPages.packageOrder, pay: checkoutPages.tripPay },
  BALL_AND_HOTEL: { own: travelPages.golfPackageOrder, pay: checkoutPages.packagePay },
  LIMIT_COMBO: { own: travelPages.comboOrder },
}

/** Cars are rented from another channel by people who read simplified Chinese. */
const rentalPages = () =>
  languageCode() === '1'
    ? { own: carRentalPages.orderDetailChina, pay: checkoutPages.rentalPayChina }
    : { own: carRentalPages.orderDetail, pay: checkoutPages.rentalPay }

const ways: { [Type in ListedOrder['order_types']]: Ways<RowOf<Type>> } = {
  BALL_ORDER: {
    open: ({ order_id }) => openPage(golfPages.orderDetail, { order_id }),
    pay: ({ order_id }) => openPage(checkoutPages.golfPay, { order_id }),
    review: ({ order_id, golf_course_id }) => reviewCourse(order_id, golf_course_id),
    bookAgain: ({ golf_course_id }) => bookAgain(golf_course_id),
  },
  HOTEL_ORDER: {
    open: ({ order_id }) => openPage(hotelsPages.orderDetail, { order_id }),
    pay: ({ order_id }) => openPage(checkoutPages.hotelPay, { order_id }),
    bookAgain: ({ hotel_id }) => openPage(hotelsPages.hotelDetail, { hotel_id }),
  },
  CAR_ORDER: {
    open: ({ order_id }) => openPage(carServicePages.orderDetail, { order_id }),
    pay: ({ order_id, total_amount, due_amount }) =>
      openPage(checkoutPages.carPay, { order_id, total_price: total_amount, due_amount }),
  },
  TOURISM_ORDER: {
    open: ({ order_id, travel_order_type }) =>
      openPage(packages[travel_order_type].own, { order_id, travel_order_type }),
    pay: ({ order_id, travel_order_type, combo_name, start_vaild_time, end_vaild_time }) =>
      travel_order_type === 'LIMIT_COMBO'
        ? openPage(checkoutPages.comboPay, { order_id, combo_name, start_vaild_time, end_vaild_time, type: 'order' })
        : openPage(packages[travel_order_type].pay, { order_id }),
  },
  SKIING_ORDER: {
    open: ({ order_id }) => openPage(skiPages.orderDetail, { order_id }),
    pay: ({ order_id, booking_date, skiing_id, skiing_plan_id, price_id, booking_num }) =>
      openPage(checkoutPages.skiPay, {
        order_id,
        booking_date,
        skiing_id,
        skiing_plan_id,
        price_id,
        numberValue: booking_num,
      }),
  },
  MEMBERSHIP_ORDER: {
    open: ({ order_sn }) => openPage(clubMarketPages.orderDetail, { order_id: order_sn }),
    pay: ({ order_sn }) => openPage(checkoutPages.clubPay, { order_id: order_sn }),
  },
  CARRENTAL_ORDER: {
    open: ({ order_sn }) => openPage(rentalPages().own, { order_sn }),
    pay: ({ order_sn }) => openPage(rentalPages().pay, { order_sn }),
    cancel: ({ order_sn }) => openPage(carRentalPages.cancelReason, { order_sn }),
  },
}

const waysOf = (row: ListedOrder) => ways[row.order_types] as Ways<ListedOrder>
export const openOrder = (row: ListedOrder) => waysOf(row).open(row)

/** Does what a button of an order promises. */
export const actOn = (row: ListedOrder, action: OrderAction, { start, refund }: Cancelling) => {
  const way = action === 'refund' ? undefined : waysOf(row)[action]
  if (way) return way(row)
  if (action === 'refund') return refund(cancellationOf(row))
  if (action === 'cancel') return start(cancellationOf(row))
}
