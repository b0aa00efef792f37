import type { ClubRow } from '@/club-market/order/listed'
import { buttons, toPay, commonRow } from '../../booking/listed'
import type { Order } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import type { Say, Words } from '../../words'

export const clubRow =
  (card: { issuer: Words; name: Words; kind: Words; valid: Words }) =>
  (order: Order, say: Say): ClubRow => ({
    ...commonRow(order),
    order_types: 'MEMBERSHIP_ORDER',
    order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    issuer_name: say(card.issuer),
    card_name: say(card.name),
    sub_title: say(card.kind),
    validity_time: say(card.valid),
    quantity: 1,
    button_info: { is_to_pay: toPay(order), is_to_pay_name: say(buttons.pay), is_apply_cancel: toPay(order) },
  })
