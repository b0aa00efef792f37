/*
 * Gives sample requests that cancel an order or ask for its refund, across the kinds of booking.
 * Each fields function first places an order in the sandbox and returns its identifier, and the
 * request then acts on that order. The shared reading, stages, shows a cancellation as a changed
 * stage.
 */
import { usualCancellation } from '@/booking/order/cancel-commands'
import type { OrderForm } from '@/booking/order/ordering'
import type { Refund } from '@/booking/order/refund'
import { quoteWish } from '../car-rental/order/for-tests'
import { filledStay } from '../hotels/order/for-tests'
import { goodsWish } from '../mall/for-tests'
import { ticketWish } from '../ski/for-tests'
import { allOrders } from '../booking/order'
import { accept, cancel, orderByNumber } from '../booking/lifecycle'
import { orderRound, packageWish } from '../for-tests'
import { internationalBooking } from '@/car-rental/order-form/international-booking'
import { changeRental } from '@/car-rental/service'
import { cancelRound } from '@/golf/order/cancel'
import { stayForm } from '@/hotels/order-form/submit/stay-form'
import { changeHotelOrder } from '@/hotels/order/service'
import { goodsForm } from '@/mall/order-form/goods-form'
import { goodsCancellation } from '@/mall/order/cancel'
import { ticketsForm } from '@/ski/order-form/tickets-form'
import { skiPay } from '@/ski/order/pay'
import { packageForm } from '@/travel/golf-package/package-form'
import { changeGolfPackage } from '@/travel/golf-package/service'
import type { Samples } from './sample'

/**
 * What passes from fields to the sender. Here refund is filled for SUBMIT_REFUND_ORDER alone,
 * whose sender hands it on.
 */
interface Order {
  order_id: string
  refund?: Refund
}
/**
 * Takes just the make function of a form, so forms with different wishes fit. The cast relies on
 * make returning an object with an id; without one, order_id would be undefined at run time.
 */
export const ordered = async <Wish>({ make }: Pick<OrderForm<Wish, object>, 'make'>, wish: Wish): Promise<Order> => ({
  order_id: ((await make(wish)) as { id: string }).id,
})
/**
 * Pairs without identifiers, so an order shows by its vertical and stage, in the sequence that
 * allOrders gives.
 */
const stages = async () => allOrders().map(({ vertical, stage }) => [vertical, stage])

export const ordersChanges = {
  CANCEL_ORDERS: {
    // The show callback isn't used here: the request goes through cancelRound, and the outer
    // function just fits the shape of open.
    open:
      () =>
      ({ order_id }: Order) =>
        cancelRound(order_id).cancel('Rain'),
    fields: async () => ({ order_id: (await orderRound()).ordersId! }),
    held: stages,
  },
  CANCEL_SKIING_ORDER: {
    open:
      () =>
      ({ order_id }: Order) =>
        usualCancellation(order_id, skiPay).cancel('Rain'),
    fields: () => ordered(ticketsForm, ticketWish()),
    held: stages,
  },
  CANCEL_RULE: {
    open: show => changeGolfPackage('CANCEL_RULE', {}, show),
    fields: async () => ({ ...(await ordered(packageForm, await packageWish())), cancel_remark: 'Rain' }),
    held: stages,
  },
  SUBMIT_CANCEL_ORDER: {
    open:
      () =>
      ({ order_id }: Order) =>
        goodsCancellation(order_id).cancel(''),
    fields: () => ordered(goodsForm, goodsWish()),
    held: stages,
  },
  HOTEL_CANCLE: {
    open: show => changeHotelOrder('HOTEL_CANCLE', {}, show),
    fields: async () => ({ ...(await ordered(stayForm, await filledStay())), cancel_reason: 'Rain' }),
    held: stages,
  },
  BOOKINGCANCEL: {
    open: show => changeRental('BOOKINGCANCEL', {}, show),
    fields: async () => {
      // ordered returns the identifier as order_id, but this command takes it as order_sn, hence
      // the renaming.
      const { order_id: order_sn } = await ordered(internationalBooking.form, await quoteWish())
      return { order_sn, reason_id: '1', other_reason: '' }
    },
    held: stages,
  },
  SUBMIT_REFUND_ORDER: {
    open:
      () =>
      ({ order_id, refund }: Order) =>
        cancelRound(order_id).askForRefund(refund),
    fields: async () => {
      const { ordersId } = await orderRound()
      const order = orderByNumber(ordersId!)!
      // The sequence matters: the payment is accepted first, so that the cancelled order has money
      // to give back, and the refund is loaded last, when the order is already cancelled.
      accept(order, [{ from: 'balance', yuan: order.price * 100 }])
      cancel(order)
      return { order_id: order.id, refund: await cancelRound(order.id).loadRefund() }
    },
    held: stages,
    hidden: true,
  },
} satisfies Samples
