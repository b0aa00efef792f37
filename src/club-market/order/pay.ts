import type { PayPage, Standing } from '@/booking/pay/pay-page'
import { paidHeading, toHome, type ResultPage, type ResultQuery } from '@/booking/pay/result-page'
import { unifiedPayment } from '@/booking/pay/unified-payment'
import { loadWith, usualPay, type Asked, type Loaded } from '@/booking/pay/usual-pay'
import { places } from '@/booking/places'
import { checkoutPages } from '@/checkout/pages'
import { $t } from '@/locales'
import { amountText } from '@/locales/amounts'
import { phrase } from '@/locales/phrase'
import { openPage, switchTab } from '@/phone/pages'
import { is } from '@/service/flags'
import { hundredths } from '@/service/money'
import { askClubMarket, payModes, type ClubOrder } from '../service'
import { clubOrderStates } from './states'
import picture from './wide.webp'

/** The balance is paid where the deposit was: whoever opens the page says which of them is meant. */
type Part = 'balance' | undefined
type PaidPart = Loaded<ClubOrder> & { part: Part }

/** Its deposit is paid, and the rest is still to come. */
export const owesBalance = ({ pay_mode, order_status, due_amount }: ClubOrder) =>
  is(pay_mode, payModes.deposit) && is(order_status, 2) && Number(due_amount) > 0

const load = loadWith(asked => askClubMarket('M_MEMBERSHIP_ORDER_INFO', asked))
const usual = usualPay(clubOrderStates)

const standingOf = (order: PaidPart): Standing => {
  const standing = usual.standing(order)
  if (standing !== 'paid') return standing
  if (order.part === 'balance' && owesBalance(order)) return 'due'
  return is(order.pay_mode, payModes.later) ? 'booked' : 'paid'
}

/** Memberships of clubs. The prepaid card does not pay for them. */
export const clubPay: PayPage<Asked & { order_type?: Part }, PaidPart> = {
  ...usual,
  load: async ({ order_id, order_type: part }) => {
    const answer = await load({ order_id })
    return { ...answer, data: { ...answer.data, part } }
  },
  standing: standingOf,
  about: ({ card_name, issuer_name, total_amount, currency_code = 'CNY', pay_mode, part }) => ({
    name: card_name,
    picture,
    due: is(pay_mode, payModes.deposit)
      ? $t(part === 'balance' ? 'MEMBERSHIP_PAY_BALANCE' : 'MEMBERSHIP_PENDING_DEPOSIT')
      : undefined,
    facts: [issuer_name, phrase($t('totalOrder'), `${currency_code} ${amountText(total_amount)}`)],
  }),
  // The record does not say what was paid, but what of the whole is still due.
  sum: (order, standing) => {
    const paid = hundredths(order.total_amount) - hundredths(order.due_amount)
    return usual.sum({ ...order, paid_amount: paid / 100 }, standing)
  },
  wallets: ['BALANCE'],
  send: unifiedPayment({ card: 21 }),
  showResult: ({ order_id, part }) => openPage(checkoutPages.clubPaid, { order_id, order_type: part }),
}

export const clubPaid = ({ order_type }: ResultQuery): ResultPage => {
  const part = order_type === 'balance' ? order_type : undefined
  return {
    ...paidHeading,
    note: 'PAY_SUCCESSFULLY_TIPS',
    order: { ...clubPay, load: ({ order_id }) => clubPay.load({ order_id, order_type: part }) },
    pay: ({ order_id = '' }) => openPage(checkoutPages.clubPay, { order_id, order_type: part }),
    ways: [{ text: 'viewOrder', open: () => switchTab(places.myOrders) }, toHome],
  }
}
