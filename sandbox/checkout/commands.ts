/*
 * Answers the checkout's requests about paying for an order. The three commands written out with
 * forMembers first look up the order for the asking member, then leave the work to
 * takeAskedPayment, takePayment or issueKey. Answers for payable orders and hotel payments are
 * spread in from their own modules.
 */
import type { HotelPayCommands } from '@/checkout/hotel-payment'
import type { PayableCommands } from '@/checkout/payable-orders'
import type { RentalPayCommands } from '@/checkout/rental-pay'
import type { CheckoutCommands } from '@/checkout/service'
import { forMembers, refuse, type Answers } from '../commands'
import { orderOf } from '../orders/life'
import { reasons } from '../orders/words'
import { sayIn } from '../words'
import { takeAskedPayment } from './ask-payment'
import { surcharges } from './charge'
import { hotelPayments } from './hotel-payment'
import { payableOrders } from './payable-orders'
import { takePayment } from './payment'
import { issueKey } from './trade-keys'

/**
 * The shared refusal for when orderOf finds nothing, in the caller's language.
 */
const unknown = (language: string) => refuse(sayIn(language)(reasons.noOrder))

export const checkout: Answers<CheckoutCommands & PayableCommands & RentalPayCommands & HotelPayCommands> = {
  ...payableOrders,
  ...hotelPayments,
  ASK_PAYMENT_S: forMembers((asked, member, { language }) => {
    const order = orderOf(member, asked.order_id)
    return order ? takeAskedPayment(asked, order, sayIn(language)) : unknown(language)
  }),
  PAYMENT: forMembers((asked, member, { language }) => {
    const order = orderOf(member, asked.order_id)
    return order ? takePayment(asked, order, sayIn(language)) : unknown(language)
  }),
  SECRET_TRADE_KEY: forMembers(({ order_id }, member, { language }) => {
    const order = orderOf(member, order_id)
    // Uses the id of the order that was found, not the text that came in.
    return order ? { succeed: 1, data: issueKey(order.id) } : unknown(language)
  }),
  // Needs no member, as the surcharges are the same whoever asks.
  GET_FOREIGN_CARD_CHARGE: () => ({ succeed: 1, data: surcharges }),
}
