/*
 * Turns a kept club order into its name, a row for the list and a full record. Row and record both
 * take their texts from preview and their state from stateOf, so they agree with each other.
 * clubOrderAnswers is stored on the order itself when it is kept.
 */
import type { ClubRow } from '@/club-market/order/listed'
import { payModes, type ClubOrder } from '@/club-market/service'
import { buttons, madeAt, payable, priceOf, toPay } from '../../booking/listed'
import type { Order, OrderAnswers } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import type { Say } from '../../words'
import { preview } from '../records'
import type { ClubBooking } from './stock'

/** State 4 once the balance is paid. */
const stateOf = (order: ClubBooking) => {
  // A deposit order still has its balance after the first payment and keeps the code of its stage.
  // Orders paid in full at once have no balance either, hence the check of the pay mode below.
  const isPaidInFull = order.stage === 'received' && !order.balance
  return isPaidInFull && order.offer.plan.payMode === payModes.deposit ? '4' : codeOf(order)
}

const row = (order: ClubBooking, say: Say): ClubRow => {
  const { issuer_name, validity_time } = preview(order.offer, say)
  const { membership } = order.offer
  // Here order_id is order.id and the order number goes into order_sn, whereas the record sends
  // the number as order_id.
  return {
    order_types: 'MEMBERSHIP_ORDER',
    order_id: order.id,
    order_sn: order.sn,
    create_at: madeAt(order),
    ...priceOf(order),
    order_status: stateOf(order),
    order_status_name: wordOf(order, say),
    issuer_name,
    card_name: say(membership.name),
    sub_title: membership.kind.tags.map(say).join(' · '),
    validity_time,
    quantity: order.quantity,
    button_info: { is_to_pay: toPay(order), is_to_pay_name: say(buttons.pay), is_apply_cancel: toPay(order) },
  }
}

const record = (order: ClubBooking, say: Say): ClubOrder => {
  const { issuer_name, validity_time, card_type_name, pay_mode, show_price } = preview(order.offer, say)
  const { name, phone, email } = order.contact
  // payable is spread first, so that the fields set after it win over those of the same name.
  return {
    ...payable(order),
    order_id: order.sn,
    order_status: stateOf(order),
    order_status_name: wordOf(order, say),
    pay_mode,
    currency_code: order.currency,
    card_name: say(order.offer.membership.name),
    validity_time,
    quantity: order.quantity,
    issuer_name,
    card_type: card_type_name,
    show_price,
    contact_name: name,
    contact_phone: phone,
    contact_email: email,
    create_time: madeAt(order),
  }
}

/**
 * The cast isn't checked at run time. It holds because takePurchase and keepSample attach these
 * answers to orders that they keep as ClubBooking.
 */
const ofClub =
  <Answer>(tell: (order: ClubBooking, say: Say) => Answer) =>
  (order: Order, say: Say) =>
    tell(order as ClubBooking, say)

export const clubOrderAnswers: OrderAnswers = {
  name: ofClub(({ offer }, say) => say(offer.membership.name)),
  row: ofClub(row),
  record: ofClub(record),
}
