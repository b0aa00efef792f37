import { rentalOrderStates } from './states'
import { rentalCard } from './card'
import type { RentalRow } from '@/orders/rows'
import { openPage } from '@/phone/pages'
import type { Amount } from '@/service/money'
import { asks, succeeded, type Answer } from '@/service/requests'
import { checkoutPages } from '@/checkout/pages'
import type { PayPage } from '@/booking/pay/pay-page'
import { usualPay } from '@/checkout/payable-orders'
import picture from '@/checkout/pictures/rental.webp'
import { unifiedPayment } from '@/booking/pay/unified-payment'

/** Cards from abroad are charged in the order's own currency, everything else in CNY. */
interface RentalDue {
  order_sn: string
  /** What the service calls secrets for this order. */
  order_type: number
  rmb_amount: Amount
  due_amount: Amount
  currency: string
  /** Per cent on top. */
  allinpay_addition_fee: Amount
}

interface Asked {
  order_sn: string
}
type Command<Data> = { sends: Asked; answers: Answer<Data> }

/** Both channels rent out cars in the same way, with commands of their own: the second pair is for people who read simplified Chinese. */
export interface RentalPayCommands {
  ORDERPAYINFO: Command<RentalDue>
  ORDERDETAIL: Command<RentalRow>
  ZUCHEORDERINFO: Command<RentalDue>
  ZUCHEORDERDETAIL: Command<RentalRow>
}

const ask = asks<RentalPayCommands>()

type Rental = RentalDue & { row: RentalRow }

const rentalPayWith = (
  dueKey: 'ORDERPAYINFO' | 'ZUCHEORDERINFO',
  rowKey: 'ORDERDETAIL' | 'ZUCHEORDERDETAIL',
  paidPage: typeof checkoutPages.rentalPaid,
): PayPage<Asked, Rental> => ({
  ...usualPay(rentalOrderStates),
  load: async ({ order_sn }) => {
    const [due, row] = await Promise.all([ask(dueKey, { order_sn }), ask(rowKey, { order_sn })])
    return succeeded(due) && succeeded(row) ? { ...due.data, row: row.data } : undefined
  },
  about: ({ row }) => {
    const { title, facts } = rentalCard(row)
    const [from, pickUp, until, dropOff] = facts.map(({ text }) => text)
    return { name: title, picture, facts: [`${from} · ${pickUp}`, `${until} · ${dropOff}`] }
  },
  bill: ({ order_sn, order_type, rmb_amount, due_amount, currency, allinpay_addition_fee }, { string }) => ({
    orderId: order_sn,
    secretType: order_type,
    ...(string === 'ALLINPAY'
      ? { due: due_amount, currency, surcharge: allinpay_addition_fee }
      : { due: rmb_amount, currency: 'CNY' }),
  }),
  isPaid: ({ row: { status } }) => usualPay(rentalOrderStates).isPaid({ order_status: status }),
  wallets: [],
  send: unifiedPayment(),
  succeed: ({ order_sn }, { due, currency }) => {
    openPage(paidPage, { order_id: order_sn, total_amount: due, currency })
  },
})

export const rentalPay = rentalPayWith('ORDERPAYINFO', 'ORDERDETAIL', checkoutPages.rentalPaid)
export const rentalPayChina = rentalPayWith('ZUCHEORDERINFO', 'ZUCHEORDERDETAIL', checkoutPages.rentalPaidChina)
