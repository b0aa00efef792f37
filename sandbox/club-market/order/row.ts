import type { ClubRow } from '@/club-market/order/listed'
import type { ClubOrder } from '@/club-market/service'
import { buttons, madeAt, payable, priceOf, toPay } from '../../booking/listed'
import type { Told } from '../../booking/order'
import { codeOf, wordOf } from '../../booking/stages'
import type { Words } from '../../words'

export const membership = (card: { issuer: Words; name: Words; kind: Words; valid: Words }): Told => ({
  row: (order, say): ClubRow => ({
    order_types: 'MEMBERSHIP_ORDER',
    order_id: order.id,
    order_sn: order.sn,
    create_at: madeAt(order),
    ...priceOf(order),
    order_status: codeOf(order),
    order_status_name: wordOf(order, say),
    issuer_name: say(card.issuer),
    card_name: say(card.name),
    sub_title: say(card.kind),
    validity_time: say(card.valid),
    quantity: 1,
    button_info: { is_to_pay: toPay(order), is_to_pay_name: say(buttons.pay), is_apply_cancel: toPay(order) },
  }),
  record: (order, say): ClubOrder => ({
    ...payable(order),
    currency_code: order.currency,
    card_name: say(card.name),
    issuer_name: say(card.issuer),
  }),
})
