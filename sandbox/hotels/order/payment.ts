/*
 * Answers the commands for reading a hotel order, getting its trade key and paying for it. Each
 * handler first looks up the order through `hotelOrder` and refuses if there is none. For a
 * payment, `charge` decides the outcome, which `refuse` or `dataOf` then puts into the form of the
 * API.
 */
import type { HotelOrder, HotelPayCommands, HotelPayData } from '@/hotels/order/payment'
import { memberOf } from '../../members'
import type { Answers, Caller } from '../../commands'
import { orderOf } from '../../booking/life'
import { heldBy } from '../../booking/purse'
import { sayIn } from '../../words'
import { charge, type Charge, type Charged } from '../../booking/charge'
import { refusalFor } from '../../booking/payment'
import { issueKey } from '../../booking/trade-keys'

/** The hotel API takes payments in its own way: it knows success as code 1, and what may be used of the wallets, not how much. */

const methods: Record<string, Charge['method']> = { 1: 'WECHAT', 2: 'ALIPAY', 10: 'ALLINPAY' }

/**
 * Gives undefined for a caller who is no member, for an unknown ID and for an order of another
 * vertical, so the handlers need a single check for all three.
 */
const hotelOrder = (caller: Caller, id: string) => {
  const member = memberOf(caller)
  const order = member && orderOf(member, id)
  return order?.vertical === 'hotel' ? order : undefined
}
const refuse = (why: string, { language }: Caller) => {
  const { code, reason } = refusalFor(why, sayIn(language))
  return { code, msg: reason, data: {} as never }
}

/**
 * The type leaves out refusals, so a caller has to deal with them first, as the payment below
 * does. An outcome with neither a bank page nor `consume` gives an empty object.
 */
const dataOf = (charged: Exclude<Charged, { refused: unknown }>): HotelPayData => {
  if ('bankPage' in charged) return { pay_url: charged.bankPage }
  return 'consume' in charged ? { third_party_consume_param: { consume: charged.consume } } : {}
}

export const hotelPayments: Answers<HotelPayCommands> = {
  // Here the ID comes from the path of the request; the other two commands send it as a field.
  HOTEL_ORDER_INFO: (_, caller) => {
    const order = hotelOrder(caller, caller.path)
    if (!order) return refuse('noOrder', caller)
    return { code: 1, data: order.told.record!(order, sayIn(caller.language)) as HotelOrder }
  },
  HOTEL_SECRET_TRADEKEY: ({ order_id }, caller) =>
    hotelOrder(caller, order_id) ? { code: 1, data: issueKey(order_id) } : refuse('noOrder', caller),
  HOTEL_PAYMENT: ({ order_id, payment_method, use_balance, use_qlm, qlm_pwd = '', extra_param }, caller) => {
    const order = hotelOrder(caller, order_id)
    if (!order) return refuse('noOrder', caller)
    // A flag such as '1' offers the whole balance of a wallet to the charge, while '0' or a
    // missing flag offers nothing.
    const { balance, card } = heldBy(order.member)
    const charged = charge({
      order,
      balance: Number(use_balance) ? balance : 0,
      card: Number(use_qlm) ? card : 0,
      password: qlm_pwd,
      method: methods[payment_method] ?? 'WECHAT',
      foreignCard: extra_param?.secret,
    })
    return 'refused' in charged ? refuse(charged.refused, caller) : { code: 1, data: dataOf(charged) }
  },
}
