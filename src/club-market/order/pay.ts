import picture from '@/booking/order/fairway.webp'
import type { PayPage, PaymentStatus } from '@/booking/pay/pay-page'
import { paidOf, totalIfDifferent } from '@/booking/pay/price-parts'
import { paidHeading, toHome, type ResultPage, type ResultQuery } from '@/booking/pay/result-page'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { loadWith, usualPay, type OrderQuery, type LoadedOrder } from '@/booking/pay/usual-pay'
import { openOrders } from '@/booking/order-tab'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { readAmount } from '@/locales/amounts'
import { openPage } from '@/phone/pages'
import { is } from '@/service/flags'
import { hundredths } from '@/service/money'
import { askClubMarket, payModes, type ClubOrder } from '../service'
import { clubOrderStates } from './states'

/** The deposit and the balance share a pay page. The query says which one to pay. */
type Part = 'balance' | undefined
type PaidPart = LoadedOrder<ClubOrder> & { part: Part; number: string }

/** The deposit is paid, but not the balance. */
export const owesBalance = ({ pay_mode, order_status, due_amount }: ClubOrder) =>
  is(pay_mode, payModes.deposit) && is(order_status, 2) && readAmount(due_amount) > 0

const load = loadWith(async asked => {
  const answer = await askClubMarket('M_MEMBERSHIP_ORDER_INFO', asked)
  return { ...answer, data: { ...answer.data, number: String(answer.data?.order_id || asked.order_id) } }
})
/** The order form and the order list use different numbers for the same order. The balance is a separate payment. */
const paymentOf = ({ number, part }: PaidPart) => (part ? `${number} ${part}` : number)
const usual = usualPay(clubOrderStates)

const paymentStatusOf = (order: PaidPart): PaymentStatus => {
  const paymentStatus = usual.paymentStatus(order)
  if (paymentStatus !== 'paid') return paymentStatus
  return order.part === 'balance' && owesBalance(order) ? 'due' : 'paid'
}

/** The prepaid card can't pay for club memberships. */
export const clubPay: PayPage<OrderQuery & { order_type?: Part }, PaidPart> = {
  ...usual,
  load: async ({ order_id, order_type: part }) => {
    const answer = await load({ order_id })
    return { ...answer, data: { ...answer.data, currency_code: answer.data?.currency_code || 'CNY', part } }
  },
  bill: order => ({ ...usual.bill(order), payment: paymentOf(order), due: readAmount(order.due_amount) }),
  paymentStatus: paymentStatusOf,
  about: order => {
    const { card_name, issuer_name, total_amount, due_amount, currency_code: code = 'CNY', pay_mode, part } = order
    const total = { code, amount: total_amount }
    const inParts = is(pay_mode, payModes.deposit)
    const isDeposit = inParts && part !== 'balance'
    return {
      name: card_name,
      number: order.number,
      picture,
      due: isDeposit ? $t('MEMBERSHIP_PENDING_DEPOSIT') : undefined,
      facts: [issuer_name],
      total: totalIfDifferent({ code, amount: due_amount }, total),
      // The record doesn't say how much of a deposit was paid.
      paid: isDeposit ? undefined : paidOf(total_amount, due_amount),
      ordered: inParts ? total : undefined,
    }
  },
  // The record only has the amount still due. 0 after a deposit means that the amount is unknown.
  sum: (order, paymentStatus) => {
    const isKnown =
      hundredths(order.due_amount) > 0 || !(is(order.pay_mode, payModes.deposit) && is(order.order_status, 2))
    const paid_amount = isKnown ? paidOf(order.total_amount, order.due_amount) : undefined
    return usual.sum({ ...order, paid_amount }, paymentStatus)
  },
  wallets: ['BALANCE'],
  send: unifiedPayment({ card: 21 }),
  showResult: ({ order_id, part }) => openPage(checkoutPages.clubPaid, { order_id, order_type: part }),
}

/** Orders that are paid at the club need no payment in the app, even if the record has an amount due. */
export const clubPurchase = {
  ...clubPay,
  paymentStatus: (order: PaidPart): PaymentStatus => {
    const paymentStatus = clubPay.paymentStatus(order)
    return is(order.pay_mode, payModes.later) && paymentStatus !== 'cancelled' ? 'booked' : paymentStatus
  },
}

export const clubPaid = ({ order_type }: ResultQuery): ResultPage => {
  const part = order_type === 'balance' ? order_type : undefined
  return {
    ...paidHeading,
    number: 'goodsOrderNumber',
    note: 'PAY_SUCCESSFULLY_TIPS',
    payment: order => paymentOf(order as PaidPart),
    order: { ...clubPurchase, load: ({ order_id }) => clubPay.load({ order_id, order_type: part }) },
    pay: ({ order_id = '' }) => openPage(checkoutPages.clubPay, { order_id, order_type: part }),
    actions: [{ text: 'viewGoodsOrder', open: () => openOrders() }, toHome],
  }
}
