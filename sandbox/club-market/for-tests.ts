/*
 * Gives tests something to buy and the form data that buys it. openOffer takes the first fitting
 * plan in the order of memberships, and purchaseWish turns an offer into a wish for two unless the
 * caller overrides the quantity.
 */
import type { PurchaseWish } from '@/club-market/order-form/purchase-form'
import { payModes } from '@/club-market/service'
import { memberships, type Offer } from './memberships'
import { titleOf } from './records'
import { sayIn } from '../words'

/** An offer in stock with this pay mode and, if given, this currency. */
export const openOffer = (mode = payModes.deposit, currency?: string): Offer => {
  for (const membership of memberships) {
    // More than four in stock leaves room for the usual order of two and some more.
    const plan = membership.plans.find(({ payMode, stock }) => payMode === mode && stock > 4)
    // Without a currency the undefined entry matches, so each currency passes. A minimum of one
    // keeps out corporate memberships, whose smallest order is three.
    if (plan && membership.kind.minQuantity === 1 && [undefined, membership.club.country.currency].includes(currency))
      return { membership, plan }
  }
  throw new Error('Nothing of this kind is on sale')
}

/** The wish that the order form submits. */
export const purchaseWish = (more: Partial<PurchaseWish> = {}, offer = openOffer()): PurchaseWish => ({
  membership: String(offer.membership.id),
  plan: String(offer.plan.id),
  title: titleOf(offer, sayIn('4')),
  quantity: 2,
  total: offer.plan.price * (more.quantity ?? 2),
  contact: { contact_name: 'Lin', contact_phone: '13800000001', contact_email: '', phoneCode: '86' },
  remarks: '',
  payMode: offer.plan.payMode,
  ...more,
})
