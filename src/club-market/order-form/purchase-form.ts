import { maySay, maySell } from '@/booking/order/may-be'
import type { OrderForm } from '@/booking/order/ordering'
import { latestOrders } from '@/booking/order/service'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import { ownAnswer, succeeded } from '@/service/requests'
import { numberOf, type ClubRow } from '../order/listed'
import { clubPurchase } from '../order/pay'
import { clubOrderStates } from '../order/states'
import { askClubMarket } from '../service'
import type { Contact } from './contact'

export interface PurchaseWish {
  membership: string
  plan: string
  /** What it is called: the order list knows no numbers of plans. */
  title: string
  quantity: number
  /** What all of them cost. */
  total: number
  contact: Contact
  remarks: string
}

type Purchase = Pick<PurchaseWish, 'plan' | 'title' | 'quantity' | 'total'>

const china = '86'
const phoneOf = ({ phoneCode, contact_phone }: Contact) =>
  phoneCode === china ? contact_phone.trim() : `+${phoneCode} ${contact_phone.trim()}`

export const purchaseForm: OrderForm<PurchaseWish, Purchase> = {
  kind: 'club',
  goods: true,
  whatOf: ({ plan, title, quantity, total }) => ({ plan, title, quantity, total }),
  make: async ({ membership, plan, quantity, contact, remarks }) => {
    const answer = ownAnswer(
      await askClubMarket('M_SUBMIT_MEMBERSHIP_ORDER', {
        order_from: '1',
        business_type: 1,
        membership_id: membership,
        price_id: plan,
        quantity,
        contact_name: contact.contact_name.trim(),
        contact_phone: phoneOf(contact),
        contact_email: contact.contact_email.trim(),
        remarks,
      }),
    )
    if (!succeeded(answer)) return { refused: { reason: answer.reason, code: answer.code } }
    if (!answer.data.order_id) throw new Error('There is an order, but which?')
    return { id: String(answer.data.order_id) }
  },
  find: async ({ title, quantity, total }) => {
    const row = (await latestOrders<ClubRow>('MEMBERSHIP_ORDER')).find(
      ({ card_name, total_amount, quantity: ordered, order_status }) =>
        maySell({ name: card_name, price: total_amount }, { name: title, price: total }) &&
        maySay(ordered, quantity) &&
        clubOrderStates[order_status]?.tab !== 'cancelled',
    )
    return row && numberOf(row)
  },
  order: clubPurchase,
  next: {
    due: order_id => openPage(checkoutPages.clubPay, { order_id }),
    paid: order_id => redirectTo(checkoutPages.clubPaid, { order_id }),
    booked: order_id => redirectTo(checkoutPages.clubPaid, { order_id }),
  },
}
