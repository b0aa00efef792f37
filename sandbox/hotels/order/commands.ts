/*
 * Answers the hotel API's commands for prices, the wallet, orders, cancellation and payment.
 * `forMembers` runs a handler only if the caller is a member, and `forOrders` builds on it to hand
 * over one of that member's hotel bookings. Refusals come back in the same envelope of code,
 * message and data as successes. The handlers change the booking object in place, so its price and
 * stage carry over from one command to the next.
 */
import type { HotelPayCommands, HotelPayData } from '@/hotels/order/payment'
import type { HotelOrder } from '@/hotels/order/hotel-order'
import type { HotelOrderCommands } from '@/hotels/order/service'
import type { HotelAnswer } from '@/hotels/service'
import { hundredths } from '@/service/money'
import { charge, type Charge, type Charged } from '../../booking/charge'
import { canCancel, cancel, orderOf, refund } from '../../booking/lifecycle'
import { refusalFor } from '../../booking/payment'
import { heldBy } from '../../booking/wallets'
import { issueKey } from '../../booking/trade-keys'
import { reasons } from '../../booking/words'
import { refuseGuest, type Answers, type Caller } from '../../commands'
import { memberOf, type Member } from '../../members'
import { sayIn, type Text } from '../../words'
import { isStay, type HotelBooking } from './booking'
import { roomPrice } from './price'
import { findOffer, takeHotelOrder } from './place-order'

/** In the hotel API, code 1 means success. */

const refuseWith = (msg: string, code: number | string = 0) => ({ code, msg, data: {} as never })
const refuse = (reason: Text, { language }: Caller) => refuseWith(sayIn(language)(reason))

const forMembers =
  <Fields, Data>(answer: (fields: Fields, member: Member, caller: Caller) => HotelAnswer<Data>) =>
  (fields: Fields, caller: Caller): HotelAnswer<Data> => {
    const member = memberOf(caller)
    if (member) return answer(fields, member, caller)
    const { reason, code } = refuseGuest(caller)
    return refuseWith(reason, code)
  }

/** For commands on an order, whose ID is in the fields or in the URL. */
const forOrders = <Fields extends object, Data>(
  answer: (order: HotelBooking, fields: Fields, caller: Caller) => HotelAnswer<Data>,
) =>
  forMembers((fields: Fields, member, caller) => {
    const order = orderOf(member, 'order_id' in fields ? String(fields.order_id) : caller.path)
    // An unknown ID and an order of another vertical are refused alike, as `isStay` is false for
    // both.
    return isStay(order) ? answer(order, fields, caller) : refuse(reasons.noOrder, caller)
  })

/**
 * The keys are the numbers that the request sends as its payment method. A number that is missing
 * here falls back to WECHAT when the charge is made.
 */
const methods: Record<string, Charge['method']> = { 1: 'WECHAT', 2: 'ALIPAY', 10: 'ALLINPAY' }

const dataOf = (charged: Charged): HotelPayData =>
  'consume' in charged ? { third_party_consume_param: { consume: charged.consume } } : {}

/** The discount only applies if the card pays everything. */
const atCardPrice = (order: HotelBooking, pay: () => Charged) => {
  // The price is lowered before `pay` runs, because the charge is given this same order object.
  // With a price of 500 and a discount of 20, the order stands at 480 during the charge. If the
  // outcome is `paid`, it stays there and 20 is recorded as given; otherwise the price goes back
  // to 500.
  const { price, cardOff } = order
  order.price = Math.max(0, hundredths(price) - hundredths(cardOff)) / 100
  const charged = pay()
  if ('paid' in charged) order.cardTook = cardOff
  else order.price = price
  return charged
}

export const hotelOrders: Answers<HotelOrderCommands & HotelPayCommands> = {
  HOTEL_ROOM_PRICE: forMembers((asked, _, caller) => {
    // Uses the same lookup as the creation of an order, so both accept the same plans and nights.
    const found = findOffer(asked)
    if ('refused' in found) return refuse(found.refused, caller)
    return { code: 1, data: roomPrice(found.offer, found.stay, sayIn(caller.language)) }
  }),
  USER_WALLET: forMembers((_, { finance: { qlm } }) => ({
    code: 1,
    data: { qlm: { is_open_up: qlm.qmx_status === '1', balance: qlm.qmx_balance } },
  })),
  HOTEL_CREATE_ORDER: forMembers((request, member, caller) => {
    const taken = takeHotelOrder(request, member)
    return 'refused' in taken ? refuse(taken.refused, caller) : { code: 1, data: { order_id: taken.id } }
  }),
  HOTEL_ORDER_INFO: forOrders((order, _, { language }) => ({
    code: 1,
    data: order.answers.record!(order, sayIn(language)) as HotelOrder,
  })),
  HOTEL_CANCLE: forOrders((order, { cancel_reason }, caller) => {
    // Both checks come before any change, so a refused cancellation leaves the order and the
    // wallets as they were. A repeated cancellation ends here too.
    if (!cancel_reason) return refuse(reasons.noReason, caller)
    if (!canCancel(order)) return refuse(reasons.noCancel, caller)
    cancel(order)
    refund(order)
    return { code: 1, data: {} }
  }),
  HOTEL_SECRET_TRADEKEY: forOrders(({ id }) => ({ code: 1, data: issueKey(id) })),
  HOTEL_PAYMENT: forOrders((order, sent) => {
    // The request only says whether a wallet may be used, so a flag other than zero offers its
    // full balance to the charge. A missing flag becomes NaN and counts as no.
    const { balance, card } = heldBy(order.member)
    // Kept as a function so that `atCardPrice` can lower the price before the charge happens.
    const pay = () =>
      charge({
        order,
        balance: Number(sent.use_balance) ? balance : 0,
        card: Number(sent.use_qlm) ? card : 0,
        password: sent.qlm_pwd ?? '',
        method: methods[sent.payment_method] ?? 'WECHAT',
        foreignCard: sent.extra_param?.secret,
        withoutBankPage: true,
      })
    // A request without a payment method is taken as paying by card straight from the booking
    // form, and only this way leads to the card discount.
    const onForm = !sent.payment_method
    const charged = onForm ? atCardPrice(order, pay) : pay()
    if (!('refused' in charged)) return { code: 1, data: dataOf(charged) }
    const { code, reason } = refusalFor(charged.refused, sayIn(sent.lan_type))
    // A wrong password has a code of its own on the form; other refusals, and a wrong password
    // elsewhere, keep the code from `refusalFor`.
    return refuseWith(reason, onForm && charged.refused === 'wrongPassword' ? 30902 : code)
  }),
}
