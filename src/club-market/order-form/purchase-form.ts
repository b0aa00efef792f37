import type { OrderContact } from '@/booking/form/last-contact'
import { mayEqual, mayBeSameProduct } from '@/booking/order/order-matching'
import { madeFrom, type OrderForm } from '@/booking/order/ordering'
import { latestOrders } from '@/booking/order/service'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import { is, type Flag } from '@/service/flags'
import { asMember } from '../pages'
import { numberOf, type ClubRow } from '../order/listed'
import { clubPurchase } from '../order/pay'
import { clubOrderStates } from '../order/states'
import { askClubMarket, payModes } from '../service'

export interface PurchaseWish {
  membership: string
  plan: string
  /** Identifies the plan in the order list, which has no ids of plans. */
  title: string
  quantity: number
  total: number
  contact: OrderContact
  remarks: string
  payMode: Flag
}

type Purchase = Pick<PurchaseWish, 'plan' | 'title' | 'quantity' | 'total'>

const china = '86'
const phoneOf = ({ phoneCode, contact_phone }: OrderContact) =>
  phoneCode === china ? contact_phone.trim() : `+${phoneCode} ${contact_phone.trim()}`

const request = ({ membership, plan, quantity, contact, remarks }: PurchaseWish) => ({
  order_from: '1' as const,
  business_type: 1 as const,
  membership_id: membership,
  price_id: plan,
  quantity,
  contact_name: contact.contact_name.trim(),
  contact_phone: phoneOf(contact),
  contact_email: contact.contact_email.trim(),
  remarks,
})

export const purchaseForm: OrderForm<PurchaseWish, Purchase> = {
  kind: 'club',
  goods: true,
  undated: true,
  asMember,
  whatOf: ({ plan, title, quantity, total }) => ({ plan, title, quantity, total }),
  request,
  make: async wish => {
    const made = madeFrom(await askClubMarket('M_SUBMIT_MEMBERSHIP_ORDER', request(wish)))
    return 'id' in made ? { ...made, paymentStatus: is(wish.payMode, payModes.later) ? 'booked' : 'due' } : made
  },
  find: async ({ title, quantity, total }, isNew) => {
    const row = (await latestOrders<ClubRow>('MEMBERSHIP_ORDER')).find(
      ({ card_name, total_amount, quantity: ordered, order_status, ...row }) =>
        isNew(numberOf(row), row.create_at) &&
        mayBeSameProduct({ name: card_name, price: total_amount }, { name: title, price: total }) &&
        mayEqual(ordered, quantity) &&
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
