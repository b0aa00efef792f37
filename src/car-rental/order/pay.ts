import type { PayPage } from '@/booking/pay/pay-page'
import { paidHeading, toHome, toOrder, type ResultPage } from '@/booking/pay/result-page'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { standingOf, sumOf, usualPay } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { openPage } from '@/phone/pages'
import { ownAnswer, succeeded } from '@/service/requests'
import { carRentalPages } from '../pages'
import { askCarRental, type RentalDue, type RentalOrder } from '../service'
import { rentalGist } from './gist'
import { rentalOrderStates } from './states'
import picture from './wide.webp'

type Rental = RentalDue & { order: RentalOrder }

const channels = {
  international: { due: 'ORDERPAYINFO', order: 'ORDERDETAIL', paid: checkoutPages.rentalPaid },
  china: { due: 'ZUCHEORDERINFO', order: 'ZUCHEORDERDETAIL', paid: checkoutPages.rentalPaidChina },
} as const

const payWith = (channel: (typeof channels)['international' | 'china']): PayPage<{ order_sn: string }, Rental> => ({
  ...usualPay(rentalOrderStates),
  load: async ({ order_sn }) => {
    const [due, order] = await Promise.all([
      askCarRental(channel.due, { order_sn }).then(ownAnswer),
      askCarRental(channel.order, { order_sn }).then(ownAnswer),
    ])
    return { ...(succeeded(due) ? order : due), data: { ...due.data, order: order.data } }
  },
  about: ({ order }) => {
    const { title, facts } = rentalGist(order)
    const [from, pickUp, until, dropOff] = facts.map(({ text }) => text)
    return { name: title, picture, facts: [`${from} · ${pickUp}`, `${until} · ${dropOff}`] }
  },
  bill: (due, { string }) => ({
    orderId: due.order_sn,
    secretType: due.order_type,
    ...(string === 'ALLINPAY'
      ? { due: due.due_amount, currency: due.currency, surcharge: due.allinpay_addition_fee }
      : { due: due.rmb_amount, currency: 'CNY', surcharge: due.lakalapay_addition_fee }),
  }),
  standing: ({ order, rmb_amount }) => standingOf(rentalOrderStates, order.status, rmb_amount),
  sum: ({ rmb_amount, order: { currency = 'CNY', total_price, total_amount } }, how) =>
    sumOf(how, how === 'due' ? 'CNY' : currency, { due: rmb_amount, total: total_price ?? total_amount }),
  wallets: [],
  send: unifiedPayment(),
  showResult: ({ order_sn }) => openPage(channel.paid, { order_id: order_sn }),
})

export const rentalPay = payWith(channels.international)
export const rentalPayChina = payWith(channels.china)

export const rentalPaid: ResultPage = {
  ...paidHeading,
  order: rentalPay,
  pay: ({ order_id = '' }) => openPage(checkoutPages.rentalPay, { order_sn: order_id }),
  ways: [toOrder(carRentalPages.orderDetail, 'order_sn'), toHome],
}
export const rentalPaidChina: ResultPage = {
  ...rentalPaid,
  order: rentalPayChina,
  pay: ({ order_id = '' }) => openPage(checkoutPages.rentalPayChina, { order_sn: order_id }),
  ways: [toOrder(carRentalPages.orderDetailChina, 'order_sn'), toHome],
}
