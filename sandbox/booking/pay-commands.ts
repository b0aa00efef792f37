/*
 * Connects the payment commands with the code that carries them out. Those about an order find it
 * with orderOf, which brings its stage up to date first, so payments work on a current order.
 */
import type { FormCommands } from '@/booking/form/service'
import type { PayCommands } from '@/booking/pay/service'
import { forMembers, refuse, type Answers } from '../commands'
import { orderOf } from './lifecycle'
import { reasons } from './words'
import { sayIn } from '../words'
import { agreementText } from './agreements'
import { takeAskedPayment } from './ask-payment'
import { surcharges } from './charge'
import { takePayment } from './payment'
import { issueKey } from './trade-keys'

/**
 * Somebody else's order gets the same answer as one that does not exist.
 */
const unknown = (language: string) => refuse(sayIn(language)(reasons.noOrder))

export const booking: Answers<PayCommands & FormCommands> = {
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
    // The request may name the order by id or sn, but the key is issued for order.id, which charge
    // also uses to open the card secret.
    return order ? { succeed: 1, data: issueKey(order.id) } : unknown(language)
  }),
  GET_USER_AGREEMENT: ({ code }, caller) => {
    const text = agreementText(code, sayIn(caller.language))
    return text ? { succeed: 1, data: text } : refuse('')
  },
  // The same object that charge calculates with, so the rates shown and charged agree.
  GET_FOREIGN_CARD_CHARGE: () => ({ succeed: 1, data: surcharges }),
}
