/*
 * Supplies the shared ordering code with what is particular to combo packages: how to send an
 * order, how to find one already made, and which page follows. make and find both end in orders of
 * the kind that comboPay handles, and next picks the page by whether the order is due, paid or
 * booked. The contact of the last order is kept in storage under field names of its own, which
 * recallContact and rememberContact translate.
 */
import { mayEqual } from '@/booking/order/order-matching'
import { madeFrom, type OrderForm } from '@/booking/order/ordering'
import type { LoadedOrder } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { $getSystemInfo } from '@/service/order-origin'
import { membersOnly } from '@/service/sign-in'
import type { Contact } from '../contact'
import { findTravelOrder } from '../order/find-order'
import { comboPay } from '../order/pay'
import { travelPages } from '../pages'
import type { ComboOrder } from '../service'
import { askCombo, type ComboRequest } from './service'

interface StoredContact {
  linkMan: string
  ContactTel: string
  phoneCode: string
}
const lastContact = stored<StoredContact>('_placeqlm_input', 'personal', { linkMan: '', ContactTel: '', phoneCode: '' })

/** The contact of the last order. */
export const recallContact = (): Contact => {
  // The empty object stands in for a stored value that is null or otherwise empty, which could not
  // be destructured.
  const { linkMan = '', ContactTel = '', phoneCode = '86' } = lastContact.get() || {}
  return { name: linkMan, code: phoneCode, number: ContactTel }
}
export const rememberContact = ({ name, code, number }: Contact) =>
  lastContact.set({ linkMan: name, ContactTel: number, phoneCode: code })

type OrderIdentity = Pick<ComboRequest, 'combo_id' | 'quantity'>

/**
 * Adds the fields that are the same for each combo order, so callers pass only the wish itself.
 */
const request = (wish: ComboRequest) => ({ ...wish, special_buy: 1 as const, order_from: $getSystemInfo() })

export const comboForm: OrderForm<ComboRequest, OrderIdentity, LoadedOrder<ComboOrder>> = {
  kind: 'combo',
  undated: true,
  asMember: membersOnly('limitedTimeWantToLoginTips'),
  // Two wishes with the same package and quantity count as the same order, whatever their other
  // fields say.
  whatOf: ({ combo_id, quantity }) => ({ combo_id, quantity }),
  request,
  make: async wish => madeFrom(await askCombo('COMBO_SUBMIT_ORDER', request(wish))),
  // Orders don't include the quantity.
  find: ({ combo_id }, isNew) =>
    findTravelOrder('LIMIT_COMBO', comboPay.load, isNew, order => mayEqual(order.combo_info?.wxa_id, combo_id)),
  order: comboPay,
  next: {
    due: order_id => openPage(checkoutPages.comboPay, { order_id }),
    paid: order_id => redirectTo(checkoutPages.golfPaid, { order_id, order_type: 'combo' }),
    booked: order_id => redirectTo(travelPages.comboOrder, { order_id }),
  },
}
