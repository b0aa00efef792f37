import type { PayPage } from '@/booking/pay/pay-page'
import { totalIfDifferent } from '@/booking/pay/price-parts'
import { paidHeading, toHome, toOrder, type ResultPage } from '@/booking/pay/result-page'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { paymentStatusOf, sumOf, usualPay } from '@/booking/pay/usual-pay'
import { checkoutPages } from '@/checkout/pages'
import { readAmount } from '@/locales/amounts'
import { defaultTimeout } from '@/phone/http'
import { openPage } from '@/phone/pages'
import type { Money } from '@/service/money'
import { hasRecord, requireServiceAnswer, succeeded, type Answer } from '@/service/requests'
import { withTimeout } from '@/service/with-timeout'
import { carRentalPages } from '../pages'
import { momentText, rentalOf } from '../rental'
import { askCarRental, type RentalDue, type RentalOrder } from '../service'
import { rentalOrderStates, stateOf } from './states'
import picture from './wide.webp'

/** Either record can be refused: `RentalDue` is enough to pay, but only the order has its state. */
type Rental = Partial<RentalDue> & { order_sn: string; order?: RentalOrder }

const channels = {
  international: { due: 'ORDERPAYINFO', order: 'ORDERDETAIL', paid: checkoutPages.rentalPaid },
  china: { due: 'ZUCHEORDERINFO', order: 'ZUCHEORDERDETAIL', paid: checkoutPages.rentalPaidChina },
} as const
type Channel = (typeof channels)[keyof typeof channels]

/** Fails only if the needed record can't be loaded. */
const loadWith =
  (channel: Channel, needed: 'due' | 'order') =>
  async ({ order_sn }: { order_sn: string }): Promise<Answer<Rental>> => {
    const requests = {
      due: askCarRental(channel.due, { order_sn }).then(requireServiceAnswer),
      order: askCarRental(channel.order, { order_sn }).then(requireServiceAnswer),
    }
    const timeouts = { due: 5000, order: 5000, [needed]: defaultTimeout }
    const [dueAnswer, orderAnswer] = await Promise.all([
      withTimeout(requests.due, timeouts.due),
      withTimeout(requests.order, timeouts.order),
    ])
    const found = dueAnswer && succeeded(dueAnswer) ? dueAnswer.data : undefined
    const order = orderAnswer && hasRecord(orderAnswer) ? orderAnswer.data : undefined
    return { ...(await requests[needed]), data: { ...found, order_sn: found?.order_sn || order_sn, order } }
  }

const inLine = (...pieces: unknown[]) => pieces.filter(Boolean).join(' · ')

/** The name of the field depends on the channel. */
const totalOf = ({ currency: code, total_price, total_amount }: RentalOrder): Money | undefined => {
  const amount = total_price ?? total_amount
  return readAmount(amount) ? { code: code || 'CNY', amount: amount! } : undefined
}

const payWith = (channel: Channel): PayPage<{ order_sn: string }, Rental> => ({
  ...usualPay(rentalOrderStates),
  load: loadWith(channel, 'due'),
  about: ({ order, order_sn, rmb_amount = 0 }) => {
    if (!order) return { name: order_sn, picture, facts: [] }
    const ordered = totalOf(order)
    const { car, from, to } = rentalOf(order)
    return {
      name: car.name,
      picture,
      facts: [from, to].map(end => inLine(momentText(end), end.place)),
      total: ordered && totalIfDifferent({ code: 'CNY', amount: rmb_amount }, ordered),
      ordered,
    }
  },
  bill: (due, { string }) => ({
    orderId: due.order_sn,
    secretType: due.order_type,
    ...(string === 'ALLINPAY' && readAmount(due.due_amount)
      ? { due: due.due_amount!, currency: due.currency || 'CNY', surcharge: due.allinpay_addition_fee }
      : { due: due.rmb_amount ?? 0, currency: 'CNY', surcharge: due.lakalapay_addition_fee }),
  }),
  paymentStatus: ({ order, rmb_amount }) =>
    paymentStatusOf(
      rentalOrderStates,
      order && stateOf(order) ? order.status : undefined,
      rmb_amount ?? order?.online_pay_amount ?? order?.pay_amount,
    ),
  sum: ({ rmb_amount = 0, order }, how) => {
    const total = how === 'due' || !order ? undefined : totalOf(order)
    return sumOf(how, total?.code ?? 'CNY', { due: rmb_amount, total: total?.amount })
  },
  wallets: [],
  // Three more for the total in the order's currency.
  lines: channel === channels.international ? 5 : 2,
  listedIn: 'rentals',
  send: unifiedPayment(),
  showResult: ({ order_sn }) => openPage(channel.paid, { order_id: order_sn }),
})

export const rentalPay = payWith(channels.international)
export const rentalPayChina = payWith(channels.china)

export const rentalPaid: ResultPage = {
  ...paidHeading,
  order: { ...rentalPay, load: loadWith(channels.international, 'order') },
  pay: ({ order_id = '' }) => openPage(checkoutPages.rentalPay, { order_sn: order_id }),
  actions: [toOrder(carRentalPages.orderDetail, 'order_sn'), toHome],
}
export const rentalPaidChina: ResultPage = {
  ...rentalPaid,
  order: { ...rentalPayChina, load: loadWith(channels.china, 'order') },
  pay: ({ order_id = '' }) => openPage(checkoutPages.rentalPayChina, { order_sn: order_id }),
  actions: [toOrder(carRentalPages.orderDetailChina, 'order_sn'), toHome],
}
