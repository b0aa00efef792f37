import { maySay } from '@/booking/order/may-be'
import type { OrderForm } from '@/booking/order/ordering'
import type { Loaded } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { openPage, redirectTo } from '@/phone/pages'
import { stored } from '@/phone/storage'
import { $getSystemInfo } from '@/service/order-origin'
import type { Contact } from '../contact'
import { findTravelOrder } from '../order/find-order'
import { madeFrom } from '../order/made'
import { comboPay } from '../order/pay'
import { travelPages } from '../pages'
import type { ComboOrder } from '../service'
import { askCombo, type ComboRequest } from './service'

interface Remembered {
  linkMan: string
  ContactTel: string
  phoneCode: string
}
const lastContact = stored<Remembered>('_placeqlm_input', 'personal', { linkMan: '', ContactTel: '', phoneCode: '' })

/** As it was typed for the order before. */
export const recallContact = (): Contact => {
  const { linkMan = '', ContactTel = '', phoneCode = '86' } = lastContact.get() || {}
  return { name: linkMan, code: phoneCode, number: ContactTel }
}
export const rememberContact = ({ linker_name, tel, area_code }: ComboRequest) =>
  lastContact.set({ linkMan: linker_name, ContactTel: tel, phoneCode: area_code })

type Wished = Pick<ComboRequest, 'combo_id' | 'quantity'>

export const comboForm: OrderForm<ComboRequest, Wished, Loaded<ComboOrder>> = {
  kind: 'combo',
  whatOf: ({ combo_id, quantity }) => ({ combo_id, quantity }),
  make: async wish =>
    madeFrom(await askCombo('COMBO_SUBMIT_ORDER', { ...wish, special_buy: 1, order_from: $getSystemInfo() })),
  // Orders do not tell how many they are for.
  find: ({ combo_id }) =>
    findTravelOrder('LIMIT_COMBO', comboPay.load, order => maySay(order.combo_info?.wxa_id, combo_id)),
  order: comboPay,
  next: {
    due: order_id => openPage(checkoutPages.comboPay, { order_id }),
    paid: order_id => redirectTo(checkoutPages.golfPaid, { order_id, order_type: 'combo' }),
    booked: order_id => redirectTo(travelPages.comboOrder, { order_id }),
  },
}
